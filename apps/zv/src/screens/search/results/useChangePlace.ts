/*
 * Returns a function that opens the search options for given criteria and tells them which screen
 * they were opened from.
 */
import {useNavigation, useRoute} from '@react-navigation/native'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {ROUTES} from '@zv/base/routes/routes'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {AppNavigation, ScreenProps} from '@zv/navigation/ScreenProps'

/** Opens the search options over the results, to look for the same somewhere else. */
export function useChangePlace(originPage: AnalyticOrigin = AnalyticOrigin.ListingSearch) {
  const navigation = useNavigation<AppNavigation>()
  const {name, params} = useRoute<ScreenProps<'SEARCH_RESULT'>['route']>()
  // The route is typed as the search results, so the name is cast to compare it with the new homes
  // screen. There `originPage` is ignored and new launches are reported instead.
  const isNHL = (name as string) === ROUTES.NEW_HOMES_SCREEN
  return (searchCriteria: SearchCriteria) =>
    navigation.navigate(ROUTES.SEARCH_OPTIONS_STACK, {
      searchCriteria,
      hideListingTypeFilter: isNHL || (params?.isNewLaunch ?? false),
      isNHL,
      originPage: isNHL ? AnalyticOrigin.NewLaunches : originPage,
      startNewSearch: false,
    })
}
