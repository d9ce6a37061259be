import {useRoute} from '@react-navigation/native'
import type {SuggestionFields} from '@zv/criteria/AutoSuggestionItem'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {updateSearchCriteriaWithSuggestion} from '../options/searchOptionsFlow'
import {useStartSearch} from '../options/useStartSearch'

/** Gives the search that a picker was opened for its new place, or none, and shows what it finds. */
export function useApplyPlace() {
  const {isNHL} = useRoute<ScreenProps<'SEARCH_BY_DISTRICT_SCREEN'>['route']>().params
  const startSearch = useStartSearch()
  return (place?: SuggestionFields) => startSearch(criteria => updateSearchCriteriaWithSuggestion(criteria, place), {isNHL})
}
