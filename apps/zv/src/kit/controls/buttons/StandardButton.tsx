/*
 * Sets up `PlainButton` as a one-line button at least 44 high, outlined or filled.
 */
import {useTheme} from '../../styles/theme'
import {PlainButton, type PlainButtonProps} from './PlainButton'

interface StandardButtonProps extends PlainButtonProps {
  type?: 'outlined' | 'contained'
  /** Both for the contained type. */
  color?: string
  textColor?: string
}

export function StandardButton({type = 'outlined', color, textColor, ...props}: StandardButtonProps) {
  const {colors} = useTheme()
  // Passed on only for the contained type, so an outlined button ignores `color` and `textColor`.
  const paint = {fill: color ?? colors.zv_grey_darker, words: textColor ?? colors.zv_white}
  return <PlainButton type="secondary" height={44} numberOfLines={1} paint={type === 'outlined' ? undefined : paint} {...props} />
}
