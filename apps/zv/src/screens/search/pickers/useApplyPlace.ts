import type {SuggestionFields} from '@zv/criteria/AutoSuggestionItem'
import {updateSearchCriteriaWithSuggestion} from '../options/searchOptionsFlow'
import {useStartSearch} from '../options/useStartSearch'

/** Gives the search that a picker was opened for its new place, or none, and shows what it finds. */
export function useApplyPlace() {
  const startSearch = useStartSearch()
  return (place?: SuggestionFields) => startSearch(criteria => updateSearchCriteriaWithSuggestion(criteria, place))
}
