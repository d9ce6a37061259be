import {useMemo} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import {t} from '@/core/i18n/older/t'
import {PaintedBadge} from '@zv/kit/display/badges/PaintedBadge'
import type {KitColors} from '@zv/kit/styles/colors'
import {useTheme} from '@zv/kit/styles/theme'
import type {FlagType} from '@zv/listings/listingConstants'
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
  const {colors} = useTheme()
  const background = useMemo(() => gradient(type, colors), [type, colors])
  const key = title[type]
  return key ? <PaintedBadge title={t(key)} ink={colors.zv_white} id={id} style={[background, style]} /> : null
}
