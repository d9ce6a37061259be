import {useEffect} from 'react'
import Animated, {useAnimatedProps, useSharedValue, withRepeat, withSequence, withTiming} from 'react-native-reanimated'
import {Circle, Svg} from 'react-native-svg'
import {useVandra} from '../theme/useVandra'
import {getSpinnerSize, getSpinnerType, type SpinnerProps} from './spinnerLook'

const Arc = Animated.createAnimatedComponent(Circle)

/** A turning ring whose arc grows and shrinks. */
export function Spinner({size = 'default', color = 'dark', style, ...props}: SpinnerProps) {
  const vandra = useVandra()
  const {size: side, strokeWidth} = getSpinnerSize(size)
  const {bg, fill} = getSpinnerType(color)
  const radius = (side - strokeWidth) / 2
  const ringLength = 2 * Math.PI * radius
  const circle = {cx: side / 2, cy: side / 2, r: radius, strokeWidth, fill: 'none'}

  const drawn = useSharedValue(0)
  useEffect(() => {
    const shrinkAndGrow = withSequence(withTiming(0.1, {duration: 2000}), withTiming(0.7, {duration: 1000}))
    drawn.set(withSequence(withTiming(0.7, {duration: 1000}), withRepeat(shrinkAndGrow, -1)))
  }, [drawn])
  const arc = useAnimatedProps(() => ({strokeDashoffset: ringLength * (1 - drawn.get())}))

  return (
    <Animated.View {...props} style={[{overflow: 'hidden', borderRadius: side / 2}, style, turning, {width: side, height: side}]}>
      <Svg width={side} height={side}>
        <Circle {...circle} stroke={vandra.color(bg)} />
        <Arc {...circle} stroke={vandra.color(fill)} strokeLinecap="round" strokeDasharray={ringLength} animatedProps={arc} />
      </Svg>
    </Animated.View>
  )
}

const turning = {
  animationName: {to: {transform: [{rotate: '360deg'}]}},
  animationDuration: 1000,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const
