import type {Viewability} from './Rows.types'

/** Rows from `first` up to, not including, `end`. */
export interface Rows {
  first: number
  end: number
}

/** A stretch of the list, in its own measure. */
export interface Stretch {
  top: number
  bottom: number
}

// Rows made ready on either side of those in view: more of them the way the list moves.
const AHEAD = 30
const BEHIND = 6
/** Further away, rows leave the page. */
const KEPT = 80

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

/** The row to draw next, or when all are ready, one to let go. */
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
  const far = drawn.findIndex((isDrawn, row) => isDrawn && (row < first - KEPT || row >= end + KEPT))
  return missing(first, end) ?? beyond ?? (far < 0 ? undefined : far)
}
