import {useNavigation, useRoute} from '@react-navigation/native'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {AppNavigation, ScreenProps} from '@zv/navigation/ScreenProps'
import {searchMembers} from '../searchMembers'

/** Opens the filters of the search that a screen shows. */
export function useOpenFilters() {
  const navigation = useNavigation<AppNavigation>()
  const {name, params} = useRoute<ScreenProps<'SEARCH_RESULT'>['route']>()
  const {filterViewModel} = useStore(searchMembers)
  return (searchCriteria: SearchCriteria) => {
    // Filters that are still sliding away read from it, too: while the new ones are drawn it must not change.
    filterViewModel.loadSearchCriteria(searchCriteria, params?.hiddenFilters)
    navigation.navigate(ROUTES.FILTER, {
      searchCriteria,
      previousScreen: name as keyof typeof ROUTES,
      hiddenFilters: params?.hiddenFilters,
      isNewLaunch: params?.isNewLaunch ?? false,
      viewModel: filterViewModel,
    })
  }
}
