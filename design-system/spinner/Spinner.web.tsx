// @ts-expect-error: the browser's toolkit exports it, the shared types don't know it
import {StyleSheet, unstable_createElement as createElement, View, type ViewStyle} from 'react-native'
import {Circle, Svg} from '@/platform/svg'
import {useVandra} from '../theme/useVandra'
import {getSpinnerSize, getSpinnerType, type SpinnerProps} from './spinnerLook'

/** A turning ring whose arc grows and shrinks, moved by the browser alone: it runs on while scripts are busy. */
export function Spinner({size = 'default', color = 'dark', style, ...props}: SpinnerProps) {
  const vandra = useVandra()
  const {size: side, strokeWidth} = getSpinnerSize(size)
  const {bg, fill} = getSpinnerType(color)
  const circle = {cx: side / 2, cy: side / 2, r: (side - strokeWidth) / 2, strokeWidth, fill: 'none'}

  return (
    <View {...props} style={[styles.round, style, styles.turning, {width: side, height: side}]}>
      <Svg width={side} height={side}>
        <Circle {...circle} stroke={vandra.color(bg)} />
        {createElement('circle', {...circle, stroke: vandra.color(fill), pathLength: 1, strokeLinecap: 'round', style: styles.arc})}
      </Svg>
    </View>
  )
}

const drawn = (part: number) => ({strokeDashoffset: String(1 - part)})

const styles = StyleSheet.create({
  round: {overflow: 'hidden', borderRadius: 16},
  turning: {
    animationKeyframes: {to: {transform: 'rotate(360deg)'}},
    animationDuration: '1s',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as ViewStyle,
  arc: {
    strokeDasharray: '1',
    animationKeyframes: [
      {from: drawn(0), to: drawn(0.7)},
      {'0%': drawn(0.7), '66%': drawn(0.1), '100%': drawn(0.7)},
    ],
    animationDuration: '1s,3s',
    animationDelay: '0s,1s',
    animationIterationCount: '1,infinite',
  } as ViewStyle,
})
