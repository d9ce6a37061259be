import type {ListingRecord} from '../../listings/ListingRecord'
import {keyOf, ROW_HEIGHT} from './ResultList.types'

/** How high the rows of a list are, those that have left the page too. */
export class RowHeights {
  private readonly known = new Map<string, number>()
  /** For rows that were never drawn. */
  private typical = ROW_HEIGHT
  private readonly observer = new ResizeObserver(entries => {
    for (const {target, borderBoxSize} of entries) {
      const [{blockSize}] = borderBoxSize
      this.known.set((target as HTMLElement).dataset.row!, blockSize)
      this.typical = blockSize
    }
  })

  readonly of = (listing: ListingRecord) => this.known.get(keyOf(listing)) ?? this.typical

  /** The ref of a row. */
  readonly follow = (row: HTMLElement | null) => {
    if (!row) return
    this.observer.observe(row)
    return () => this.observer.unobserve(row)
  }
}
