import {Touchable, type TouchableProps} from '../../basics/touchable/Touchable'
import type {GlyphName} from '../../icons/font/Icon'
import {useTheme} from '../../styles/theme'
import {dynamicStyle} from './dynamicStyle'
import {IconTitle} from './IconTitle'

interface LargeButtonProps extends Omit<TouchableProps, 'children'> {
  title?: string
  prefixIcon?: GlyphName
  suffixIcon?: GlyphName
  color?: string
}

export function LargeButton({title, prefixIcon, suffixIcon, color, disabled, style, ...props}: LargeButtonProps) {
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(dynamicStyle)
  return (
    <Touchable
      {...props}
      disabled={disabled}
      style={[styles.large, {backgroundColor: color ?? colors.zv_brand_primary_high}, style, disabled && styles.disabled]}
    >
      <IconTitle title={title} color={colors.zv_white} prefixIcon={prefixIcon} suffixIcon={suffixIcon} gap={12} />
    </Touchable>
  )
}
