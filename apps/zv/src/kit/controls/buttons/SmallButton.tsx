import type {ReactNode} from 'react'
import {Touchable, type TouchableProps} from '../../basics/touchable/Touchable'
import type {GlyphName} from '../../icons/font/Icon'
import {useTheme} from '../../styles/theme'
import {dynamicStyle} from './dynamicStyle'
import {IconTitle} from './IconTitle'

interface SmallButtonProps extends Omit<TouchableProps, 'children'> {
  title?: string
  prefixIcon?: GlyphName
  suffixIcon?: GlyphName
  prefixComponent?: ReactNode
  /** The colour of border, title and icons. */
  color?: string
  buttonColor?: string
  withBorder?: boolean
  numberOfTitleLine?: number
}

export function SmallButton({
  title,
  prefixIcon,
  suffixIcon,
  prefixComponent,
  color,
  buttonColor,
  withBorder = true,
  numberOfTitleLine,
  disabled,
  style,
  ...props
}: SmallButtonProps) {
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(dynamicStyle)
  const accent = color ?? colors.zv_brand_primary_high
  return (
    <Touchable
      {...props}
      disabled={disabled}
      style={[
        styles.small,
        withBorder && {borderWidth: 1, borderColor: accent},
        {backgroundColor: buttonColor ?? colors.zv_white},
        style,
        disabled && styles.disabled,
      ]}
    >
      <IconTitle
        title={title}
        color={accent}
        numberOfLines={numberOfTitleLine}
        prefixIcon={prefixIcon}
        prefixComponent={prefixComponent}
        suffixIcon={suffixIcon}
        gap={8}
      />
    </Touchable>
  )
}
