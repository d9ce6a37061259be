import {Pressable} from 'react-native'
import type {PlatformPressableProps} from './PlatformPressable.types'

export function PlatformPressable({pressDelay, ...props}: PlatformPressableProps) {
  return <Pressable {...props} unstable_pressDelay={pressDelay} />
}
