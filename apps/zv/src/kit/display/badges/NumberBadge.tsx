import type {StyleProp, ViewStyle} from 'react-native'
import {Text} from '../../basics/text/Text'
import {View} from '../../basics/view/View'
import {useTheme} from '../../styles/theme'
import {dynamicStyle} from './badgeStyle'

interface NumberBadgeProps {
  value?: string | number
  type?: `${'primary' | 'grey'}_${'filled' | 'outline'}`
  containerStyle?: StyleProp<ViewStyle>
  id?: string
}

/** A count, shown in full. */
export function NumberBadge({value, type = 'primary_filled', containerStyle, id}: NumberBadgeProps) {
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(dynamicStyle)
  const accent = type.includes('primary') ? colors.zv_brand_primary_high : colors.zv_grey_darker
  const outlined = type.includes('outline')
  const box = outlined ? {backgroundColor: colors.zv_white, borderWidth: 1, borderColor: accent} : {backgroundColor: accent}
  return (
    <View id={id} style={[styles.number, box, containerStyle]}>
      <Text type={Text.types.Caption} color={outlined ? accent : colors.zv_white} style={styles.numberValue}>
        {value}
      </Text>
    </View>
  )
}
