/*
 * Chooses and writes the names on the map as SVG text. labelsAt picks the labels that have room,
 * once for each market, zoom and language, and keeps them in pixels of the whole world; drawLabels
 * moves them to its tile, so that neighbouring tiles agree. Street names go another way: they are
 * written along the roads handed in, with no check for room. Colours stay names in braces until
 * drawTile fills them in.
 */
import type {LocalName, Market} from '../../core/market-data/types.ts'
import {inLocale, type Locale} from '../data/texts.ts'
import {groundOf, type Label, type Road} from './ground.ts'
import {colors} from './palettes.ts'
import {isNear, type Pixel, type Place, type Projection, projectionOf, short, SIZE} from './projection.ts'

const looks: Record<Label['kind'], {from: number; to: number; size: number; weight: number; color: string}> = {
  country: {from: 5, to: 9, size: 13, weight: 700, color: colors.text},
  region: {from: 6, to: 9, size: 12, weight: 700, color: colors.text},
  district: {from: 10, to: 13, size: 11, weight: 700, color: colors.text},
  station: {from: 13, to: 20, size: 10.5, weight: 700, color: colors.station},
  area: {from: 13, to: 20, size: 11, weight: 400, color: colors.faint},
  park: {from: 15, to: 20, size: 10, weight: 400, color: colors.parkName},
}

/**
 * The ampersand comes first, or those that the second step writes would be escaped again.
 */
const escaped = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;')

interface Placed {
  at: Pixel
  text: string
  label: Label
  halfWidth: number
}

/** The height that a name takes, with a station's dot below it. */
const ROW = 26

const chosen = new Map<string, Placed[]>()

/** Which names have room at a zoom, the same for all tiles: a name may reach over their edges. In pixels of the whole world. */
function labelsAt(market: Market, z: number, locale: Locale): Placed[] {
  const key = `${market} ${z} ${locale}`
  let placed = chosen.get(key)
  if (!placed) {
    placed = []
    const taken = new Map<number, Placed[]>()
    // Tile 0, 0 begins at the corner of the world, so its pixels are those of the whole world.
    const project = projectionOf({z, x: 0, y: 0})
    for (const label of groundOf(market).labels) {
      const {from, to, size} = looks[label.kind]
      if (z < from || z > to) continue
      // Of "Newton / Novena" the first is enough to know the way.
      const text = inLocale(label.name, locale).split(' / ')[0]
      // A letter is taken as 0.6 of the size wide: eight letters at size 11 need 8 * 11 * 0.3 + 4
      // = 30.4 pixels to each side.
      const name = {at: project(label), text, label, halfWidth: text.length * size * 0.3 + 4}
      const row = Math.floor(name.at[1] / ROW)
      // Names less than ROW apart in height lie in the same row or the next, so three rows are
      // enough.
      const near = [row - 1, row, row + 1].flatMap(each => taken.get(each) ?? [])
      const isCovering = ({at: [x, y], halfWidth}: Placed) =>
        Math.abs(x - name.at[0]) < halfWidth + name.halfWidth && Math.abs(y - name.at[1]) < ROW
      // Whoever comes first keeps the room, so the order of the ground's labels decides.
      if (near.some(isCovering)) continue
      taken.set(row, [...(taken.get(row) ?? []), name])
      placed.push(name)
    }
    chosen.set(key, placed)
  }
  return placed
}

const write = (text: string, [x, y]: Pixel, look: string, turn = '') =>
  `<text x="${short(x)}" y="${short(y)}" ${look}${turn} text-anchor="middle" font-family="Inter,Noto Sans Thai,sans-serif" stroke="${colors.halo}" stroke-width="3" stroke-linejoin="round" paint-order="stroke">${escaped(text)}</text>`

export function drawLabels({z, x, y}: Place, market: Market, locale: Locale) {
  const corner = [x * SIZE, y * SIZE]
  return labelsAt(market, z, locale)
    .map(({at, text, label}) => ({text, label, pixel: at.map((value, axis) => value - corner[axis]) as Pixel}))
    .filter(({pixel}) => isNear([pixel]))
    .map(({pixel: [left, top], text, label: {kind}}) => {
      const {size, weight, color} = looks[kind]
      const stop =
        kind === 'station'
          ? `<circle cx="${short(left)}" cy="${short(top)}" r="3.5" fill="${colors.halo}" stroke="${color}" stroke-width="1.6"/>`
          : ''
      return stop + write(text, [left, kind === 'station' ? top - 8 : top], `font-size="${size}" font-weight="${weight}" fill="${color}"`)
    })
    .join('')
}

export function drawStreetNames(project: Projection, z: number, roads: Road[], locale: Locale) {
  if (z < 16) return ''
  const nameOf = (name: LocalName) => inLocale(name, locale)
  return roads
    .filter(({name}) => name)
    .map(({name, points}) => {
      // Only streets have names, and they have three points; the text stands at the middle one and
      // turns around it.
      const [from, middle, to] = points.map(project)
      if (!isNear([middle])) return ''
      const slope = (Math.atan2(to[1] - from[1], to[0] - from[0]) * 180) / Math.PI
      // Keeps names from standing on their heads: 120 degrees become 300, which reads like -60.
      const upright = Math.abs(slope) > 90 ? slope + 180 : slope
      const turn = ` transform="rotate(${short(upright)} ${middle.map(short).join(' ')})"`
      // The baseline lies 3.5 pixels lower, so that the street runs through the letters and not
      // under them.
      return write(nameOf(name!), [middle[0], middle[1] + 3.5], `font-size="10" fill="${colors.faint}"`, turn)
    })
    .join('')
}
