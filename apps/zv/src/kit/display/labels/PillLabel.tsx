import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import {Text} from '../../basics/text/Text'
import {View} from '../../basics/view/View'
import {useTheme} from '../../styles/theme'
import {dynamicStyle} from './dynamicStyle'

interface PillLabelProps {
  title?: string
  isFilled?: boolean
  accentColor?: string
  titleColor?: string
  titleStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
  id?: string
}

export function PillLabel({title, isFilled = false, accentColor, titleColor, titleStyle, style, id}: PillLabelProps) {
  const {colors, getCurrentThemeStyle} = useTheme()
  const accent = accentColor || colors.zv_teal_dark
  const pill = {borderColor: accent, ...(isFilled && {backgroundColor: accent})}
  return (
    <View id={id} style={[getCurrentThemeStyle(dynamicStyle).pill, pill, style]}>
      <Text type={Text.types.Caption} color={titleColor || (isFilled ? colors.zv_white : accent)} style={titleStyle}>
        {title}
      </Text>
    </View>
  )
}
