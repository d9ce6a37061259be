import type {Coordinate} from '@/platform/map'
import {project} from '../camera'

export interface Labelled {
  coordinate: Coordinate
  /** The room that the label takes, in points. */
  width: number
  height: number
}

/** Which labels can be read at a zoom without one covering another. The first ones have the first say. */
export function fitLabels(pins: readonly Labelled[], zoom: number): boolean[] {
  const points = 256 * 2 ** zoom
  const placed: {x: number; y: number; width: number; height: number}[] = []
  return pins.map(({coordinate, width, height}) => {
    const {x, y} = project(coordinate)
    const box = {x: x * points, y: y * points, width, height}
    const isFree = placed.every(
      other => Math.abs(other.x - box.x) >= (other.width + width) / 2 || Math.abs(other.y - box.y) >= (other.height + height) / 2,
    )
    if (isFree) placed.push(box)
    return isFree
  })
}
