import {useState} from 'react'
import {StyleSheet} from 'react-native'
import Animated, {type SharedValue, useAnimatedStyle, useReducedMotion, useSharedValue} from 'react-native-reanimated'
import {DRIFT, type SkyProps} from './Sky.types'

/** Lies behind the head of a page: it stays behind as the page moves on, and stretches when the page is pulled down. */
export function Sky({scrollPosition, style, children}: SkyProps) {
  const still = useSharedValue(0)
  const position = (scrollPosition as SharedValue<number> | undefined) ?? still
  const drift = useReducedMotion() ? 0 : DRIFT
  const [height, setHeight] = useState(1)
  const stretched = useAnimatedStyle(() => ({transform: [{scale: 1 + Math.max(0, -position.value) / height}]}))
  const drifting = useAnimatedStyle(() => ({transform: [{translateY: Math.max(0, position.value) * drift}]}))
  return (
    <Animated.View
      style={[StyleSheet.absoluteFill, styles.sky, style, stretched]}
      onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height)}
    >
      <Animated.View style={[StyleSheet.absoluteFill, drifting]}>{children}</Animated.View>
    </Animated.View>
  )
}

// From its lower edge it grows into the room that opens above it.
const styles = StyleSheet.create({sky: {overflow: 'hidden', transformOrigin: 'bottom'}})
