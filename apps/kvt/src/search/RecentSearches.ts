import {makeAutoObservable, observableRef, runInAction} from 'mobx'
import {persist} from '@/core/older/persist'
import {Members} from '@/core/store/Members'
import {buildQueryParameters} from './buildQueryParameters'
import {defaultFilters} from './FiltersModel'
import {newSearch, type Search} from './Search'
import {getSearchSummary} from './searchSummary'

const MOST = 100

/** Two searches are one when the service is asked the same; titles and the order don't count. */
const buildSearchIdentity = (search: Search) => JSON.stringify(buildQueryParameters({...search, sortOrder: null}, true))

/** A search that an earlier version kept, with what it didn't know yet; nothing when it can't be read. */
function readSearch(kept: Search): Search[] {
  try {
    const {channel} = kept.filters
    const search = {...newSearch(channel), ...kept, filters: {...defaultFilters(channel), ...kept.filters}}
    return buildSearchIdentity(search) && typeof getSearchSummary(search).title === 'string' ? [search] : []
  } catch {
    return []
  }
}

/** What was searched for on this device, the newest first. */
export class RecentSearches {
  items: readonly Search[] = []
  private readonly persisted = persist<RecentSearches>(this, '@storage:localRecentSearches', ['items'])

  constructor() {
    makeAutoObservable<this, 'persisted'>(this, {items: observableRef, persisted: false, hydrateStore: false}, {autoBind: true})
  }

  hydrateStore() {
    const hydrated = this.persisted.hydrateStore()
    runInAction(() => (this.items = Array.isArray(this.items) ? this.items.flatMap(readSearch) : []))
    return hydrated
  }

  insert(search: Search) {
    // A developer's projects are no search that somebody typed.
    if (search.type === 'development') return
    const identity = buildSearchIdentity(search)
    const others = this.items.filter(other => buildSearchIdentity(other) !== identity)
    this.items = [{...search, sortOrder: null}, ...others].slice(0, MOST)
  }
}

export const searchMembers = new Members().with({recentSearches: () => new RecentSearches()})
