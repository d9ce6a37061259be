import {useState} from 'react'
import {View} from 'react-native'
import {Divider} from '@/design-system/divider/Divider'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronDownSmallOutline} from '@/design-system/icons/ChevronDownSmallOutline'
import {ChevronTopSmallOutline} from '@/design-system/icons/ChevronTopSmallOutline'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {formatPrices} from '@kvt/base/price'
import {textsFrom} from '@kvt/base/texts'
import type {Listing} from '../Listing'

const t = textsFrom({
  show_room_types_one: 'Show {{count}} type of home',
  show_room_types_other: 'Show {{count}} types of home',
  hide_room_types: 'Hide types of home',
})

/** Developers pay for it from here on. */
const LEAST_TIER = 3

/** Lists draw a card anew when it comes back into sight: it stands as it was left. */
const opened = new WeakSet<Listing>()

/** The types of home in a project, with their prices. */
export function RoomTypes({listing}: {listing: Listing}) {
  const {spacing} = useVandra()
  const [isShown, setShown] = useState(() => opened.has(listing))
  const {rates, tier} = listing
  if (!rates?.length || (tier ?? 0) < LEAST_TIER) return null
  function toggle() {
    if (isShown) opened.delete(listing)
    else opened.add(listing)
    setShown(!isShown)
  }
  return (
    <View style={{gap: spacing('x2')}}>
      <Divider />
      {isShown &&
        rates.map(({layout, price}, index) => (
          <View key={index} style={{gap: spacing('x1')}}>
            <Text typography="body/s">{layout}</Text>
            <Text typography="label/s">{price && formatPrices([price], {ignoresPriceSymbol: true})}</Text>
          </View>
        ))}
      <PlatformPressable
        role="button"
        aria-expanded={isShown}
        style={{flexDirection: 'row', alignItems: 'center', minHeight: 44}}
        onPress={toggle}
      >
        <Text typography="label/s" color="text/focus/primary">
          {isShown ? t('hide_room_types') : t('show_room_types', {count: rates.length})}
        </Text>
        <Icon icon={isShown ? ChevronTopSmallOutline : ChevronDownSmallOutline} color="text/focus/primary" />
      </PlatformPressable>
    </View>
  )
}
