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
  const places = placesOf(heights)
  const first = places.findIndex(place => place.bottom > top)
  const end = places.findLastIndex(place => place.top < bottom) + 1
  return first < 0 ? {first: Math.max(heights.length - 1, 0), end: heights.length} : {first, end: Math.max(end, 1)}
}

/** Rows that show whole, or fill that much of the screen. */
export function rowsSeen(heights: readonly number[], {top, bottom}: Stretch, share: number): number[] {
  return placesOf(heights).flatMap((place, row) => {
    const shown = Math.min(place.bottom, bottom) - Math.max(place.top, top)
    return shown >= Math.min(heights[row], share * (bottom - top)) ? row : []
  })
}

function placesOf(heights: readonly number[]): Stretch[] {
  let bottom = 0
  return heights.map(height => ({top: bottom, bottom: (bottom += height)}))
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
