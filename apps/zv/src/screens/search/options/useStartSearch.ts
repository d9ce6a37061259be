import {useNavigation, useRoute} from '@react-navigation/native'
import {FilterOrigin} from '@/core/constants/search'
import {useStore} from '@zv/base/hooks/useStore'
import type {AppNavigation, ScreenProps} from '@zv/navigation/ScreenProps'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {type Departure, navigateFromSearchOptions} from './searchOptionsFlow'
import {searchMembers} from '../searchMembers'

type Kind = Pick<Departure, 'isRecentSearch' | 'isSavedSearch' | 'isNHL'>

/**
 * Changes the search that the screen was opened for and shows its results. It works once: a second press, or a position that is found
 * late, comes to a screen that was left.
 */
export function useStartSearch() {
  const navigation = useNavigation<AppNavigation>()
  const {params} = useRoute<ScreenProps<'SEARCH_OPTIONS_SCREEN'>['route']>()
  const {searchOptionsViewModel} = useStore(searchMembers)

  return (change: (criteria: SearchCriteria) => void, kind?: Kind) => {
    if (!navigation.isFocused()) return
    const {searchCriteria, startNewSearch, isTabbedScreen, originPage} = params
    if (searchCriteria) {
      searchCriteria.changeListingTypeIfNeeded(searchOptionsViewModel.selectedListingType, true)
      change(searchCriteria)
      searchCriteria.setFilterOrigin(FilterOrigin.None)
    }
    navigateFromSearchOptions({navigation, searchCriteria, startNewSearch, isTabbedScreen, originPage, ...kind})
  }
}
