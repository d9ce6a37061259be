import {ScrollView, StyleSheet} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import type {Country} from '@/core/config/markets'
import {buildConfig} from '@/platform/build-config'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import type {ClickLabel} from '@zv/analytics/vocabulary/categories'
import {type DestinationKey, offeredOf, useOpenDestination} from '@zv/navigation/destinations'
import {SpringboardTile} from './SpringboardTile'

const tiles = {
  new_launches: {label: 'New', id: 'newLaunchButton'},
  commercial: {label: 'Commercial', id: 'commercialButton'},
  entry_point_sell: {label: 'Seller', id: 'homeSellerButton'},
  home_value: {label: 'HomeOwner', id: 'homeValueButton'},
  mortgages: {label: 'Mortgage', id: 'mortgageButton'},
} as const satisfies {[Key in DestinationKey]?: {label: ClickLabel; id: string}}

const navigationOptions: Record<Country, readonly (keyof typeof tiles)[]> = {
  sg: ['new_launches', 'commercial', 'entry_point_sell', 'home_value'],
  my: ['new_launches', 'mortgages', 'commercial'],
  th: ['new_launches', 'commercial'],
}

/** From the home page into the market's other parts. */
export function SpringboardNavigation() {
  const {homeScreen} = useAutomationTest()
  const {trackClickEvent} = useAnalytics()
  const openDestination = useOpenDestination()
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.row} contentContainerStyle={styles.tiles}>
      {offeredOf(navigationOptions[buildConfig.COUNTRY]).map(key => (
        <SpringboardTile
          key={key}
          tile={key}
          id={homeScreen[tiles[key].id]}
          onPress={() => {
            trackClickEvent({currentPage: 'HomePage', label: tiles[key].label})
            openDestination(key)
          }}
        />
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  row: {flexGrow: 0},
  tiles: {gap: 8, paddingHorizontal: 16, paddingTop: 12},
})
