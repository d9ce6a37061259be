import {useNavigation, useRoute} from '@react-navigation/native'
import {useRef} from 'react'
import {FilterOrigin} from '@/core/constants/search'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import type {AppNavigation, ScreenProps} from '@zv/navigation/ScreenProps'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {type Departure, leadsToResults, navigateFromSearchOptions} from './searchOptionsFlow'
import {searchMembers} from '../searchMembers'

type Kind = Pick<Departure, 'isRecentSearch' | 'isSavedSearch'>

/**
 * Changes the search that the screen was opened for and shows its results. It works once: a second press, or a position that is found
 * late, comes to a screen that was left.
 */
export function useStartSearch() {
  const navigation = useNavigation<AppNavigation>()
  const {name, params} = useRoute<ScreenProps<'SEARCH_OPTIONS_SCREEN'>['route']>()
  const {searchOptionsViewModel, createSearchResultsViewModel} = useStore(searchMembers)
  const isLeaving = useRef(false)

  return (change: (criteria: SearchCriteria) => void, kind?: Kind) => {
    if (isLeaving.current || !navigation.isFocused()) return
    const {searchCriteria, startNewSearch, isTabbedScreen, originPage, selectedListingType, isNHL} = params
    if (searchCriteria) {
      // Only the options have a switch between buying and renting; it may stand as another search left it.
      const hasSwitch = name === ROUTES.SEARCH_OPTIONS_SCREEN
      searchCriteria.changeListingTypeIfNeeded(hasSwitch ? searchOptionsViewModel.selectedListingType : selectedListingType, true)
      change(searchCriteria)
      searchCriteria.setFilterOrigin(FilterOrigin.None)
    }
    // Another object is another search.
    const search = searchCriteria && new SearchCriteria(searchCriteria)
    const departure = {navigation, searchCriteria: search, startNewSearch, isTabbedScreen, originPage, isNHL, ...kind}
    const viewModel = search && leadsToResults(departure) ? createSearchResultsViewModel() : undefined
    viewModel?.search(search!)

    // To draw the results right away would keep their request from leaving.
    isLeaving.current = true
    setTimeout(() => {
      isLeaving.current = false
      navigateFromSearchOptions({...departure, viewModel})
    })
  }
}
