interface Range {
  min: number
  median: number
  max: number
}

/**
 * Where the figures of a graph stand, as shares of its width. The middle of the range is the middle of the graph, however far away its ends
 * are; a price outside of the range has an end for itself.
 */
export function graphPlaces({min, median, max}: Range, asked: number): Range & {asked: number} {
  if (asked < min) return {asked: 0, min: 1 / 3, median: 2 / 3, max: 1}
  if (asked > max) return {asked: 1, min: 0, median: 1 / 3, max: 2 / 3}
  const [from, to, start] = asked < median ? [min, median, 0] : [median, max, 0.5]
  return {min: 0, median: 0.5, max: 1, asked: start + (to > from ? (asked - from) / (to - from) / 2 : 0)}
}
