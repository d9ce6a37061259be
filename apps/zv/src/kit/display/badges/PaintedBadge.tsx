import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {BadgeSmall, type BadgeSmallProps} from '@/design-system/badge/BadgeSmall'

interface PaintedBadgeProps extends Pick<BadgeSmallProps, 'type' | 'color'> {
  title?: string
  /** In place of the design system's: the colour of a train line, for example. */
  fill?: string
  ring?: string
  ink?: string
  titleStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
  id?: string
}

/** The design system's badge, in any colour. All of the kit's labels are drawn by it. */
export const PaintedBadge = ({title, fill, ring, ink, titleStyle, style, id, ...look}: PaintedBadgeProps) => (
  <BadgeSmall
    {...look}
    {...(fill && {backgroundColor: undefined})}
    style={[{alignSelf: 'flex-start'}, fill ? {backgroundColor: fill} : null, ring ? {boxShadow: `inset 0 0 0 1px ${ring}`} : null, style]}
    {...injectViewId(id)}
  >
    <BadgeSmall.Text numberOfLines={1} style={[ink ? {color: ink} : null, titleStyle]}>
      {title}
    </BadgeSmall.Text>
  </BadgeSmall>
)
