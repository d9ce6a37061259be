import type {TextInputProps, ViewProps} from 'react-native'
import type {SurfacePressableProps} from '@/design-system/surface/SurfacePressable'

/** The row of the typed text, above the suggestions. */
export const TEXT_ROW = -1

export interface Rows {
  /** The text that the rows are shown for. */
  text: string
  /** How many suggestions there are. */
  count: number
  /** What the submit key takes, unless the user chooses another row. */
  preset?: number
}

export interface RowKeys {
  marked?: number
  /** The user has gone to that row by key. */
  isChosen: boolean
  inputProps: TextInputProps
  listProps: Pick<ViewProps, 'id' | 'role'>
  rowProps: (row: number) => Partial<SurfacePressableProps>
}
