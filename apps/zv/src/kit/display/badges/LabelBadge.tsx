import type {StyleProp, ViewStyle} from 'react-native'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import type {ColorToken} from '@/design-system/theme/VandraTheme'
import {View} from '../../basics/view/View'
import {useTheme} from '../../styles/theme'
import {dynamicStyle} from './dynamicStyle'

interface LabelBadgeProps {
  title?: string
  /** The colour of the box: a transit line's own, for example. */
  color?: string
  textColor?: ColorToken
  containerStyle?: StyleProp<ViewStyle>
  id?: string
}

export function LabelBadge({title, color, textColor = 'text/active/tertiary', containerStyle, id}: LabelBadgeProps) {
  const vandra = useVandra()
  const styles = useTheme().getCurrentThemeStyle(dynamicStyle)
  const box = {backgroundColor: color || vandra.color('fill/neutral/primary'), borderRadius: vandra.borderRadius('small')}
  return (
    <View id={id} style={[styles.label, containerStyle, box]}>
      <Text typography="caption/xs" color={textColor}>
        {title}
      </Text>
    </View>
  )
}
