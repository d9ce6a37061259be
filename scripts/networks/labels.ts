import type {Point, Stop} from './graph.ts'
import {type Layout, numbers} from './layout.ts'

/** The text sizes that the page writes names in. */
export const TEXT = {size: 11, line: 13, width: 78}
const GAP = 8
const DOT = 7

const words = {en: new Intl.Segmenter('en', {granularity: 'word'}), th: new Intl.Segmenter('th', {granularity: 'word'})}
const isMark = /\p{M}/u
const widthOf = (text: string) => [...text].filter(char => !isMark.test(char)).length * TEXT.size * 0.64

/** How much room a name takes once it is broken into lines. */
function boxOf(name: string) {
  const isThai = /[\u0e00-\u0e7f]/.test(name)
  const parts = isThai ? [...words.th.segment(name)].map(({segment}) => segment) : name.split(/(?<=[ -])/)
  const lines = ['']
  for (const part of parts) {
    if (lines.at(-1) && widthOf(lines.at(-1)! + part.trimEnd()) > TEXT.width) lines.push(part)
    else lines[lines.length - 1] += part
  }
  return {width: Math.max(...lines.map(line => widthOf(line.trim()))), height: lines.length * TEXT.line}
}

/** Where a name stands beside its station: east and south of it, or centred. */
export const SIDES = [
  {x: 1, y: 0},
  {x: -1, y: 0},
  {x: 0, y: -1},
  {x: 0, y: 1},
  {x: 1, y: -1},
  {x: 1, y: 1},
  {x: -1, y: -1},
  {x: -1, y: 1},
] as const

interface Box {
  left: number
  top: number
  right: number
  bottom: number
}

function boxAt({x, y}: Point, {width, height}: {width: number; height: number}, side: (typeof SIDES)[number]): Box {
  const gap = side.x && side.y ? GAP * 0.6 : GAP
  const left = side.x ? x + (side.x > 0 ? gap : -gap - width) : x - width / 2
  const top = side.y ? y + (side.y > 0 ? gap : -gap - height) : y - height / 2
  return {left, top, right: left + width, bottom: top + height}
}

const overlap = (a: Box, b: Box) =>
  Math.max(0, Math.min(a.right, b.right) - Math.max(a.left, b.left)) * Math.max(0, Math.min(a.bottom, b.bottom) - Math.max(a.top, b.top))

/** How much of a straight line runs through a box. */
function lengthIn(box: Box, a: Point, b: Point) {
  const steps = Math.ceil(Math.hypot(b.x - a.x, b.y - a.y) / 3)
  let inside = 0
  for (let step = 0; step <= steps; step++) {
    const [x, y] = [a.x + ((b.x - a.x) * step) / steps, a.y + ((b.y - a.y) * step) / steps]
    if (x > box.left - 2 && x < box.right + 2 && y > box.top && y < box.bottom) inside += 3
  }
  return inside
}

/** Chooses a side for every name, so that none covers a line, a station or another name. */
export function placeNames(stops: Map<string, Stop>, {places, stretches}: Layout, unit: number) {
  const random = numbers(7)
  const ids = [...places.keys()]
  const points = ids.map(id => ({x: places.get(id)!.x * unit, y: places.get(id)!.y * unit}))
  const lines = stretches.flatMap(({path}) =>
    path.slice(1).map((to, index) => [path[index], to].map(({x, y}) => ({x: x * unit, y: y * unit})) as [Point, Point]),
  )
  const boxes = ids.map((id, index) => {
    const sizes = stops.get(id)!.names.map(boxOf)
    const size = {width: Math.max(...sizes.map(({width}) => width)), height: Math.max(...sizes.map(({height}) => height))}
    return SIDES.map(side => boxAt(points[index], size, side))
  })
  const dotOf = ({x, y}: Point): Box => ({left: x - DOT, top: y - DOT, right: x + DOT, bottom: y + DOT})
  const fixed = boxes.map((options, index) =>
    options.map((box, side) => {
      const onLines = lines.reduce((sum, [a, b]) => sum + lengthIn(box, a, b), 0)
      const onDots = points.reduce((sum, point, other) => (other === index ? sum : sum + overlap(box, dotOf(point))), 0)
      return onLines * 2 + onDots * 4 + [0, 1, 2, 2, 4, 4, 5, 5][side]
    }),
  )
  const neighbours = ids.map(id =>
    stretches.flatMap(({stops: walk}) => {
      const at = walk.indexOf(id)
      return at < 0 ? [] : [walk[at - 1], walk[at + 1]].filter(Boolean).map(other => ids.indexOf(other))
    }),
  )
  const near = ids.map((_, index) =>
    ids.flatMap((_id, other) =>
      other !== index && Math.abs(points[other].x - points[index].x) < 260 && Math.abs(points[other].y - points[index].y) < 120
        ? [other]
        : [],
    ),
  )
  const chosen = fixed.map(costs => costs.indexOf(Math.min(...costs)))
  const costOf = (index: number, side: number) =>
    fixed[index][side] +
    near[index].reduce((sum, other) => sum + overlap(boxes[index][side], boxes[other][chosen[other]]) * 3, 0) +
    neighbours[index].reduce((sum, other) => sum + (chosen[other] === side ? 0 : 3), 0)
  const rounds = 600_000
  for (let round = 0; round < rounds; round++) {
    const index = Math.floor(random() * ids.length)
    const side = Math.floor(random() * SIDES.length)
    const heat = 40 * (1 - round / rounds) ** 2 + 0.01
    if (Math.exp((costOf(index, chosen[index]) - costOf(index, side)) / heat) > random()) chosen[index] = side
  }
  const clashes = ids.filter((_, index) =>
    near[index].some(other => overlap(boxes[index][chosen[index]], boxes[other][chosen[other]]) > 12),
  )
  const struck = ids.filter((_, index) => fixed[index][chosen[index]] > 40)
  return {
    sides: new Map(ids.map((id, index) => [id, chosen[index]])),
    boxes: boxes.map((options, index) => options[chosen[index]]),
    clashes,
    struck,
  }
}
