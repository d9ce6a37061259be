export interface Turn {
  isDown: boolean
  /** The farthest that somebody has come in this direction. */
  farthest: number
}

export function startOf(offset: number): Turn {
  'worklet'
  return {isDown: false, farthest: offset}
}

/** Further than anything at the edge of a list that folds away moves the list by itself. */
const MEANT = 80

/** Which way somebody reads a list: down until they clearly go back, and never down at its top. */
export function turnOf(last: Turn, offset: number): Turn {
  'worklet'
  if (offset <= 0) return {isDown: false, farthest: 0}
  const {isDown} = last
  const farthest = isDown ? Math.max(last.farthest, offset) : Math.min(last.farthest, offset)
  return Math.abs(offset - farthest) < MEANT ? {isDown, farthest} : {isDown: !isDown, farthest: offset}
}
