import {StyleSheet, View} from 'react-native'
import {Icon, type SvgIcon} from '@/design-system/icon/Icon'
import {PercentSalesOutline} from '@/design-system/icons/PercentSalesOutline'
import {Three60VirtualTourFill} from '@/design-system/icons/Three60VirtualTourFill'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {warm} from '@/design-system/theme-kelmora/KelmoraTheme'
import {logEvent} from '@kvt/analytics/logEvent'
import {usePush} from '@kvt/navigation/usePush'
import {Section} from './Section'
import {t} from './texts'

interface DiscoverItemProps {
  title: string
  icon: SvgIcon
  isWarm?: boolean
  onPress: () => void
}

/** Ways in for those who have no place in mind yet. */
export function DiscoverCTA() {
  const openDeals = usePush('GreatDeals')
  const openTours = usePush('ThreeSixtyListings')

  function greatDealsNavigation() {
    const told = {action: 'tapOnGreatDealsCTACard', label: 'greatDeals', target: 'greatDeals'} as const
    logEvent('view_great_deals', {category: 'searchInteractions', source: 'home', ...told})
    openDeals()
  }
  function threeSixtyListingsNavigation() {
    logEvent('view_orbix', {category: 'searchInteractions', action: 'tapOnOrbixCTACard', label: 'orbix', source: 'home', target: 'orbix'})
    openTours()
  }
  return (
    <Section title={t('discover')}>
      <View style={styles.tiles}>
        <DiscoverItem isWarm title={t('great_property_deals')} icon={PercentSalesOutline} onPress={greatDealsNavigation} />
        <DiscoverItem title={t('orbix_virtual_tour')} icon={Three60VirtualTourFill} onPress={threeSixtyListingsNavigation} />
      </View>
    </Section>
  )
}

function DiscoverItem({title, icon, isWarm, onPress}: DiscoverItemProps) {
  return (
    <Surface.Pressable role="link" borderRadius="small-medium" style={[styles.tile, isWarm && styles.warm]} onPress={onPress}>
      <Text typography="label/m" style={styles.title}>
        {title}
      </Text>
      <View style={styles.disc}>
        <Icon icon={icon} color={isWarm ? 'icon/warning/primary' : 'icon/focus/primary'} />
      </View>
    </Surface.Pressable>
  )
}

const styles = StyleSheet.create({
  tiles: {flexDirection: 'row', gap: 12, paddingHorizontal: 16},
  tile: {flex: 1, height: 76, flexDirection: 'row', alignItems: 'center', padding: 12, backgroundColor: '#E5ECFF'},
  warm: {backgroundColor: warm.ground},
  title: {flex: 1},
  disc: {width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center', backgroundColor: '#FFFFFF'},
})
