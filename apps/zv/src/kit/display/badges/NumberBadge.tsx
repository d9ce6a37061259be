import type {StyleProp, ViewStyle} from 'react-native'
import {useTheme} from '../../styles/theme'
import {PaintedBadge} from './PaintedBadge'

interface NumberBadgeProps {
  value?: string | number
  type?: `${'primary' | 'grey'}_${'filled' | 'outline'}`
  containerStyle?: StyleProp<ViewStyle>
  id?: string
}

/** A count, shown in full. */
export function NumberBadge({value = '', type = 'primary_filled', containerStyle, id}: NumberBadgeProps) {
  const {zv_white: white, ...colors} = useTheme().colors
  const accent = type.includes('primary') ? colors.zv_brand_primary_high : colors.zv_grey_darker
  const paint = type.includes('outline') ? {fill: white, ring: accent, ink: accent} : {fill: accent, ink: white}
  return <PaintedBadge {...paint} title={String(value)} style={containerStyle} id={id} />
}
