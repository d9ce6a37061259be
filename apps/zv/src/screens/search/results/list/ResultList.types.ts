import type {ReactElement, ReactNode} from 'react'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {ScrollPosition} from '../header/ScrollPosition.types'

export interface ResultListProps {
  data: readonly ListingRecord[]
  /** Rows are drawn again when this function changes. */
  renderItem: (row: {item: ListingRecord}) => ReactElement
  scrollPosition: ScrollPosition
  header: ReactNode
  /** In place of the rows when there are none. */
  empty: ReactNode
  footer: ReactNode
  isRefreshing: boolean
  onRefresh: () => void
  /** Early enough for the next page to be there before the last row is. */
  onEndNear: () => void
  /** The rows that the reader has had before them for a second. */
  onViewableChange: (listings: ListingRecord[]) => void
}

/** Rows between the one in view and the end of the list at which the next page is asked for. */
export const ROWS_AHEAD = 25
/** Until a row has been drawn. */
export const ROW_HEIGHT = 525
