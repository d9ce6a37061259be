/*
 * Builds the bar above the map from a navigation bar with a title and, below it, the filters of
 * the search. Whether the criteria name listings by id decides its shape: such a shortlist gets
 * its own title and neither filters nor a button to save the search, while other searches get all
 * of these. The criteria are passed on as they are to the filter bar and the save button.
 */
import {useNavigation} from '@react-navigation/native'
import {View} from 'react-native'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {BulletListOutline} from '@/design-system/icons/BulletListOutline'
import {useLocale} from '@zv/base/hooks/useLocale'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {createStyle} from '@zv/kit/styles/registry'
import {shadowStyles} from '@zv/kit/styles/shared'
import {useTheme} from '@zv/kit/styles/theme'
import {NavigationBarRightButton} from '@zv/navigation/bars/NavigationBarRightButton'
import {NavigationBarWithTitle} from '@zv/navigation/bars/NavigationBarWithTitle'
import {SearchFilterBar} from '../search/results/header/SearchFilterBar'
import {SaveSearchButton} from '../search/saved/SaveSearchButton'

/** The buttons at both ends lead back to the list, which shows the same search. */
export function MapSearchScreenHeader({searchCriteria}: {searchCriteria: SearchCriteria}) {
  const {t} = useLocale()
  const navigation = useNavigation()
  const {bar} = useTheme().getCurrentThemeStyle(dynamicStyle)
  // The back button takes its test id from the results screen, the list button from the map
  // screen.
  const {searchResultScreen, mapSearchScreen} = useAutomationTest()
  // Homes that were named one by one are no search that could be changed.
  const isShortlist = Boolean(searchCriteria.listing_id)
  // The navigation bar takes its right side as a function. The list button in it simply goes back,
  // so it relies on the list being the screen before this one.
  const buttons = () => (
    <View style={{flexDirection: 'row', gap: 16}}>
      {isShortlist ? null : <SaveSearchButton searchCriteria={searchCriteria} currentPage={AnalyticOrigin.MapSearch} />}
      <NavigationBarRightButton
        id={mapSearchScreen.listButton}
        accessibilityLabel={t('list_view')}
        iconV2Props={{icon: BulletListOutline, color: 'icon/active/primary', width: 24, height: 24}}
        onPress={() => navigation.goBack()}
      />
    </View>
  )
  return (
    <View style={bar}>
      <NavigationBarWithTitle
        navigation={navigation}
        options={{headerRight: buttons}}
        leftButtonType="back"
        id={{leftButtonId: searchResultScreen.backButton}}
        title={t(isShortlist ? 'shortlist_map_view_title' : 'map_view')}
      />
      {isShortlist ? null : <SearchFilterBar searchCriteria={searchCriteria} isMapView />}
    </View>
  )
}

/**
 * The map is drawn after the bar, and `zIndex` keeps the bar's shadow above it.
 */
const dynamicStyle = createStyle(({colors}) => ({bar: {...shadowStyles(colors).appBarShadow, zIndex: 1}}))
