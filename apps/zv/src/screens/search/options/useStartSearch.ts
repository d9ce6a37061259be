import {useNavigation, useRoute} from '@react-navigation/native'
import {useEffect, useRef} from 'react'
import {afterInteractions} from '@/core/navigation/afterInteractions'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {FilterOrigin} from '@zv/criteria/searchOrigins'
import type {AppNavigation, ScreenProps} from '@zv/navigation/ScreenProps'
import {type Departure, leadsToResults, navigateFromSearchOptions} from './searchOptionsFlow'
import {searchOptionsMembers} from './searchOptionsMembers'

/** The results' code travels while somebody chooses. Where it isn't there yet, the results screen starts the search itself. */
let arrived: typeof import('../searchMembers') | undefined
const loadResults = async () => (arrived = await import('../searchMembers'))

type Kind = Pick<Departure, 'isRecentSearch' | 'isSavedSearch'>

/**
 * Changes the search that the screen was opened for and shows its results. It works once: a second press, or a position that is found
 * late, comes to a screen that was left.
 */
export function useStartSearch() {
  const navigation = useNavigation<AppNavigation>()
  const {name, params} = useRoute<ScreenProps<'SEARCH_OPTIONS_SCREEN'>['route']>()
  const store = useStore(searchOptionsMembers)
  const isLeaving = useRef(false)
  useEffect(() => afterInteractions(() => void loadResults().catch(() => {})), [])

  return (change: (criteria: SearchCriteria) => void, kind?: Kind) => {
    if (isLeaving.current || !navigation.isFocused()) return
    const {searchCriteria, startNewSearch, isTabbedScreen, originPage, selectedListingType, isNHL} = params
    if (searchCriteria) {
      // Only the options have a switch between buying and renting; it may stand as another search left it.
      const hasSwitch = name === ROUTES.SEARCH_OPTIONS_SCREEN
      searchCriteria.changeListingTypeIfNeeded(hasSwitch ? store.searchOptionsViewModel.selectedListingType : selectedListingType, true)
      change(searchCriteria)
      searchCriteria.setFilterOrigin(FilterOrigin.None)
    }
    // Another object is another search.
    const search = searchCriteria && new SearchCriteria(searchCriteria)
    const departure = {navigation, searchCriteria: search, startNewSearch, isTabbedScreen, originPage, isNHL, ...kind}
    const viewModel = search && leadsToResults(departure) ? arrived?.searchMembers.of(store).createSearchResultsViewModel() : undefined
    viewModel?.search(search!)

    // To draw the results right away would keep their request from leaving.
    isLeaving.current = true
    setTimeout(() => {
      isLeaving.current = false
      navigateFromSearchOptions({...departure, viewModel})
    })
  }
}
