import {afterFirstScreen} from '@/core/first-screen/firstScreen'
import {whenIdle} from '@/platform/idle'
import {nextRow, rowsWithin, type Stretch} from './rowWindow'

/** Milliseconds until a row that is begun now is there. A moving list is further on by then. */
const LEAD = 150
/** A list that has not moved for so long stands still. */
const STILL = 100
/** Pixels in a millisecond, above which nobody reads and rows can wait. */
const FLUNG = 2
/** Rows below the screen whose pictures are fetched. */
const PICTURES_AHEAD = 10
/** More would share the line with those in view, which start by themselves. */
const PICTURES_AT_ONCE = 3

interface Row {
  box: HTMLElement
  isDrawn: boolean
  draw(): void
}

/**
 * Draws the rows of a list one by one, each between two frames and where it is needed first. The others are previews, so a list can be
 * flung past rows that there was no time for.
 */
export class RowDrawer {
  private keys: readonly string[] = []
  private readonly rows = new Map<string, Row>()
  private readonly heights = new Map<string, number>()
  private view: Stretch = {top: 0, bottom: 0}
  private scrollTop = 0
  /** Pixels in a millisecond. */
  private speed = 0
  private movedAt = 0
  private isWaiting = false
  private isPutOff = false

  private readonly sizes = new ResizeObserver(entries => {
    for (const {target, borderBoxSize} of entries) {
      this.heights.set((target as HTMLElement).dataset.row!, borderBoxSize[0].blockSize)
    }
  })

  /** Rows are taken to be so high until they have been drawn. */
  constructor(
    private readonly rowHeight: number,
    private readonly onChange: () => void,
  ) {}

  add(key: string, row: Row) {
    this.rows.set(key, row)
    this.sizes.observe(row.box)
    const fetching = new AbortController()
    for (const end of ['load', 'error']) row.box.addEventListener(end, this.fetchPictures, {capture: true, signal: fetching.signal})
    return () => {
      this.rows.delete(key)
      this.sizes.unobserve(row.box)
      fetching.abort()
    }
  }

  readonly knownHeightOf = (key: string) => this.heights.get(key)
  readonly heightOf = (key: string) => this.heights.get(key) ?? this.rowHeight
  readonly roomFor = (keys: readonly string[]) => keys.reduce((sum, key) => sum + this.heightOf(key), 0)
  readonly isAtTop = () => this.scrollTop <= 0

  /** The list has moved or changed. The view is measured from the first of the rows in the page, whose keys these are. */
  follow(keys: readonly string[], view: Stretch, scrollTop: number) {
    const now = performance.now()
    const moved = scrollTop - this.scrollTop
    if (moved) {
      this.speed = moved / Math.max(now - this.movedAt, 1)
      this.movedAt = now
    }
    this.keys = keys
    this.view = view
    this.scrollTop = scrollTop
    this.fetchPictures()
    this.goOn()
  }

  /** Fetches pictures one after the other, from the top. The browser alone would wait until they are nearly in view, which is too late for a flung list. */
  private readonly fetchPictures = () => {
    const {first, end} = rowsWithin(this.keys.map(this.heightOf), this.view)
    const near = this.keys.slice(first, end + PICTURES_AHEAD)
    const missing = near.flatMap(key => [...(this.rows.get(key)?.box.querySelectorAll('img') ?? [])]).filter(image => !image.complete)
    for (const image of missing.slice(0, PICTURES_AT_ONCE)) image.loading = 'eager'
  }

  /** To be called whenever a row has been drawn. */
  readonly goOn = () => {
    this.onChange()
    if (this.isWaiting) return
    const {row, isUrgent} = this.next()
    if (!row) return
    if (!isUrgent && !this.movedAt) return this.putOff()
    this.isWaiting = true
    if (this.isFlung()) setTimeout(this.drawNext, STILL)
    else if (isUrgent) setTimeout(this.drawNext)
    else whenIdle(this.drawNext, 100)
  }

  /** Whoever taps one of the first rows doesn't wait for those below. */
  private putOff() {
    if (this.isPutOff) return
    this.isPutOff = true
    void afterFirstScreen().then(() => {
      this.isPutOff = false
      if (!this.isWaiting) this.drawNext()
    })
  }

  private readonly drawNext = () => {
    this.isWaiting = false
    if (this.isFlung()) return this.goOn()
    this.draw()
    // Two rows at once take less time than one after the other.
    if (this.next().isUrgent) this.draw()
  }

  private draw() {
    const {row} = this.next()
    if (!row) return
    row.isDrawn = true
    row.draw()
  }

  private currentSpeed() {
    return performance.now() - this.movedAt < STILL ? this.speed : 0
  }

  private isFlung() {
    return Math.abs(this.currentSpeed()) > FLUNG
  }

  private next() {
    const lead = this.currentSpeed() * LEAD
    const inView = rowsWithin(this.keys.map(this.heightOf), {top: this.view.top + lead, bottom: this.view.bottom + lead})
    const drawn = this.keys.map(key => this.rows.get(key)?.isDrawn ?? true)
    const index = nextRow(drawn, inView, lead >= 0)
    if (index === undefined) return {}
    const isInView = index >= inView.first && index < inView.end
    return {row: this.rows.get(this.keys[index]), isUrgent: lead !== 0 || isInView}
  }
}
