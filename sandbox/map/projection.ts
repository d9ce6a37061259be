import type {Point} from '../../core/market-data/types.ts'

export const SIZE = 256
/** What stands this far outside still reaches into a tile. */
const MARGIN = 120

export interface Place {
  z: number
  x: number
  y: number
}

export type Pixel = [x: number, y: number]
export type Projection = (point: Point) => Pixel

/** From the round world to the pixels of one tile. */
export function projectionOf({z, x, y}: Place): Projection {
  const world = SIZE * 2 ** z
  return ({lat, lon}) => {
    const sine = Math.sin((lat * Math.PI) / 180)
    return [((lon + 180) / 360) * world - x * SIZE, (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)) * world - y * SIZE]
  }
}

export const short = (value: number) => String(Math.round(value * 10) / 10)
export const lineOf = (pixels: Pixel[]) => pixels.map(([x, y], index) => `${index ? 'L' : 'M'}${short(x)} ${short(y)}`).join('')

/** Keeps what lies inside of a square a little larger than the tile: the rest of a coast may be millions of pixels away. */
export function clipped(ring: Pixel[]): Pixel[] {
  const low = -MARGIN
  const high = SIZE + MARGIN
  const sides: [axis: 0 | 1, limit: number, sign: 1 | -1][] = [
    [0, low, 1],
    [0, high, -1],
    [1, low, 1],
    [1, high, -1],
  ]
  return sides.reduce((points, [axis, limit, sign]) => {
    const isIn = (point: Pixel) => (point[axis] - limit) * sign >= 0
    return points.flatMap((to, index): Pixel[] => {
      const from = points.at(index - 1)!
      const cut = (): Pixel => {
        const share = (limit - from[axis]) / (to[axis] - from[axis])
        return [from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share]
      }
      if (isIn(to)) return isIn(from) ? [to] : [cut(), to]
      return isIn(from) ? [cut()] : []
    })
  }, ring)
}

export const isNear = (pixels: Pixel[], margin = MARGIN) => {
  const inReach = (axis: 0 | 1) => pixels.some(point => point[axis] > -margin) && pixels.some(point => point[axis] < SIZE + margin)
  return inReach(0) && inReach(1)
}
