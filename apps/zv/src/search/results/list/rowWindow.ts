/** Rows from `first` up to, not including, `end`. */
export interface Rows {
  first: number
  end: number
}

/** Fill the tallest phone: the first sight of the results waits for no more. */
export const FIRST_ROWS: Rows = {first: 0, end: 3}

// Rows made ready on either side of those in view: more of them the way people read.
const AHEAD = 30
const BEHIND = 6
/** Further away, rows leave an empty box of their height. */
const KEPT = 80

interface Place {
  top: number
  bottom: number
}

/** The rows that reach into a stretch of the list, by its height and theirs. */
export function rowsWithin(heights: readonly number[], {top, bottom}: Place): Rows {
  const places = placesOf(heights)
  const first = places.findIndex(place => place.bottom > top)
  const end = places.findLastIndex(place => place.top < bottom) + 1
  // Past either end of the list, the row there is the nearest.
  return first < 0 ? {first: Math.max(heights.length - 1, 0), end: heights.length} : {first, end: Math.max(end, 1)}
}

/** Rows that show whole, or fill that much of the screen. */
export function rowsSeen(heights: readonly number[], {top, bottom}: Place, share: number): number[] {
  return placesOf(heights).flatMap((place, row) => {
    const shown = Math.min(place.bottom, bottom) - Math.max(place.top, top)
    return shown >= Math.min(heights[row], share * (bottom - top)) ? row : []
  })
}

function placesOf(heights: readonly number[]): Place[] {
  let bottom = 0
  return heights.map(height => ({top: bottom, bottom: (bottom += height)}))
}

/**
 * One more row where it is needed first, or the very same rows when all are ready. Never more than one: each is drawn between two frames.
 */
export function nextRows(drawn: Rows, inView: Rows, count: number): Rows {
  if (!count) return drawn
  const {first} = drawn
  const end = Math.min(drawn.end, count)
  if (inView.first >= end || inView.end <= first) return {first: inView.first, end: inView.first + 1}
  if (end < inView.end) return {first, end: end + 1}
  if (first > inView.first) return {first: first - 1, end}
  if (end < Math.min(inView.end + AHEAD, count)) return within({first, end: end + 1}, inView)
  if (first > Math.max(inView.first - BEHIND, 0)) return within({first: first - 1, end}, inView)
  return drawn
}

const within = ({first, end}: Rows, inView: Rows): Rows => ({
  first: Math.max(first, inView.first - KEPT),
  end: Math.min(end, inView.end + KEPT),
})
