/*
 * Ties a link's press to a caller's pressed state, set on press in and cleared on press out.
 */
import type {PressProps} from './types'

export const pressProps: PressProps = (onPress, setPressed) => ({
  accessibilityRole: 'link',
  onPress,
  onPressIn: () => setPressed(true),
  onPressOut: () => setPressed(false),
})
