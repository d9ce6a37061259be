/*
 * Draws circles behind the children of a pressable in answer to presses. A press in adds a touch
 * to a list, placed relative to the middle of the last known layout, and a press out marks the
 * touches as ended; each touch is drawn by one `Ripple`, which spreads and fades by its own clock.
 * Ended touches stay in the list, faded out, until newer ones push them out, so a ripple needn't
 * report back when it is done.
 */
import {useEffect, useRef, useState} from 'react'
import {type GestureResponderEvent, StyleSheet, View} from 'react-native'
import {paced} from '@/platform/pace'
import {AnimationView} from '../internal/Animation'
import {PlatformPressable} from '../internal/PlatformPressable'
import type {PlatformPressableProps} from '../internal/PlatformPressable.types'
import {TransitionView} from '../internal/Transition'
import {useVandra} from '../theme/useVandra'
import type {ColorToken} from '../theme/VandraTheme'

interface RippleLook {
  color?: ColorToken
  /** Across, once it has spread. */
  size?: number
  underlayOpacity?: number
  expansionDuration?: number
  collapseDuration?: number
}

type TouchableRippleProps = Omit<PlatformPressableProps, 'children'> &
  RippleLook & {
    /** So many can be seen at once. */
    maxRippleCount?: number
    children?: React.ReactNode
  }

interface Touch {
  /**
   * Serves as the React key, so a ripple keeps its timer and animation while others come and go.
   */
  id: number
  /** From the middle. */
  x: number
  y: number
  isOver: boolean
}

const ended = (touch: Touch): Touch => ({...touch, isOver: true})

/** Answers a touch with a circle that spreads from the finger, behind what is pressed. */
export function TouchableRipple({
  color,
  size,
  underlayOpacity,
  expansionDuration,
  collapseDuration,
  maxRippleCount = 4,
  onPressIn,
  onPressOut,
  onLayout,
  children,
  ...props
}: TouchableRippleProps) {
  // What is left undefined here falls back to the defaults in `Ripple`.
  const look = {color, size, underlayOpacity, expansionDuration, collapseDuration}
  const [touches, setTouches] = useState<readonly Touch[]>([])
  // A ref, because a new size matters only to the next touch and needs no render.
  const room = useRef({width: 0, height: 0})
  const count = useRef(0)

  function begin(event: GestureResponderEvent) {
    const {width, height} = room.current
    // A key has no place.
    const {locationX = width / 2, locationY = height / 2} = event.nativeEvent as Partial<GestureResponderEvent['nativeEvent']>
    // In a room 200 wide a touch at 150 gives x = 50; a key press falls back to 100 and gives 0,
    // the middle.
    const touch = {id: count.current++, x: locationX - width / 2, y: locationY - height / 2, isOver: false}
    // A new touch ends the earlier ones, then the oldest beyond the limit are dropped: with a
    // limit of 4, a fifth touch removes the first.
    setTouches(others => [...others.map(ended), touch].slice(-maxRippleCount))
    onPressIn?.(event)
  }
  return (
    <PlatformPressable
      {...props}
      onLayout={event => {
        room.current = event.nativeEvent.layout
        onLayout?.(event)
      }}
      onPressIn={begin}
      onPressOut={event => {
        setTouches(others => others.map(ended))
        onPressOut?.(event)
      }}
    >
      <View style={styles.ground}>
        {touches.map(touch => (
          <Ripple key={touch.id} {...touch} {...look} />
        ))}
      </View>
      {children}
    </PlatformPressable>
  )
}

/** However short the touch, it spreads before it fades. */
function Ripple({
  x,
  y,
  isOver,
  color = 'fill/active/primary',
  size = 128,
  underlayOpacity = 0.125,
  expansionDuration = paced(160),
  collapseDuration = paced(160),
}: Touch & RippleLook) {
  const vandra = useVandra()
  const [isSpread, setSpread] = useState(false)
  // Fading needs both the release and this timer. With an expansion of 800 ms, a touch let go
  // after 100 stays visible until the 800 are over.
  useEffect(() => {
    const timer = setTimeout(() => setSpread(true), expansionDuration)
    return () => clearTimeout(timer)
  }, [expansionDuration])
  // The circle is laid out in the middle and shifted by x and y at first, so it starts at the
  // finger and drifts to the centre as it grows.
  return (
    <TransitionView
      transition={{opacity: collapseDuration}}
      style={[styles.ground, styles.middle, {opacity: isOver && isSpread ? 0 : underlayOpacity}]}
    >
      <AnimationView
        duration={expansionDuration}
        steps={[
          {transform: [{translateX: x}, {translateY: y}, {scale: 0.01}]},
          {transform: [{translateX: 0}, {translateY: 0}, {scale: 1}]},
        ]}
        style={[styles.circle, {width: size, height: size, borderRadius: size / 2, backgroundColor: vandra.color(color)}]}
      />
    </TransitionView>
  )
}

const styles = StyleSheet.create({
  ground: {...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none'},
  middle: {alignItems: 'center', justifyContent: 'center'},
  circle: {flexShrink: 0},
})
