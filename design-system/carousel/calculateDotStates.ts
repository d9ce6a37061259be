import {DotSize, DotType, MAX_VISIBLE_DOTS} from './constants'

export interface DotState {
  key: number
  pageIndex: number
  type: DotType
  size: DotSize
}

const typeOf = (page: number, count: number, current: number) => {
  const mark = page === current ? DotType.Active : DotType.Inactive
  if (count <= MAX_VISIBLE_DOTS) return mark
  if (current <= 2) return page < MAX_VISIBLE_DOTS - 1 ? mark : DotType.Small
  if (current >= count - 3) return page > count - MAX_VISIBLE_DOTS ? mark : DotType.Small
  return Math.abs(page - current) <= 2 ? mark : DotType.Small
}

/** One dot a page; small ones stand at the edges of the visible row and tell that it goes on. */
export const calculateDotStates = (count: number, current: number): DotState[] =>
  Array.from({length: count}, (_, page) => {
    const type = typeOf(page, count, current)
    return {key: page, pageIndex: page, type, size: type === DotType.Small ? DotSize.Small : DotSize.Regular}
  })

/** The first dot in sight; the current one stays in the middle where it can. */
export const firstVisibleDot = (count: number, current: number) =>
  Math.max(0, Math.min(current - (MAX_VISIBLE_DOTS - 1) / 2, count - MAX_VISIBLE_DOTS))
