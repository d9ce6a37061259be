import {Animated} from 'react-native'
import type {SlidingBarProps} from './SlidingBar.types'

/** Slides down by its height while its visibility goes from 1 to 2. */
export function SlidingBar({visibility, height, style, ...props}: SlidingBarProps) {
  const translateY = visibility?.interpolate({inputRange: [1, 2], outputRange: [0, height], extrapolate: 'clamp'})
  return <Animated.View {...props} style={[style, {height}, translateY && {transform: [{translateY}]}]} />
}
