import {makeAutoObservable, observableRef, runInAction} from 'mobx'
import {filter} from 'rxjs'
import {parseJson} from '@/core/storage/parseJson'
import {Members} from '@/core/store/Members'
import {asyncStorage} from '@/platform/async-storage'
import {buildQueryParameters} from './buildQueryParameters'
import {type Channel, defaultFilters} from './FiltersModel'
import {newSearch, type Search} from './Search'
import {getSearchSummary} from './searchSummary'

const KEY = '@storage:localRecentSearches'
const MOST = 100

/** Two searches are one when the service is asked the same; titles and the order don't count. */
const buildSearchIdentity = (search: Search) => JSON.stringify(buildQueryParameters({...search, sortOrder: null}, true))

/** Where the homes are to be, whatever is asked of them. */
const placeOf = (search: Search) => buildSearchIdentity({...search, filters: defaultFilters('buy')})

/** A search as the device keeps it. Earlier versions kept one place where there is a list now, or no filters that they didn't know. */
interface Kept {
  searchModel: {[Field in keyof Search]: any} & {channel?: Channel}
}

const asList = (kept: unknown) => (Array.isArray(kept) ? kept : kept ? [kept] : [])

/** Nothing for one that can't be read. */
function readSearch({searchModel}: Kept): Search[] {
  try {
    const {channel: chosen, place, poi, suggestion, ...kept} = searchModel
    const channel: Channel = kept.filters.channel ?? chosen
    const lists = {place: asList(place), poi: asList(poi), suggestion: asList(suggestion)}
    const filters = {...defaultFilters(channel), ...kept.filters, channel}
    const search = newSearch(channel, {...kept, ...lists, sortOrder: null, filters})
    return buildSearchIdentity(search) && getSearchSummary(search).title ? [search] : []
  } catch {
    return []
  }
}

function keptSearches(): Search[] {
  const kept = parseJson(asyncStorage.getItemNow(KEY)) as Kept[] | {items?: Kept['searchModel'][]} | null | undefined
  if (Array.isArray(kept)) return kept.flatMap(entry => readSearch(entry ?? {}))
  // For a while they stood in a record.
  return asList(kept?.items).flatMap(searchModel => readSearch({searchModel}))
}

/** What somebody has searched for, the newest first. It leaves with its user. */
export class RecentSearches {
  items: readonly Search[] = []

  constructor() {
    makeAutoObservable(this, {items: observableRef}, {autoBind: true})
  }

  async hydrateStore() {
    this.items = keptSearches()
    // What is searched for in another tab stays, too.
    asyncStorage.replacementsInAllTabs.pipe(filter(key => key === KEY)).subscribe(() => runInAction(() => (this.items = keptSearches())))
  }

  /** Whether it is a new one, as `refined` was. That makes room for it, where both are of one place. */
  insert(search: Search, refined?: Search): boolean {
    // A developer's projects are no search that somebody typed.
    if (search.type === 'development') return false
    const identity = buildSearchIdentity(search)
    const replaced = refined && placeOf(refined) === placeOf(search) && buildSearchIdentity(refined)
    const isNew = replaced === identity || this.items.every(other => buildSearchIdentity(other) !== identity)
    const others = this.items.filter(other => ![identity, replaced].includes(buildSearchIdentity(other)))
    this.items = [{...search, sortOrder: null}, ...others].slice(0, MOST)
    const kept = this.items.map(({sortOrder: _, ...model}) => ({searchModel: {...model, channel: model.filters.channel}}))
    void asyncStorage.setItem(KEY, JSON.stringify(kept))
    return isNew
  }
}

export const searchMembers = new Members().with({recentSearches: () => new RecentSearches()})
