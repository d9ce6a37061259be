import {useVandra} from '@/design-system/theme/useVandra'
import {Touchable, type TouchableProps} from '../../basics/touchable/Touchable'
import type {GlyphName} from '../../icons/font/Icon'
import {IconConsumer} from '../../icons/font/IconConsumer'
import {useTheme} from '../../styles/theme'
import {dynamicStyle} from './dynamicStyle'

interface SquareButtonProps extends Omit<TouchableProps, 'children'> {
  icon: GlyphName
  'aria-label': string
  theme?: 'PRIMARY_FILLED' | 'PRIMARY' | 'GREY_FILLED' | 'GREY'
}

export function SquareButton({icon, theme = 'PRIMARY_FILLED', style, ...props}: SquareButtonProps) {
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(dynamicStyle)
  const {color} = useVandra()
  const accent = theme.includes('PRIMARY') ? color('buttons/fill') : colors.zv_grey_darker
  const filled = theme.includes('FILLED')
  return (
    <Touchable {...props} style={[styles.square, style, {borderColor: accent, backgroundColor: filled ? accent : colors.zv_white}]}>
      <IconConsumer name={icon} style={[styles.squareIcon, {color: filled ? colors.zv_white : accent}]} />
    </Touchable>
  )
}
