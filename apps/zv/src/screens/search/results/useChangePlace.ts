import {useNavigation, useRoute} from '@react-navigation/native'
import {AnalyticOrigin} from '@/core/constants/analytics'
import {ROUTES} from '@zv/base/routes/routes'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {AppNavigation, ScreenProps} from '@zv/navigation/ScreenProps'

/** Opens the search options over the results, to look for the same somewhere else. */
export function useChangePlace(originPage: AnalyticOrigin = AnalyticOrigin.ListingSearch) {
  const navigation = useNavigation<AppNavigation>()
  const {params} = useRoute<ScreenProps<'SEARCH_RESULT'>['route']>()
  return (searchCriteria: SearchCriteria) =>
    navigation.navigate(ROUTES.SEARCH_OPTIONS_STACK, {
      searchCriteria,
      hideListingTypeFilter: params?.isNewLaunch ?? false,
      originPage,
      startNewSearch: false,
    })
}
