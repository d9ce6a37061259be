/** No pill is wider. */
export const WIDEST = 140
const [CHARACTER, INSET, REST] = [8, 32, 40]

/** How many of the titles have room side by side, with some left to say how many more there are. */
export function fittingPills(titles: readonly string[], width: number): number {
  let taken = 0
  const first = titles.findIndex((title, index) => {
    taken += Math.min(title.length * CHARACTER + INSET, WIDEST)
    return taken + (index < titles.length - 1 ? REST : 0) >= width
  })
  return first < 0 ? titles.length : first
}
