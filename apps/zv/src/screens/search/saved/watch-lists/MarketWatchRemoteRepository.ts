/*
 * Asks the agents' notification service for watch lists and their unread count, and has lists
 * made, renamed and removed. The requests go through the private `call`, which places the
 * parameters by HTTP method, adds the region and agent, and takes the data out of the answer. For
 * requests with a body a 409 is let through as an answer and then handed on as a failed result,
 * with the whole body in its `message`. `findExisting` turns that failure back into a found list,
 * while `create` leaves it to its caller.
 */
import type {Page} from '@/core/loading/PagedList'
import {failedResult, type Result} from '@/core/older/network/OlderResult'
import {UserRemoteRepository} from '@/core/older/network/UserRemoteRepository'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {watchedParamsOf, type WatchList} from './watchList'

export type WatchListName = Pick<WatchList, 'watchlistId' | 'watchlistName'>
type MetaData = Partial<Pick<WatchList, 'watchlistName' | 'selectionCriteriaText'>>

/**
 * MarketWatchViewModel works out its next page from this after a removal, so what is asked for and
 * what is reckoned with must stay the same number.
 */
export const PAGE_SIZE = 20
/** There is one like it. */
export const CONFLICT = 409

interface Answer<Value> {
  data: Value
  pagination?: {totalPages: number}
}

/** An agent's watch lists at their service. */
export class MarketWatchRemoteRepository extends UserRemoteRepository {
  async getWatchLists(page: number): Promise<Result<Page<WatchList>>> {
    // An answer must bring its `pagination`, since the number of pages is read from it without a
    // check.
    return this.call<Page<WatchList>, WatchList[]>('get', '/v1/watchlists', {page, pageSize: PAGE_SIZE}, ({data, pagination}) => ({
      items: data,
      totalPages: pagination!.totalPages,
    }))
  }

  getUnreadNotificationsCount(): Promise<Result<number>> {
    const path = '/v1/notification/marketwatch/unread/count'
    return this.call<number, {count: number}>('get', path, {getCount: true}, ({data}) => data.count)
  }

  /** The list that watches this search, if there is one. */
  async findExisting(criteria: SearchCriteria): Promise<Result<WatchListName | null>> {
    // The sense is turned round: a success means that nothing watches the search and becomes null,
    // a 409 means that a list does. `call` has put the whole body in `message`, so the list is in
    // the `data` of that. Other failures go back as they are, so that nobody takes them for "not
    // watched".
    const found = await this.call<WatchListName>('post', '/v1/watchlists/exist', watchedParamsOf(criteria))
    if (found.isSuccessful) return {...found, data: null}
    return found.status === CONFLICT ? {isSuccessful: true, data: found.data.message.data, status: CONFLICT} : found
  }

  /** The service finds a name for the list, and words for what it watches. Without them it is made all the same. */
  async create(criteria: SearchCriteria): Promise<Result<WatchListName>> {
    // Both requests use the same parameters, but the first has them spread at its top level and
    // the second nested under `selectionCriteria`.
    const selectionCriteria = watchedParamsOf(criteria)
    const metaData = await this.call<MetaData>('post', '/v1/watchlists/getMetaData', {
      ...selectionCriteria,
      displayTexts: {location: criteria.autoSuggestionItem?.displayText},
      availability: criteria.availability?.join(','),
    })
    const {watchlistName, selectionCriteriaText} = metaData.isSuccessful ? metaData.data : {}
    return this.call<WatchListName>('post', '/v1/watchlists', {
      watchlistName,
      selectionCriteria,
      selectionCriteriaText,
      notifyOn: {listingAddition: true, listingPriceChange: true},
      locationDisplayText: criteria.getLocationLabel(),
    })
  }

  editWatchListName(id: string, watchlistName: string): Promise<Result<unknown>> {
    return this.call('patch', `/v1/watchlists/${id}`, {watchlistName})
  }

  deleteWatchList(id: string): Promise<Result<unknown>> {
    return this.call('delete', `/v1/watchlists/${id}`)
  }

  /**
   * `Data` is what the body carries and `Value` what the caller gets. Where the two differ, pass a
   * `read`: the default hands the data over with a cast, and the types won't tell of a mismatch.
   */
  private async call<Value, Data = Value>(
    method: 'get' | 'post' | 'patch' | 'delete',
    path: string,
    data?: object,
    read = (answer: Answer<Data>) => answer.data as unknown as Value,
  ): Promise<Result<Value>> {
    const agentId = this.authViewModel?.data?.user?.agentId ?? undefined
    const common = {...this.regionData, agentId}
    // With a body, `data` travels in it and the region and agent go beside it as `param`. For get
    // and delete they are all merged, and `data` wins where names are equal.
    const hasBody = method === 'post' || method === 'patch'
    const result = await this.ask(
      async () => {
        const answer = await this.networkService[method]<Answer<Data>>({
          baseApi: this.urlService.agentRealTimeNotificationsUrl,
          path,
          data: hasBody ? data : {...common, ...data},
          // An expected answer is no accident to report.
          options: {...this.authenticationData, ...(hasBody && {param: common, validateStatuses: [CONFLICT]})},
        })
        // The body of a 409 has another shape, so `read` mustn't touch it. The status goes along,
        // because the check after `ask` tells the two by it.
        return {data: answer.status === CONFLICT ? answer.data : read(answer.data), status: answer.status}
      },
      {path},
    )
    if (result.isSuccessful && result.status === CONFLICT) return failedResult({message: result.data, status: CONFLICT})
    return result as Result<Value>
  }
}
