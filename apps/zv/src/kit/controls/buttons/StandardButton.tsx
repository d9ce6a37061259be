import {Text} from '../../basics/text/Text'
import {Touchable, type TouchableProps} from '../../basics/touchable/Touchable'
import {useTheme} from '../../styles/theme'
import {dynamicStyle} from './dynamicStyle'

interface StandardButtonProps extends Omit<TouchableProps, 'children'> {
  title?: string
  type?: 'outlined' | 'contained'
  /** Both for the contained type. */
  color?: string
  textColor?: string
}

export function StandardButton({title, type = 'outlined', color, textColor, disabled, style, ...props}: StandardButtonProps) {
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(dynamicStyle)
  const outlined = type === 'outlined'
  const look = outlined
    ? {backgroundColor: colors.zv_white, borderWidth: 1}
    : {backgroundColor: color ?? colors.zv_grey_darker, borderWidth: 0}
  return (
    <Touchable {...props} disabled={disabled} style={[styles.standard, look, style, disabled && styles.disabled]}>
      <Text type={Text.types.BodyTextBigBold} numberOfLines={1} color={outlined ? colors.zv_grey_darker : (textColor ?? colors.zv_white)}>
        {title}
      </Text>
    </Touchable>
  )
}
