/*
 * Checks in every locale that the defaults of a commercial search don't count as filters.
 */
import {getFilterCount} from './filterCount'
import {newSearches} from './newSearches'
import {SearchCriteria} from './SearchCriteria'

test.each(['en-SG', 'en-MY', 'en-TH', 'th-TH'] as const)('%s: a new commercial search has no filter yet', locale => {
  const search = newSearches.commercial(locale)
  expect(getFilterCount(new SearchCriteria(search))).toBe(0)
  // The type shares a count group with property_type, so the pair adds one.
  expect(getFilterCount(new SearchCriteria({...search, property_type_code: ['OFF']}))).toBe(1)
})
