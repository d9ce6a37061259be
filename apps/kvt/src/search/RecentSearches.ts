import {makeAutoObservable, observableRef} from 'mobx'
import {persist} from '@/core/older/persist'
import {Members} from '@/core/store/Members'
import {buildQueryParameters} from './buildQueryParameters'
import type {Search} from './Search'

const MOST = 100

/** Two searches are one when the service is asked the same; titles and the order don't count. */
const buildSearchIdentity = (search: Search) => JSON.stringify(buildQueryParameters({...search, sortOrder: null}, true))

/** What was searched for on this device, the newest first. */
export class RecentSearches {
  items: readonly Search[] = []
  private readonly persisted = persist<RecentSearches>(this, '@storage:localRecentSearches', ['items'])

  constructor() {
    makeAutoObservable<this, 'persisted'>(this, {items: observableRef, persisted: false, hydrateStore: false}, {autoBind: true})
  }

  hydrateStore() {
    return this.persisted.hydrateStore()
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
