import {useMemo} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import type {FlagType} from '@zv/listings/listingConstants'
import {t} from '@/core/i18n/older/t'
import {Text} from '@zv/kit/basics/text/Text'
import {View} from '@zv/kit/basics/view/View'
import type {KitColors} from '@zv/kit/styles/colors'
import {useTheme} from '@zv/kit/styles/theme'
import {dynamicStyle} from '@zv/kit/display/labels/dynamicStyle'
import {getFlagColor, getFlagGradient, title} from './flagLook'

interface ListingLabelProps {
  type: FlagType
  /** The id of the title. */
  id?: string
  style?: StyleProp<ViewStyle>
}

function gradient(type: FlagType, colors: KitColors): ViewStyle {
  const {angle, locations} = getFlagGradient(type)
  const stops = getFlagColor(type, colors).map((color, stop) => `${color} ${locations[stop] * 100}%`)
  return {backgroundImage: `linear-gradient(${angle}deg, ${stops.join(', ')})`}
}

/** The flag of a promoted listing. */
export function ListingLabel({type, id, style}: ListingLabelProps) {
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(dynamicStyle)
  const background = useMemo(() => gradient(type, colors), [type, colors])
  const key = title[type]
  if (!key) return null
  return (
    <View style={[styles.listing, background, style]}>
      <Text type={Text.types.CaptionCaps} style={styles.listingTitle} id={id}>
        {t(key)}
      </Text>
    </View>
  )
}
