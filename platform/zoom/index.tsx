/*
 * Keeps scale and offset in shared values that the gestures change and the animated style reads.
 * Pinch and double tap go through `zoomTo`, a moving finger changes the offset alone, and `within`
 * limits both. `tell` reports to React only when the picture becomes zoomed or stops being so.
 */
import {useEffect, useEffectEvent} from 'react'
import {StyleSheet, View} from 'react-native'
import {
  GestureDetector,
  useExclusiveGestures,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler'
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import type {ZoomProps} from './types'
import {fitted, LARGEST, TAPPED} from './zoom'

/** Enlarges a picture between two fingers or by two taps; one finger moves it then. */
export function Zoom({width, height, aspectRatio, isInSight, onZoom, onTap, children}: ZoomProps) {
  const picture = fitted(width, height, aspectRatio)
  const scale = useSharedValue(1)
  const x = useSharedValue(0)
  const y = useSharedValue(0)
  const isZoomed = useSharedValue(false)

  /** Keeps a place between the picture's edges. */
  const within = (place: number, size: number, room: number) => {
    'worklet'
    // Half of what sticks out, as offsets count from the middle: 300 at scale 2 in a room of 300
    // may move 150 either way. A picture smaller than its room stays at 0.
    const most = Math.max(0, (size * scale.value - room) / 2)
    return Math.max(-most, Math.min(most, place))
  }
  /** Zooms around a point that stays where it is. */
  const zoomTo = (next: number, focusX: number, focusY: number) => {
    'worklet'
    const growth = next / scale.value
    const [fromX, fromY] = [focusX - width / 2, focusY - height / 2]
    // Has to come before `within`, which reads the new scale. In a width of 300, a focus at 200
    // lies 50 from the middle; from scale 1 to 2 the offset becomes 50 - 50 × 2 = -50, and the
    // point stays at 200.
    scale.value = next
    x.value = within(fromX - (fromX - x.value) * growth, picture.width, width)
    y.value = within(fromY - (fromY - y.value) * growth, picture.height, height)
  }
  const tell = () => {
    'worklet'
    // The comparison with 1 comes first, then the equality: nothing is told while the state stays
    // the same.
    if (isZoomed.value === scale.value > 1) return
    isZoomed.value = scale.value > 1
    scheduleOnRN(onZoom, isZoomed.value)
  }

  const pinch = usePinchGesture({
    // `scaleChange` is the factor since the last event, so it multiplies the present scale.
    onUpdate: event => zoomTo(Math.max(1, Math.min(LARGEST, scale.value * event.scaleChange)), event.focalX, event.focalY),
    onDeactivate: tell,
  })
  const pan = usePanGesture({
    enabled: isZoomed,
    onUpdate(event) {
      x.value = within(x.value + event.changeX, picture.width, width)
      y.value = within(y.value + event.changeY, picture.height, height)
    },
  })
  const twoTaps = useTapGesture({
    numberOfTaps: 2,
    onActivate(event) {
      zoomTo(scale.value > 1 ? 1 : TAPPED, event.x, event.y)
      tell()
    },
  })
  const oneTap = useTapGesture({
    enabled: Boolean(onTap),
    onActivate: () => {
      if (onTap) scheduleOnRN(onTap)
    },
  })
  // A single tap waits until the double tap has failed; pinch and pan may run together.
  const gestures = useSimultaneousGestures(pinch, pan, useExclusiveGestures(twoTaps, oneTap))

  const shrink = useEffectEvent(() => {
    for (const [value, rest] of [
      [scale, 1],
      [x, 0],
      [y, 0],
    ] as const)
      value.value = withTiming(rest)
    // Set at once, while the scale is still on its way to 1. It also switches the pan off.
    isZoomed.value = false
    onZoom(false)
  })
  useEffect(() => {
    if (!isInSight) shrink()
  }, [isInSight])

  const moved = useAnimatedStyle(() => ({transform: [{translateX: x.value}, {translateY: y.value}, {scale: scale.value}]}))
  return (
    <GestureDetector gesture={gestures}>
      <View style={{width, height, overflow: 'hidden'}}>
        <Animated.View style={[StyleSheet.absoluteFill, moved]}>{children}</Animated.View>
      </View>
    </GestureDetector>
  )
}
