import type {ReactNode} from 'react'
import type {ViewStyle} from 'react-native'
import type {BarState} from './collapse'
import type {ScrollPosition} from './ScrollPosition.types'

export interface CollapsingBarProps {
  scrollPosition: ScrollPosition
  onChange(state: BarState): void
  /** How far below the top of the screen it has its place. */
  top: number
  /** Nearer to the top of the list than this, it comes back with its own place and covers nothing; from 0 it always comes at once. */
  waitsWithin?: number
  /** Its shadow. */
  style: ViewStyle
  children: ReactNode
}
