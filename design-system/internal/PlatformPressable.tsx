import {Pressable} from 'react-native'
import type {PlatformPressableProps} from './PlatformPressable.types'

export function PlatformPressable({pressDelay, 'aria-pressed': isPressed, ...props}: PlatformPressableProps) {
  // Phones know of nothing that stays pressed.
  return <Pressable aria-selected={isPressed} {...props} unstable_pressDelay={pressDelay} />
}
