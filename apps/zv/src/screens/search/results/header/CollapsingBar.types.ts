import type {ReactNode} from 'react'
import type {BarState} from './collapse'
import type {ScrollPosition} from './ScrollPosition.types'

export interface CollapsingBarProps {
  scrollPosition: ScrollPosition
  onChange(state: BarState): void
  children: ReactNode
}
