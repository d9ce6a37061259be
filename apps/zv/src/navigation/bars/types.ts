import type {StackHeaderProps} from '@react-navigation/stack'
import type {ReactNode} from 'react'
import type {Animated} from 'react-native'

type Part = (props: {}) => ReactNode

/** What the navigators hand their headers. Screens that draw a header themselves give as much of it as they have. */
export interface HeaderProps {
  navigation?: Pick<StackHeaderProps['navigation'], 'goBack'>
  options: {title?: string; headerLeft?: Part; headerRight?: Part}
  /** How far this screen has come in, and the one above it. The browser moves headers with their cards and gives none. */
  progress?: {current: Animated.AnimatedInterpolation<number>; next?: Animated.AnimatedInterpolation<number>}
}

export interface HeaderIds {
  leftButtonId?: string
  titleId?: string
  rightButtonId?: string
}
