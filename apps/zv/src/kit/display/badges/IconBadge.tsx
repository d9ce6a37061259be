import type {StyleProp, ViewStyle} from 'react-native'
import {View} from '../../basics/view/View'
import type {GlyphName} from '../../icons/font/Icon'
import {IconConsumer} from '../../icons/font/IconConsumer'
import {useTheme} from '../../styles/theme'
import {dynamicStyle} from './badgeStyle'

interface IconBadgeProps {
  icon: GlyphName
  containerStyle?: StyleProp<ViewStyle>
  id?: string
}

export function IconBadge({icon, containerStyle, id}: IconBadgeProps) {
  const styles = useTheme().getCurrentThemeStyle(dynamicStyle)
  return (
    <View id={id} style={[styles.icon, containerStyle]}>
      <IconConsumer name={icon} style={styles.iconGlyph} />
    </View>
  )
}
