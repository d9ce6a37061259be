import {project} from '../camera'
import type {PinProps} from './Pin'

const HEIGHT = 34
const COUNT_WIDTH = 40

/** The room that a pin takes, in points. */
const widthOf = ({text, isCount, icon}: Label) => (isCount ? COUNT_WIDTH : text.length * 7.5 + (icon ? 46 : 28))

type Label = Pick<PinProps, 'latitude' | 'longitude' | 'text' | 'isCount' | 'icon'>

/** Which pins can be read at a zoom without one covering another. The first ones have the first say. */
export function fitLabels(pins: readonly Label[], zoom: number): boolean[] {
  const points = 256 * 2 ** zoom
  const placed: {x: number; y: number; width: number}[] = []
  return pins.map(pin => {
    const {x, y} = project(pin)
    const box = {x: x * points, y: y * points, width: widthOf(pin)}
    const isFree = placed.every(other => Math.abs(other.x - box.x) >= (other.width + box.width) / 2 || Math.abs(other.y - box.y) >= HEIGHT)
    if (isFree) placed.push(box)
    return isFree
  })
}
