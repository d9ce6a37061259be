import {whenIdle} from '@/platform/idle'
import {ROW_HEIGHT} from './ResultList.types'
import {nextRow, rowsWithin, type Stretch} from './rowWindow'

/** Milliseconds until a row that is begun now is there. A flung list has moved on by then. */
const LEAD = 150
/** A list that has not moved for so long stands still. */
const STILL = 100

interface Row {
  box: HTMLElement
  isDrawn: boolean
  draw(isDrawn: boolean): void
}

/**
 * Draws the rows of a list one by one, each between two frames and where it is needed first. The others are empty boxes of their height,
 * so a list can be flung past rows that there was no time for.
 */
export class RowDrawer {
  private keys: readonly string[] = []
  private readonly rows = new Map<string, Row>()
  private readonly heights = new Map<string, number>()
  /** For rows that were never drawn. */
  private typicalHeight = ROW_HEIGHT
  private view: Stretch = {top: 0, bottom: 0}
  /** Pixels in a millisecond. */
  private speed = 0
  private movedAt = 0
  private isWaiting = false

  private readonly sizes = new ResizeObserver(entries => {
    for (const {target, borderBoxSize} of entries) {
      const key = (target as HTMLElement).dataset.row!
      if (!this.rows.get(key)?.isDrawn) continue
      this.typicalHeight = borderBoxSize[0].blockSize
      this.heights.set(key, this.typicalHeight)
    }
  })

  add(key: string, row: Row) {
    this.rows.set(key, row)
    this.sizes.observe(row.box)
    return () => {
      this.rows.delete(key)
      this.sizes.unobserve(row.box)
    }
  }

  readonly heightOf = (key: string) => this.heights.get(key) ?? this.typicalHeight

  /** The list has moved or changed. */
  follow(keys: readonly string[], view: Stretch) {
    const now = performance.now()
    const moved = view.top - this.view.top
    if (moved) {
      this.speed = moved / Math.max(now - this.movedAt, 1)
      this.movedAt = now
    }
    this.keys = keys
    this.view = view
    this.goOn()
  }

  /** To be called whenever a row has been drawn. */
  readonly goOn = () => {
    if (this.isWaiting) return
    const {row, isUrgent} = this.next()
    if (!row) return
    this.isWaiting = true
    if (isUrgent) setTimeout(this.drawNext)
    else whenIdle(this.drawNext, 100)
  }

  private readonly drawNext = () => {
    this.isWaiting = false
    this.change()
    // Two rows at once take less time than one after the other.
    if (this.next().isUrgent) this.change()
  }

  private change() {
    const {row} = this.next()
    if (!row) return
    row.isDrawn = !row.isDrawn
    row.draw(row.isDrawn)
  }

  private next() {
    const lead = performance.now() - this.movedAt < STILL ? this.speed * LEAD : 0
    const inView = rowsWithin(this.keys.map(this.heightOf), {top: this.view.top + lead, bottom: this.view.bottom + lead})
    const drawn = this.keys.map(key => this.rows.get(key)?.isDrawn ?? true)
    const index = nextRow(drawn, inView, lead >= 0)
    if (index === undefined) return {}
    const isInView = index >= inView.first && index < inView.end
    return {row: this.rows.get(this.keys[index]), isUrgent: !drawn[index] && (lead !== 0 || isInView)}
  }
}
