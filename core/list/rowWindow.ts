import type {Viewability} from './Rows.types'

/** Rows from `first` up to, not including, `end`. */
export interface Rows {
  first: number
  end: number
}

export interface RowsInPage extends Rows {
  /** The row that has the focus. However far somebody scrolls, the keyboard and the screen reader stay there. */
  focused?: number
}

/** A stretch of the list, in its own measure. */
export interface Stretch {
  top: number
  bottom: number
}

// Rows made ready on either side of those in view: more of them the way the list moves.
const AHEAD = 30
const BEHIND = 6
/** Rows come into the page, and leave it, so many at a time. */
export const TOGETHER = 20
/** Rows that are in the page on either side of those in view, at least. */
const NEAR = 40

/** The rows that reach into a stretch; past either end of the list the nearest one. */
export function rowsWithin(heights: readonly number[], {top, bottom}: Stretch): Rows {
  if (!heights.length) return {first: 0, end: 0}
  let first = 0
  let reached = heights[0]
  while (reached <= top && first < heights.length - 1) reached += heights[++first]
  let end = first + 1
  while (reached < bottom && end < heights.length) reached += heights[end++]
  return {first, end}
}

/** Rows of which enough shows, or that show whole or fill enough of the screen. */
export function rowsSeen(heights: readonly number[], view: Stretch, seen: Viewability): number[] {
  const {itemVisiblePercentThreshold: ofRow = 100, viewAreaCoveragePercentThreshold: ofScreen = 100} = seen
  const {first, end} = rowsWithin(heights, view)
  let bottom = heights.slice(0, first).reduce((sum, height) => sum + height, 0)
  return heights.slice(first, end).flatMap((height, index) => {
    const top = bottom
    bottom += height
    const shown = Math.min(bottom, view.bottom) - Math.max(top, view.top)
    return 100 * shown >= Math.min(ofRow * height, ofScreen * (view.bottom - view.top)) ? first + index : []
  })
}

/** Whether there are rows enough in the page for people to read on for a while, either way. */
export const isAmple = (inPage: Rows, {first, end}: Rows) =>
  (inPage.first === 0 || first - inPage.first >= NEAR) && inPage.end - end >= NEAR

/** The rows that belong into the page around those in view. */
export const rowsAround = ({first, end}: Rows): Rows => ({
  first: Math.max(Math.floor(first / TOGETHER) * TOGETHER - NEAR - TOGETHER, 0),
  end: Math.ceil(end / TOGETHER) * TOGETHER + NEAR + TOGETHER,
})

/** Where the parts begin that are in the page. */
export const partsInPage = (length: number, {first, end, focused = -1}: RowsInPage) =>
  Array.from({length: Math.ceil(length / TOGETHER)}, (_, part) => part * TOGETHER).filter(
    start => (start >= first && start < end) || (start <= focused && focused < start + TOGETHER),
  )

/** The row to draw next. */
export function nextRow(drawn: readonly boolean[], {first, end}: Rows, isForward = true): number | undefined {
  const [above, below] = isForward ? [BEHIND, AHEAD] : [AHEAD, BEHIND]
  const missing = (from: number, to: number) => {
    const row = drawn.indexOf(false, from)
    return row >= 0 && row < to ? row : undefined
  }
  const missingAbove = () => {
    const row = drawn.lastIndexOf(false, Math.max(first - 1, 0))
    return row >= Math.max(first - above, 0) ? row : undefined
  }
  const beyond = isForward ? (missing(end, end + below) ?? missingAbove()) : (missingAbove() ?? missing(end, end + below))
  return missing(first, end) ?? beyond
}
