/** Height of the filter bar, which lies over the top of the list; the list leaves as much room for it. */
export const LIST_HEADER_HEIGHT = 62

export const barPlace = {position: 'absolute', left: 0, right: 0, height: LIST_HEADER_HEIGHT, zIndex: 1} as const

export interface Collapse {
  offset: number
  /** How far the bar may be pushed up at present. */
  headerOffset: number
  /** Where the bar stands: from 0, in sight, to minus its height. */
  translateY: number
}

export const atTop: Collapse = {offset: 0, headerOffset: LIST_HEADER_HEIGHT, translateY: 0}

/**
 * The filter bar leaves with the list and comes back as soon as the list is pulled down again. Near the top it waits for its own place,
 * so that it doesn't cover what it lay above.
 */
export function collapse(last: Collapse, offset: number): Collapse {
  'worklet'
  const step = offset - last.offset
  let {headerOffset} = last
  if (step >= 0) headerOffset = Math.min(headerOffset + step, LIST_HEADER_HEIGHT)
  else if (offset > 3 * LIST_HEADER_HEIGHT || headerOffset < LIST_HEADER_HEIGHT) headerOffset = Math.max(headerOffset + step, 0)
  const scrolled = Math.min(Math.max(offset / LIST_HEADER_HEIGHT, 0), 1)
  return {offset, headerOffset, translateY: 0 - scrolled * headerOffset}
}

/** What the navigation bar above follows: it casts the shadow once the bar moves, and names the place when the bar no longer does. */
export interface BarState {
  isMoved: boolean
  isHalfHidden: boolean
}

export const barAtRest: BarState = {isMoved: false, isHalfHidden: false}

export function barStateOf({translateY}: Collapse): BarState {
  'worklet'
  return {isMoved: translateY < 0, isHalfHidden: translateY <= -LIST_HEADER_HEIGHT / 2}
}
