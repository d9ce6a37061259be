import type {StyleProp, ViewStyle} from 'react-native'
import {PaintedBadge} from './PaintedBadge'

interface TextBadgeProps {
  title?: string
  containerStyle?: StyleProp<ViewStyle>
  id?: string
}

export const TextBadge = ({containerStyle, ...props}: TextBadgeProps) => <PaintedBadge color="red" style={containerStyle} {...props} />
