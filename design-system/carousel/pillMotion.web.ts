import {StyleSheet, View, type ViewStyle} from 'react-native'
import {DOT_EXPAND_SCALE, DotSize, DOT_SWITCH_ANIMATION_DURATION, PROGRESS_ANIMATION_DURATION} from './constants'

const length = DotSize.Regular * DOT_EXPAND_SCALE
const once = {animationFillMode: 'forwards', animationTimingFunction: 'ease-in-out'}

export const MovingView = View

export const pillMotion = StyleSheet.create({
  grow: {
    animationKeyframes: {from: {width: DotSize.Regular}, to: {width: length}},
    animationDuration: `${DOT_SWITCH_ANIMATION_DURATION}ms`,
    ...once,
  } as ViewStyle,
  fill: {
    animationKeyframes: {from: {transform: `translateX(${DotSize.Regular - length}px)`}, to: {transform: 'translateX(0)'}},
    animationDuration: `${PROGRESS_ANIMATION_DURATION}ms`,
    ...once,
  } as ViewStyle,
})
