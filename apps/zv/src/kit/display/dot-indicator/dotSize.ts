export const DOT = 6
const SMALL_DOT = 4
/** From here on a few dots around the current one stand for all pages. */
export const WINDOW_FROM = 5

/** Diameter of a page's dot; 0 where the row has no place for it. */
export function dotSize(page: number, current: number, pages: number) {
  if (pages < WINDOW_FROM) return DOT
  const first = current - 4
  const last = Math.max(4, current + 2)
  if (page < first || page > last) return 0
  return page === last || (page === first && first >= 0) ? SMALL_DOT : DOT
}
