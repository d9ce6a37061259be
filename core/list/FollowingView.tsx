import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated'
import type {FollowingViewProps} from './FollowingView.types'

/** Changes its look as something is scrolled, frame by frame on the phone's UI thread. */
export function FollowingView({position, look, style, ...props}: FollowingViewProps) {
  const scrolled = position as SharedValue<number>
  const moving = useAnimatedStyle(() => look(scrolled.value))
  return <Animated.View {...props} style={[style, moving]} />
}
