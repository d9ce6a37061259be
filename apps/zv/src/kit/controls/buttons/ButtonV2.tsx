import type {StyleProp, TextStyle} from 'react-native'
import {Text} from '../../basics/text/Text'
import {Touchable, type TouchableProps} from '../../basics/touchable/Touchable'
import {createStyle} from '../../styles/registry'
import {shadowStyles} from '../../styles/shared'
import {useTheme} from '../../styles/theme'

interface ButtonV2Props extends Omit<TouchableProps, 'children'> {
  title?: string
  /** White, for tooltips. */
  type?: 'light'
  /** A small one is as wide as its title. */
  size?: 'small' | 'full'
  textStyle?: StyleProp<TextStyle>
}

export function ButtonV2({title, type, size = 'small', style, textStyle, ...props}: ButtonV2Props) {
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(dynamicStyle)
  const isLight = type === 'light'
  return (
    <Touchable {...props} style={[styles.button, isLight && styles.light, size === 'small' && styles.small, style]}>
      <Text type={Text.types.LabelSNormalV2} numberOfLines={1} color={isLight ? colors.zv_active_primary_v2 : undefined} style={textStyle}>
        {title}
      </Text>
    </Touchable>
  )
}

const dynamicStyle = createStyle(({colors}) => ({
  button: {alignItems: 'center', justifyContent: 'center', padding: 16, borderRadius: 100, borderWidth: 1},
  light: {
    ...shadowStyles(colors).downSmall,
    paddingVertical: 12,
    borderColor: colors.zv_fill_neutral_primary_v2,
    backgroundColor: colors.zv_white,
  },
  small: {alignSelf: 'baseline'},
}))
