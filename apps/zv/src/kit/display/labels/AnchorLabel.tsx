import type {StyleProp, ViewStyle} from 'react-native'
import {PaintedBadge} from '../badges/PaintedBadge'

interface AnchorLabelProps {
  title?: string
  accentColor?: string
  titleColor?: string
  style?: StyleProp<ViewStyle>
  id?: string
}

/** Says on a picture that something is new. */
export const AnchorLabel = ({accentColor, titleColor, ...props}: AnchorLabelProps) => (
  <PaintedBadge color="green" fill={accentColor} ink={titleColor} {...props} />
)
