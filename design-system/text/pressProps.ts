import type {PressProps} from './pressProps.types'

export const pressProps: PressProps = (onPress, setPressed) => ({
  accessibilityRole: 'link',
  onPress,
  onPressIn: () => setPressed(true),
  onPressOut: () => setPressed(false),
})
