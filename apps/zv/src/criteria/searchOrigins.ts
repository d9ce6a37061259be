import {namesOf} from '@/core/text/namesOf'

/** Where the filters of a search were last changed. */
export const FilterOrigin = namesOf('MoreFilter', 'QuickFilter', 'None')
export type FilterOrigin = keyof typeof FilterOrigin

/** How a search was started when not from scratch. Events carry these as search types. */
export const SearchOrigin = namesOf('SavedSearch', 'RecentSearch', 'PopularSearch')
export type SearchOrigin = keyof typeof SearchOrigin
