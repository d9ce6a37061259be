import {type Channel, defaultFilters, type FiltersModel} from './FiltersModel'

export type SortOrder =
  | 'default'
  | 'mostRecent'
  | 'lowestPrice'
  | 'highestPrice'
  | 'largestBuiltupSize'
  | 'smallestBuiltupSize'
  | 'mostPopular'
  | 'largestSaleableArea'
  | 'smallestSaleableArea'

/** What somebody picked from a list on the way to their search; events tell of it. */
export interface Suggestion {
  id?: string
  type?: string
  title?: string
  name?: string
  subtitle?: string
  /** The kind of place or building. */
  label?: string | null
  multilanguagePlace?: {enGB?: {[level: `level${number}`]: string | null | undefined} | null} | null
}

/** One of these says where, beside the places that narrow a text. */
interface Target {
  type: 'customText' | 'place' | 'global' | 'developer' | 'poi' | 'development'
  customText: string | null
  place: readonly {placeId: string; title?: string}[]
  global: {globalId: string; title: string} | null
  developer: {developerId: string; organisationId?: string | null; title: string} | null
  /** Stations. */
  poi: readonly {poiId: string; title: string}[]
}

/**
 * What is looked for. It is plain data and never changes, so that screens can hand it on, keep it in their address, and tell whether an
 * answer is still wanted. Whoever wants another search makes it: `{...search, sortOrder: 'lowestPrice'}`.
 */
export interface Search extends Target {
  /** Null for the service's own order. */
  sortOrder: SortOrder | null
  /** They also say whether to buy or to rent. */
  filters: FiltersModel
  suggestion: readonly Suggestion[]
}

/** A search for everything on offer, or for the target given. */
export const newSearch = (channel: Channel, target: Partial<Search> = {}): Search => ({
  type: 'customText',
  customText: target.type === undefined ? '' : null,
  place: [],
  global: null,
  developer: null,
  poi: [],
  sortOrder: null,
  filters: defaultFilters(channel),
  suggestion: [],
  ...target,
})
