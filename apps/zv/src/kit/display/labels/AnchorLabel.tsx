import type {StyleProp, ViewStyle} from 'react-native'
import {Text} from '../../basics/text/Text'
import {View} from '../../basics/view/View'
import {useTheme} from '../../styles/theme'
import {dynamicStyle} from './dynamicStyle'

interface AnchorLabelProps {
  title?: string
  accentColor?: string
  titleColor?: string
  style?: StyleProp<ViewStyle>
  id?: string
}

export function AnchorLabel({title, accentColor, titleColor, style, id}: AnchorLabelProps) {
  const {colors, getCurrentThemeStyle} = useTheme()
  const fill = {backgroundColor: accentColor || colors.zv_brand_primary_high}
  return (
    <View id={id} style={[getCurrentThemeStyle(dynamicStyle).anchor, fill, style]}>
      <Text type={Text.types.CaptionCaps} color={titleColor || colors.zv_white}>
        {title}
      </Text>
    </View>
  )
}
