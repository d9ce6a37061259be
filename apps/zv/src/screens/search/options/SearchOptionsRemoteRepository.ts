/*
 * Sends typed text to the autocomplete service and turns answers and thrown errors alike into a
 * `Result`, so that callers check `isSuccessful` instead of catching.
 */
import {BaseRemoteRepository} from '@/core/older/network/BaseRemoteRepository'
import type {ErrorRecord} from '@/core/older/network/errorRecords'
import type {RequestOptions} from '@/core/older/network/NetworkService'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import {captureException} from '@/core/report/captureException'
import type {SuggestionFields} from '@zv/criteria/AutoSuggestionItem'
import {getSearchOptionsRelativeData, type SearchOptionsRequestType} from './suggestionTypes'

export interface SuggestionsRequest {
  text: string
  requestType?: SearchOptionsRequestType
  requestOptions?: RequestOptions
}

const SUGGESTIONS = 20

/** Asks the autocomplete service for places and keywords. */
export class SearchOptionsRemoteRepository extends BaseRemoteRepository {
  async fetchSearchSuggestions({text, requestType, requestOptions}: SuggestionsRequest): Promise<Result<SuggestionFields[]>> {
    try {
      // Later spreads win: the data for the request type can override the limit or region, and
      // `requestOptions` can replace the default headers as a whole.
      const {data, status} = await this.networkService.get<SuggestionFields[] | string>({
        baseApi: this.urlService.autoCompleteUrl,
        path: '/search',
        data: {...this.regionData, limit: SUGGESTIONS, query: text, ...getSearchOptionsRelativeData(requestType)},
        options: {...this.authenticationData, headers: {'Content-Type': 'application/json'}, ...requestOptions},
      })
      // A body that is plain text is no list, so it becomes a failure with status 500, whatever
      // status came with it.
      if (typeof data === 'string') return new Result(false, {message: 'unexpected error'}, 500)
      return new Result(true, data, status)
    } catch (error) {
      captureException(error, {extras: {keyword: text, requestType}})
      return failedResult(error as ErrorRecord)
    }
  }
}
