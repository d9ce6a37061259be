import type {KeyboardEvent} from 'react'
import type {GestureResponderEvent, TextProps} from 'react-native'
import type {PressProps} from './pressProps.types'

// The browser's text knows clicks only: the highlight and the keyboard are added here.
export const pressProps: PressProps = (onPress, setPressed) => {
  const release = () => setPressed(false)
  return {
    accessibilityRole: 'link',
    onPress,
    onPointerDown: () => setPressed(true),
    onPointerUp: release,
    onPointerLeave: release,
    onPointerCancel: release,
    onKeyDown(event: KeyboardEvent) {
      if (event.key !== 'Enter') return
      event.stopPropagation()
      onPress(event as unknown as GestureResponderEvent)
    },
  } as TextProps
}
