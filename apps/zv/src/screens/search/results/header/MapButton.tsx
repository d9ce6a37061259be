import {useNavigation, useRoute} from '@react-navigation/native'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {MapOutline} from '@/design-system/icons/MapOutline'
import {ANALYTICS_ORIGIN_MAP} from '@zv/analytics/mapping/pageTypes'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {NavigationBarRightButton} from '@zv/navigation/bars/NavigationBarRightButton'
import type {AppNavigation, ScreenProps} from '@zv/navigation/ScreenProps'
import type {SearchResultsViewModel} from '../SearchResultsViewModel'

interface MapButtonProps {
  viewModel: SearchResultsViewModel
  searchCriteria: SearchCriteria
}

/** Shows the same search on a map. The two share it: what is changed there is changed here. */
export function MapButton({viewModel, searchCriteria}: MapButtonProps) {
  const {t} = useLocale()
  const analytics = useAnalytics()
  const navigation = useNavigation<AppNavigation>()
  const {params} = useRoute<ScreenProps<'SEARCH_RESULT'>['route']>()
  const {mapButton} = useAutomationTest().searchResultScreen
  // The map can't tell the homes of one agent from those of others.
  if (params?.hiddenFilters?.includes('location') || searchCriteria.getAgentId()) return null

  function openMap() {
    if (!navigation.isFocused()) return
    const currentPage = AnalyticOrigin.ListingSearch
    analytics.trackClicksShowMapToggle({
      currentPage,
      action: ANALYTICS_ORIGIN_MAP[currentPage]!,
      searchId: viewModel.searchId,
      listingType: searchCriteria.getListingType(),
    })
    navigation.navigate(ROUTES.MAP_SEARCH_SCREEN, {searchCriteria, isNewLaunch: params?.isNewLaunch})
  }

  return (
    <NavigationBarRightButton
      id={mapButton}
      accessibilityLabel={t('map_view')}
      iconV2Props={{icon: MapOutline, color: 'icon/active/primary', width: 24, height: 24}}
      onPress={openMap}
    />
  )
}
