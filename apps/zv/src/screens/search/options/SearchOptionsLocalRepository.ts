/*
 * Keeps the latest suggestion list in an observable field that `persist` also tracks under a
 * storage key, and passes requests for recent searches on to the repository given to the
 * constructor.
 */
import {action, makeObservable, observableRef} from 'mobx'
import {persist} from '@/core/older/persist'
import type {SuggestionFields} from '@zv/criteria/AutoSuggestionItem'
import type {RecentSearchesRepository} from './RecentSearchesRepository'

/** The last suggestions, and the way to the recent searches. */
export class SearchOptionsLocalRepository {
  data: SuggestionFields[] = []
  private readonly recentSearches: RecentSearchesRepository
  private readonly persisted = persist<SearchOptionsLocalRepository>(this, 'search-options-data', ['data'])

  constructor({recentSearchesRepository}: {recentSearchesRepository: RecentSearchesRepository}) {
    this.recentSearches = recentSearchesRepository
    // `observableRef` notices a new array, not a change inside the old one, so the list has to be
    // replaced as a whole.
    makeObservable(this, {data: observableRef, cacheData: action})
  }

  hydrateStore() {
    return this.persisted.hydrateStore()
  }

  cacheData(data: SuggestionFields[]) {
    this.data = data
  }

  fetchData() {
    return this.data
  }

  getRecentSearches(market: string, intent?: string) {
    return this.recentSearches.getRecentSearches(market, intent)
  }
}
