import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import {useTheme} from '../../styles/theme'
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
  const {colors} = useTheme()
  if (isFilled) {
    const ink = titleColor || (accentColor && colors.zv_white)
    return <PaintedBadge color="lightNeutral" fill={accentColor} ink={ink} {...props} />
  }
  const accent = accentColor && ({type: 'primary', fill: 'transparent', ring: accentColor} as const)
  return <PaintedBadge type="secondary" {...accent} ink={titleColor || accentColor} {...props} />
}
