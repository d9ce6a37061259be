import type {StyleProp, ViewStyle} from 'react-native'
import {Text} from '../../basics/text/Text'
import {View} from '../../basics/view/View'
import {useTheme} from '../../styles/theme'
import {dynamicStyle} from './dynamicStyle'

interface TextBadgeProps {
  title?: string
  containerStyle?: StyleProp<ViewStyle>
  id?: string
}

export function TextBadge({title, containerStyle, id}: TextBadgeProps) {
  const {colors, getCurrentThemeStyle} = useTheme()
  return (
    <View id={id} style={[getCurrentThemeStyle(dynamicStyle).text, containerStyle]}>
      <Text type={Text.types.Caption} color={colors.zv_white}>
        {title}
      </Text>
    </View>
  )
}
