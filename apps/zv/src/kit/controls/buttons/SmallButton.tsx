/*
 * Sets up `PlainButton` as a button at least 36 high, with title, icons and border in one colour.
 */
import {useVandra} from '@/design-system/theme/useVandra'
import {useTheme} from '../../styles/theme'
import {PlainButton, type PlainButtonProps} from './PlainButton'

interface SmallButtonProps extends PlainButtonProps {
  /** The colour of border, title and icons. */
  color?: string
  /**
   * The colour of the ground, white if not given.
   */
  buttonColor?: string
  withBorder?: boolean
  numberOfTitleLine?: number
}

/**
 * Without `withBorder` the paint has no edge, which `painted` turns into a border width of 0.
 */
export function SmallButton({color, buttonColor, withBorder = true, numberOfTitleLine = 1, style, ...props}: SmallButtonProps) {
  const {colors} = useTheme()
  const vandra = useVandra()
  const words = color ?? vandra.color('buttons/fill')
  return (
    <PlainButton
      size="medium"
      height={36}
      numberOfLines={numberOfTitleLine}
      paint={{words, edge: withBorder ? words : undefined, fill: buttonColor ?? colors.zv_white}}
      style={[{alignSelf: 'flex-start', paddingHorizontal: 16}, style]}
      {...props}
    />
  )
}
