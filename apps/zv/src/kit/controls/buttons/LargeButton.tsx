/*
 * Sets up `PlainButton` as a one-line button at least 48 high and no wider than its content; a
 * `color` fills it and makes the words white.
 */
import {useTheme} from '../../styles/theme'
import {PlainButton, type PlainButtonProps} from './PlainButton'

export function LargeButton({color, style, ...props}: PlainButtonProps & {color?: string}) {
  const {colors} = useTheme()
  return (
    <PlainButton
      height={48}
      numberOfLines={1}
      paint={color ? {fill: color, words: colors.zv_white} : undefined}
      style={[{alignSelf: 'flex-start'}, style]}
      {...props}
    />
  )
}
