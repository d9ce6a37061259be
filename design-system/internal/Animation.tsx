import Animated from 'react-native-reanimated'
import type {AnimationViewProps} from './Animation.types'

/** Moves by itself, from the moment it is there, on the phone's UI thread. */
export function AnimationView({steps, duration, isEndless = false, style, ...props}: AnimationViewProps) {
  const animation = {
    animationName: Object.fromEntries(steps.map((step, index) => [`${(100 * index) / (steps.length - 1)}%`, step])),
    animationDuration: duration,
    animationIterationCount: isEndless ? ('infinite' as const) : 1,
    animationTimingFunction: 'linear' as const,
    animationFillMode: 'forwards' as const,
  }
  return <Animated.View {...props} style={[style, animation]} />
}
