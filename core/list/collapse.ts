/** Height of the filter bar, which lies over the top of the list; the list leaves as much room for it. */
export const LIST_HEADER_HEIGHT = 62

export const barPlace = {position: 'absolute', left: 0, right: 0, height: LIST_HEADER_HEIGHT, zIndex: 1} as const

export interface Collapse {
  offset: number
  /** Where the list last lay still. */
  restedAt: number
  /** How far the bar may be pushed up at present. */
  headerOffset: number
  /** Where the bar stands: from 0, in sight, to minus its height. */
  translateY: number
}

export const atTop: Collapse = {offset: 0, restedAt: 0, headerOffset: LIST_HEADER_HEIGHT, translateY: 0}

function placed(bar: Collapse): Collapse {
  'worklet'
  const scrolled = Math.min(Math.max(bar.offset / LIST_HEADER_HEIGHT, 0), 1)
  return {...bar, translateY: 0 - scrolled * bar.headerOffset}
}

/** The filter bar leaves with the list and comes back as soon as the list is pulled down again, or so near the top with its own place. */
export function collapse(last: Collapse, offset: number, waitsWithin = 0): Collapse {
  'worklet'
  const step = offset - last.offset
  let {headerOffset} = last
  if (step >= 0) headerOffset = Math.min(headerOffset + step, LIST_HEADER_HEIGHT)
  else if (offset > waitsWithin || headerOffset < LIST_HEADER_HEIGHT) headerOffset = Math.max(headerOffset + step, 0)
  return placed({...last, offset, headerOffset})
}

/** Once the list lies still, a bar that is cut off goes on in the direction that the reader gave it. */
export function settle(last: Collapse): Collapse {
  'worklet'
  const {offset, restedAt, headerOffset, translateY} = last
  const isCutOff = translateY < 0 && translateY > -LIST_HEADER_HEIGHT
  return placed({...last, restedAt: offset, headerOffset: isCutOff ? (offset < restedAt ? 0 : LIST_HEADER_HEIGHT) : headerOffset})
}

/** Milliseconds without scrolling after which the list lies still, and those that the bar then takes. */
export const REST = {after: 120, slide: 200}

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
