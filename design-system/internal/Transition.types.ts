import type {ReactNode, Ref} from 'react'
import type {HostInstance, StyleProp, TextProps, TextStyle, ViewProps, ViewStyle} from 'react-native'

type Moving<Style> = {
  /** Which styles move to a new value, and in how many milliseconds. The first value shows at once. */
  transition: {readonly [Property in keyof Style]?: number}
  easing?: 'ease' | 'ease-in-out' | 'linear'
}

export type TransitionViewProps = Omit<ViewProps, 'style'> &
  Moving<ViewStyle> & {
    ref?: Ref<HostInstance>
    style?: StyleProp<ViewStyle>
    /** Puts it out of reach for keyboard and screen reader; it stays in sight until the movement ends. */
    hidden?: boolean
  }

export type TransitionTextProps = Omit<TextProps, 'style'> & Moving<TextStyle> & {style?: StyleProp<TextStyle>; children?: ReactNode}
