import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import {PaintedBadge} from '../badges/PaintedBadge'

interface PillLabelProps {
  title?: string
  isFilled?: boolean
  accentColor?: string
  titleColor?: string
  titleStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
  id?: string
}

/** One fact about a home. */
export function PillLabel({isFilled = false, accentColor, titleColor, ...props}: PillLabelProps) {
  if (isFilled) return <PaintedBadge color="lightNeutral" fill={accentColor} ink={titleColor} {...props} />
  const accent = accentColor && ({type: 'primary', fill: 'transparent', ring: accentColor} as const)
  return <PaintedBadge type="secondary" {...accent} ink={titleColor || accentColor} {...props} />
}
