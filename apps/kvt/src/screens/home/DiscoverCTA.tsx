/*
 * Draws a titled section with two tiles side by side and keeps no state of its own. A tap goes
 * from the tile to the handler it was given, which logs an event with the source `home` and then
 * pushes the tile's screen. The tiles share one component, so they differ in title, icon, colour
 * and handler alone.
 */
import {StyleSheet, View} from 'react-native'
import type {SvgIcon} from '@/design-system/icon/Icon'
import {PercentSalesOutline} from '@/design-system/icons/PercentSalesOutline'
import {Three60VirtualTourFill} from '@/design-system/icons/Three60VirtualTourFill'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {logEvent} from '@kvt/analytics/logEvent'
import {IconDisc} from '@kvt/kit/IconDisc'
import {usePush} from '@kvt/navigation/usePush'
import {Section} from './Section'
import {t} from './texts'

interface DiscoverItemProps {
  title: string
  icon: SvgIcon
  /**
   * Picks the warning colours for the tile and is handed on to the disc; left out, the tile takes
   * the active colours.
   */
  isWarm?: boolean
  onPress: () => void
}

/** Ways in for those who have no place in mind yet. */
export function DiscoverCTA() {
  const openDeals = usePush('GreatDeals')
  const openTours = usePush('ThreeSixtyListings')

  function greatDealsNavigation() {
    // `as const` keeps the strings as literal types, which would otherwise widen to `string`
    // before they are spread into the event.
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
  // Ground and border take the same colour, so the border adds 1 on each side without showing as a
  // line.
  const ground = isWarm ? 'fill/warning/secondary' : 'fill/active/secondary'
  return (
    <Surface.Pressable
      role="link"
      backgroundColor={ground}
      borderWidth={1}
      borderColor={ground}
      borderRadius="small-medium"
      style={styles.tile}
      onPress={onPress}
    >
      <Text typography="label/m" style={styles.title}>
        {title}
      </Text>
      <IconDisc isOnColor icon={icon} isWarm={isWarm} size={44} />
    </Surface.Pressable>
  )
}

/**
 * Both tiles have `flex: 1` and share the width evenly: on a screen 360 wide each gets (360 - 2 ×
 * 16 - 12) / 2 = 158. The disc needs 44 + 2 × 12 padding + 2 × 1 border = 70, so the minimum of 76
 * decides the height until a title wraps far enough.
 */
const styles = StyleSheet.create({
  tiles: {flexDirection: 'row', gap: 12, paddingHorizontal: 16},
  tile: {flex: 1, minHeight: 76, flexDirection: 'row', alignItems: 'center', padding: 12},
  title: {flex: 1},
})
