import Animated, {
  ReduceMotion,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import {paced} from '@/platform/pace'
import {atTop, barPlace, barStateOf, collapse, LIST_HEADER_HEIGHT, REST, settle} from './collapse'
import type {CollapsingBarProps} from './CollapsingBar.types'

/** Slides up with the list and comes back on the way up, frame by frame on the phone's UI thread. */
export function CollapsingBar({scrollPosition, onChange, top, waitsWithin, style, children}: CollapsingBarProps) {
  const {elevation, shadowOpacity} = style
  const position = scrollPosition as SharedValue<number>
  const last = useSharedValue(atTop)
  const [after, duration] = [paced(REST.after), paced(REST.slide)]

  useAnimatedReaction(
    () => position.value,
    offset => {
      const moved = collapse(last.value, offset, waitsWithin)
      last.value = moved
      last.value = withDelay(after, withTiming({...settle(moved)}, {duration, reduceMotion: ReduceMotion.System}), ReduceMotion.Never)
    },
  )
  useAnimatedReaction(
    () => barStateOf(last.value),
    (now, before) => {
      if (before && (now.isMoved !== before.isMoved || now.isHalfHidden !== before.isHalfHidden)) scheduleOnRN(onChange, now)
    },
  )
  const motion = useAnimatedStyle(() => {
    const {translateY} = last.value
    const isHidden = translateY <= -LIST_HEADER_HEIGHT
    return {transform: [{translateY}], elevation: isHidden ? 0 : elevation, shadowOpacity: isHidden ? 0 : shadowOpacity}
  })
  return <Animated.View style={[barPlace, style, {top}, motion]}>{children}</Animated.View>
}
