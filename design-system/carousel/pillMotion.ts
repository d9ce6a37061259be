import Animated from 'react-native-reanimated'
import {DOT_EXPAND_SCALE, DotSize, DOT_SWITCH_ANIMATION_DURATION, PROGRESS_ANIMATION_DURATION} from './constants'

const length = DotSize.Regular * DOT_EXPAND_SCALE
const once = {animationFillMode: 'forwards', animationTimingFunction: 'ease-in-out'} as const

export const MovingView = Animated.View

export const pillMotion = {
  grow: {animationName: {from: {width: DotSize.Regular}, to: {width: length}}, animationDuration: DOT_SWITCH_ANIMATION_DURATION, ...once},
  fill: {
    animationName: {from: {transform: [{translateX: DotSize.Regular - length}]}, to: {transform: [{translateX: 0}]}},
    animationDuration: PROGRESS_ANIMATION_DURATION,
    ...once,
  },
} as const
