import type {ReactNode} from 'react'
import type {BarState} from './collapse'
import type {ScrollPosition} from '@/core/list/ScrollPosition.types'

export interface CollapsingBarProps {
  scrollPosition: ScrollPosition
  onChange(state: BarState): void
  children: ReactNode
}
