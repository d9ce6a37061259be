import type {ReactNode, Ref} from 'react'
import type {HostInstance, PressableProps, StyleProp, ViewStyle} from 'react-native'

/** Phones report `pressed` only. */
export type PlatformPressState = {readonly pressed: boolean; readonly hovered?: boolean; readonly focused?: boolean}

export type PlatformPressableProps = Omit<PressableProps, 'style' | 'children' | 'unstable_pressDelay'> & {
  ref?: Ref<HostInstance>
  'aria-pressed'?: boolean
  /** Milliseconds until a touch shows, so that scrolling past a control doesn't make it flash. */
  pressDelay?: number
  style?: StyleProp<ViewStyle> | ((state: PlatformPressState) => StyleProp<ViewStyle>)
  children?: ReactNode | ((state: PlatformPressState) => ReactNode)
}
