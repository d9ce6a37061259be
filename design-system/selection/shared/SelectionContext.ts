import {createStrictContext} from '../../internal/createStrictContext'
import type {PressState} from '../../internal/pressState'

export type SelectionValue = string | number

/** The state of a group of chips or tiles, or of one that stands alone. */
export interface Selection {
  value?: SelectionValue
  checked?: boolean
  disabled?: boolean
  state?: PressState
  onSelectionChange?: (change: any) => void
}

/** The state of one chip or tile in a group. */
export interface SelectionView {
  /** The id of the text that names the chip. */
  labelId?: string
  value?: SelectionValue
  checked?: boolean
  state: PressState
}

export const [SelectionProvider, useSelection] = createStrictContext<Selection>('useSelection must be used within a Selection')

export const [SelectionViewProvider, useSelectionView] = createStrictContext<SelectionView>(
  'useSelectionView must be used within a SelectionView',
)
