import type {ReactElement, ReactNode, Ref} from 'react'
import type {ScrollPosition} from './ScrollPosition.types'

export interface RowsHandle {
  /** At once; no further than there is something to show. */
  scrollTo(offset: number): void
}

export interface RowsProps<Row> {
  handle?: Ref<RowsHandle>
  data: readonly Row[]
  /** Unlike any other row's. */
  keyOf: (row: Row) => string
  /** Rows are drawn again when this function changes. */
  renderItem: (row: {item: Row; index: number}) => ReactElement
  /** Roughly; it stands in for rows that have not been drawn. */
  rowHeight: number
  /** Rows that look alike take each other's place as they leave the screen. */
  kindOf?: (row: Row) => string
  /** A light stand-in for rows that fly past. */
  renderPreview?: (row: {item: Row}) => ReactElement
  header?: ReactNode
  /** Drawn in place of the rows when there are none. */
  empty: ReactNode
  footer?: ReactNode
  /** The height of the bar that lies over the top of the list, if any. */
  topInset?: number
  scrollPosition?: ScrollPosition
  isRefreshing: boolean
  onRefresh: () => void
  /** Somebody has moved the list, and lets go of it. */
  onScrollEndDrag?: () => void
  /** Early enough for the next page to be there before the last row is. */
  onEndNear: () => void
  /** Rows between the one in view and the end at which that is. */
  rowsAhead?: number
  /** The rows that the reader has had before them. */
  onViewableChange?: (rows: Row[]) => void
  /** From when on they have. */
  seen?: Viewability
}

/** Three screens of small rows. */
export const ROWS_AHEAD = 20

/** In percent, and for how many milliseconds. */
export interface Viewability {
  /** So much of the row shows, */
  itemVisiblePercentThreshold?: number
  /** or so much of the screen is filled by it. */
  viewAreaCoveragePercentThreshold?: number
  minimumViewTime?: number
}

/** Large rows are seen once they fill the screen, smaller ones once they show whole. */
export const SEEN: Viewability = {viewAreaCoveragePercentThreshold: 65, minimumViewTime: 1000}
