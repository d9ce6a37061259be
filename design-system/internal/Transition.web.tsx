import {Text, View, type TextStyle, type ViewStyle} from 'react-native'
import type {TransitionTextProps, TransitionViewProps} from './Transition.types'

const cssName = (property: string) => property.replace(/[A-Z]/g, letter => `-${letter.toLowerCase()}`)

// Plain CSS transitions: the browser moves things by itself, and no animation library has to load.
const moving = (transition: object, easing: string) => ({
  transitionProperty: Object.keys(transition).map(cssName).join(','),
  transitionDuration: Object.values(transition)
    .map(ms => `${ms}ms`)
    .join(','),
  transitionTimingFunction: easing,
})

export function TransitionView({transition, easing = 'ease', hidden, style, ...props}: TransitionViewProps) {
  const longest = Math.max(...Object.values(transition))
  const moves = hidden === undefined ? transition : {...transition, visibility: longest}
  const css = {...moving(moves, easing), ...(hidden !== undefined && {visibility: hidden ? 'hidden' : 'inherit'})}
  return <View {...props} style={[style, css as ViewStyle]} />
}

export function TransitionText({transition, easing = 'ease', style, ...props}: TransitionTextProps) {
  return <Text {...props} style={[style, moving(transition, easing) as TextStyle]} />
}
