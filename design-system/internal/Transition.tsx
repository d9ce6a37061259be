import Animated from 'react-native-reanimated'
import {isCalm} from '@/platform/calm'
import type {TransitionTextProps, TransitionViewProps} from './Transition.types'

/** Moves on the UI thread, or is there at once. */
const moving = (transition: object, easing: 'ease' | 'ease-in-out' | 'linear') => ({
  transitionProperty: Object.keys(transition) as never[],
  transitionDuration: isCalm() ? 0 : (Object.values(transition) as number[]),
  transitionTimingFunction: easing,
})

export function TransitionView({
  transition,
  easing = 'ease',
  hidden,
  'aria-hidden': isHidden = hidden,
  style,
  ...props
}: TransitionViewProps) {
  return <Animated.View {...props} aria-hidden={isHidden} style={[style, moving(transition, easing)]} />
}

export function TransitionText({transition, easing = 'ease', style, ...props}: TransitionTextProps) {
  return <Animated.Text {...props} style={[style, moving(transition, easing)]} />
}
