import {type Channel, defaultFilters, type FiltersModel} from './FiltersModel'
import type {Search} from './Search'

/** A search that somebody still works on. */
export interface Draft {
  search: Search
  /** Those to rent while somebody looks for what to buy, and the other way round: each has its own prices. */
  otherFilters?: FiltersModel
}

export function turnedTo(channel: Channel, draft: Draft): Draft {
  const {search, otherFilters = defaultFilters(channel)} = draft
  return channel === search.filters.channel ? draft : {search: {...search, filters: otherFilters}, otherFilters: search.filters}
}
