import {Animated} from 'react-native'
import type {FadingViewProps} from './FadingView.types'

/** Fades in as its card arrives, and out as the next one covers it. */
export function FadingView({progress: {current, next} = {}, style, ...props}: FadingViewProps) {
  const sum = current && next ? Animated.add(current, next) : current
  const opacity = sum?.interpolate({inputRange: [0, 1, 2], outputRange: [0, 1, 0]})
  return <Animated.View {...props} style={[style, opacity && {opacity}]} />
}
