import type {StyleProp, ViewStyle} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {BadgeSmall} from '@/design-system/badge/BadgeSmall'
import type {GlyphName} from '../../icons/font/Icon'
import {IconConsumer} from '../../icons/font/IconConsumer'
import {useTheme} from '../../styles/theme'

interface IconBadgeProps {
  icon: GlyphName
  containerStyle?: StyleProp<ViewStyle>
  id?: string
}

export const IconBadge = ({icon, containerStyle, id}: IconBadgeProps) => (
  <BadgeSmall
    backgroundColor="fill/active/primary"
    style={[{alignSelf: 'flex-start', paddingHorizontal: 4}, containerStyle]}
    {...injectViewId(id)}
  >
    <IconConsumer name={icon} size={12} color={useTheme().colors.zv_white} />
  </BadgeSmall>
)
