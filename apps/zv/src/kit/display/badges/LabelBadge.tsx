import type {StyleProp, ViewStyle} from 'react-native'
import {useVandra} from '@/design-system/theme/useVandra'
import type {ColorToken} from '@/design-system/theme/VandraTheme'
import {PaintedBadge} from './PaintedBadge'

interface LabelBadgeProps {
  title?: string
  /** The colour of the box: a transit line's own, for example. */
  color?: string
  textColor?: ColorToken
  containerStyle?: StyleProp<ViewStyle>
  id?: string
}

export function LabelBadge({
  color,
  textColor = color ? 'text/active/tertiary' : 'text/active/secondary',
  containerStyle,
  ...props
}: LabelBadgeProps) {
  const vandra = useVandra()
  return <PaintedBadge color="lightNeutral" fill={color} ink={vandra.color(textColor)} style={containerStyle} {...props} />
}
