import type {ReactNode} from 'react'
import type {ViewStyle} from 'react-native'
import type {BarState} from './collapse'
import type {ScrollPosition} from './ScrollPosition.types'

export interface CollapsingBarProps {
  scrollPosition: ScrollPosition
  onChange(state: BarState): void
  /** How far below the top of the screen it has its place. */
  top: number
  /** Its shadow. */
  style: ViewStyle
  children: ReactNode
}
