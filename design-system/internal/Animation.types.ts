import type {ViewProps, ViewStyle} from 'react-native'

export type AnimationViewProps = ViewProps & {
  /** Styles to go through, equally far apart; it stays at the last one. */
  steps: readonly ViewStyle[]
  /** Of all steps, in milliseconds. */
  duration: number
  isEndless?: boolean
}
