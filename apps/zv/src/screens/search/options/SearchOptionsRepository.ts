/*
 * Puts the remote and the local source behind one object: suggestions are fetched remotely and
 * copied to the local cache on success, while recent searches come from the local side alone.
 */
import {Result} from '@/core/older/network/OlderResult'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {SearchOptionsLocalRepository} from './SearchOptionsLocalRepository'
import type {SearchOptionsRemoteRepository, SuggestionsRequest} from './SearchOptionsRemoteRepository'

interface Dependencies {
  localDataSource: SearchOptionsLocalRepository
  remoteDataSource: SearchOptionsRemoteRepository
}

/** What the search entry screen offers: suggestions for typed text and earlier searches. */
export class SearchOptionsRepository {
  private readonly local: SearchOptionsLocalRepository
  private readonly remote: SearchOptionsRemoteRepository

  constructor({localDataSource, remoteDataSource}: Dependencies) {
    this.local = localDataSource
    this.remote = remoteDataSource
  }

  async fetchSearchSuggestions(request: SuggestionsRequest) {
    const result = await this.remote.fetchSearchSuggestions(request)
    // A failure leaves the earlier list cached. An empty array is truthy, so an answer without any
    // match does replace it.
    if (result.isSuccessful && result.data) this.local.cacheData(result.data)
    return result
  }

  getRecentSearches(market: string, intent?: string): Result<SearchCriteria[]> {
    // Wrapped as a success to give callers the same shape as fetched suggestions.
    return new Result(true, this.local.getRecentSearches(market, intent), 200)
  }

  clear() {
    this.local.cacheData([])
  }
}
