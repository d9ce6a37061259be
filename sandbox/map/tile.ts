import type {LocalName, Market, Point} from '../../core/market-data/types.ts'
import {placesOf} from '../data/places.ts'
import {inLocale, type Locale} from '../data/texts.ts'
import {groundOf, type Label, land, type Land, type Road} from './ground.ts'

const SIZE = 256
/** What stands this far outside still reaches into a tile. */
const MARGIN = 120

const day = {
  sea: '#CFE2EA',
  land: '#F5F3EE',
  shore: '#BCD3DD',
  park: '#D3E6CB',
  highway: '#FBE3AF',
  highwayEdge: '#E7C77D',
  road: '#FFFFFF',
  edge: '#DEDAD2',
  text: '#4B5560',
  faint: '#7C8792',
  station: '#2F5D8A',
  parkName: '#5B8A57',
  halo: '#FFFFFF',
}

const night: typeof day = {
  sea: '#17263C',
  land: '#242F3E',
  shore: '#1D2B40',
  park: '#263C3F',
  highway: '#746855',
  highwayEdge: '#1F2835',
  road: '#38414E',
  edge: '#212A37',
  text: '#D59563',
  faint: '#9CA5B3',
  station: '#8FB8E0',
  parkName: '#7FB08B',
  halo: '#242F3E',
}

const palettes = {light: day, dark: night}
export type Theme = keyof typeof palettes

/** Each stands as its name in braces until the drawing is done. */
const colors = Object.fromEntries(Object.keys(day).map(name => [name, `{${name}}`])) as typeof day

export interface Place {
  z: number
  x: number
  y: number
}

type Pixel = [x: number, y: number]
type Projection = (point: Point) => Pixel

/** From the round world to the pixels of one tile. */
function projectionOf({z, x, y}: Place): Projection {
  const world = SIZE * 2 ** z
  return ({lat, lon}) => {
    const sine = Math.sin((lat * Math.PI) / 180)
    return [((lon + 180) / 360) * world - x * SIZE, (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)) * world - y * SIZE]
  }
}

const short = (value: number) => String(Math.round(value * 10) / 10)
const lineOf = (pixels: Pixel[]) => pixels.map(([x, y], index) => `${index ? 'L' : 'M'}${short(x)} ${short(y)}`).join('')

/** Keeps what lies inside of a square a little larger than the tile: the rest of a coast may be millions of pixels away. */
function clipped(ring: Pixel[]): Pixel[] {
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

const isNear = (pixels: Pixel[], margin = MARGIN) => {
  const inReach = (axis: 0 | 1) => pixels.some(point => point[axis] > -margin) && pixels.some(point => point[axis] < SIZE + margin)
  return inReach(0) && inReach(1)
}

function drawLand(project: Projection, lands: Land[]) {
  const rings = lands
    .filter(({box: [west, south, east, north]}) => isNear([project({lat: north, lon: west}), project({lat: south, lon: east})]))
    .flatMap(({rings: all}) => all.map(ring => clipped(ring.map(([lon, lat]) => project({lat, lon})))))
    .filter(ring => ring.length > 2)
  return `<path d="${rings.map(ring => `${lineOf(ring)}Z`).join('')}" fill="${colors.land}" fill-rule="evenodd" stroke="${colors.shore}" stroke-width="1"/>`
}

/** Singapore is measured more closely than what lies around it. */
function drawSingapore(project: Projection, z: number) {
  const [left, top] = project({lat: 1.519, lon: 103.551})
  const [right, bottom] = project({lat: 1.131, lon: 104.149})
  if (
    z < 9 ||
    !isNear(
      [
        [left, top],
        [right, bottom],
      ],
      0,
    )
  )
    return ''
  const box = `x="${short(left)}" y="${short(top)}" width="${short(right - left)}" height="${short(bottom - top)}"`
  return `<clipPath id="sg"><rect ${box}/></clipPath><g clip-path="url(#sg)"><rect ${box} fill="${colors.sea}"/>${drawLand(project, land.sg)}</g>`
}

const widths = {
  highway: (z: number) => (z < 7 ? 0 : Math.min(11, 1 + (z - 7) * 0.9)),
  road: (z: number) => (z < 12 ? 0 : Math.min(10, 1.2 + (z - 12) * 1.5)),
  street: (z: number) => (z < 14 ? 0 : Math.min(9, 1 + (z - 14) * 2)),
}
const kinds = ['street', 'road', 'highway'] as const

function curve(pixels: Pixel[]) {
  if (pixels.length < 4) return lineOf(pixels)
  const middles = pixels
    .slice(1, -2)
    .map(([x, y], index) => `Q${short(x)} ${short(y)} ${short((x + pixels[index + 2][0]) / 2)} ${short((y + pixels[index + 2][1]) / 2)}`)
  const [control, end] = pixels.slice(-2)
  return `${lineOf(pixels.slice(0, 1))}${middles.join('')}Q${control.map(short).join(' ')} ${end.map(short).join(' ')}`
}

function drawRoads(project: Projection, z: number, roads: Road[]) {
  const seen = roads
    .filter(({kind}) => widths[kind](z) > 0)
    .map(road => ({...road, pixels: road.points.map(project)}))
    .filter(({pixels}) => isNear(pixels))
  const pathOf = (kind: Road['kind']) =>
    seen
      .filter(road => road.kind === kind)
      .map(({pixels}) => curve(pixels))
      .join('')
  const stroke = (kind: Road['kind'], color: string, extra: number) =>
    `<path d="${pathOf(kind)}" fill="none" stroke="${color}" stroke-width="${short(widths[kind](z) + extra)}" stroke-linecap="round" stroke-linejoin="round"/>`
  return [
    ...kinds.map(kind => stroke(kind, kind === 'highway' ? colors.highwayEdge : colors.edge, 1.4)),
    ...kinds.map(kind => stroke(kind, kind === 'highway' ? colors.highway : colors.road, 0)),
  ].join('')
}

function drawParks(project: Projection, market: Market, z: number) {
  if (z < 12) return ''
  return groundOf(market)
    .parks.map(park => {
      const corners = [0, 1, 2, 3, 4, 5, 6].map((corner): Pixel => {
        const angle = park.turn + (corner * Math.PI * 2) / 7
        const reach = park.radius * (0.75 + 0.25 * Math.sin(corner * 2.3 + park.turn))
        return project({lat: park.lat + Math.sin(angle) * reach, lon: park.lon + Math.cos(angle) * reach})
      })
      if (!isNear(corners)) return ''
      const middle = (a: Pixel, b: Pixel) => `${short((a[0] + b[0]) / 2)} ${short((a[1] + b[1]) / 2)}`
      const sides = corners.map((corner, index) => `Q${corner.map(short).join(' ')} ${middle(corner, corners[(index + 1) % 7])}`)
      return `<path d="M${middle(corners[6], corners[0])}${sides.join('')}Z" fill="${colors.park}"/>`
    })
    .join('')
}

/** Through all of its points, without corners. */
function flowing(pixels: Pixel[]) {
  const handles = pixels.slice(1).map(([x, y], index) => {
    const from = pixels[index]
    const before = pixels[Math.max(0, index - 1)]
    const after = pixels[Math.min(pixels.length - 1, index + 2)]
    const out = from.map((value, axis) => value + ([x, y][axis] - before[axis]) / 7)
    const back = [x, y].map((value, axis) => value - (after[axis] - from[axis]) / 7)
    return `C${[...out, ...back, x, y].map(short).join(' ')}`
  })
  return lineOf(pixels.slice(0, 1)) + handles.join('')
}

function drawLines(project: Projection, market: Market, z: number) {
  if (z < 10) return ''
  const width = Math.min(5, 1 + (z - 10) * 0.6)
  return placesOf[market].lines
    .map(({stations, color}) => {
      const pixels = stations.map(project)
      // The far ends of a line may stand on its neighbours' tiles.
      if (!isNear(pixels)) return ''
      return `<path d="${flowing(pixels)}" fill="none" stroke="${color}" stroke-opacity="0.75" stroke-width="${short(width)}" stroke-linejoin="round"/>`
    })
    .join('')
}

const looks: Record<Label['kind'], {from: number; to: number; size: number; weight: number; color: string}> = {
  country: {from: 5, to: 9, size: 13, weight: 700, color: colors.text},
  region: {from: 6, to: 9, size: 12, weight: 700, color: colors.text},
  district: {from: 10, to: 13, size: 11, weight: 700, color: colors.text},
  station: {from: 13, to: 20, size: 10.5, weight: 700, color: colors.station},
  area: {from: 13, to: 20, size: 11, weight: 400, color: colors.faint},
  park: {from: 15, to: 20, size: 10, weight: 400, color: colors.parkName},
}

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
    const project = projectionOf({z, x: 0, y: 0})
    for (const label of groundOf(market).labels) {
      const {from, to, size} = looks[label.kind]
      if (z < from || z > to) continue
      // Of "Newton / Novena" the first is enough to know the way.
      const text = inLocale(label.name, locale).split(' / ')[0]
      const name = {at: project(label), text, label, halfWidth: text.length * size * 0.3 + 4}
      const row = Math.floor(name.at[1] / ROW)
      const near = [row - 1, row, row + 1].flatMap(each => taken.get(each) ?? [])
      const isCovering = ({at: [x, y], halfWidth}: Placed) =>
        Math.abs(x - name.at[0]) < halfWidth + name.halfWidth && Math.abs(y - name.at[1]) < ROW
      if (near.some(isCovering)) continue
      taken.set(row, [...(taken.get(row) ?? []), name])
      placed.push(name)
    }
    chosen.set(key, placed)
  }
  return placed
}

function drawLabels({z, x, y}: Place, market: Market, locale: Locale) {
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

const write = (text: string, [x, y]: Pixel, look: string, turn = '') =>
  `<text x="${short(x)}" y="${short(y)}" ${look}${turn} text-anchor="middle" font-family="Inter,Noto Sans Thai,sans-serif" stroke="${colors.halo}" stroke-width="3" stroke-linejoin="round" paint-order="stroke">${escaped(text)}</text>`

function drawStreetNames(project: Projection, z: number, roads: Road[], locale: Locale) {
  if (z < 16) return ''
  const nameOf = (name: LocalName) => inLocale(name, locale)
  return roads
    .filter(({name}) => name)
    .map(({name, points}) => {
      const [from, middle, to] = points.map(project)
      if (!isNear([middle])) return ''
      const slope = (Math.atan2(to[1] - from[1], to[0] - from[0]) * 180) / Math.PI
      const upright = Math.abs(slope) > 90 ? slope + 180 : slope
      const turn = ` transform="rotate(${short(upright)} ${middle.map(short).join(' ')})"`
      return write(nameOf(name!), [middle[0], middle[1] + 3.5], `font-size="10" fill="${colors.faint}"`, turn)
    })
    .join('')
}

const reaches: Record<Market, [north: number, south: number, west: number, east: number]> = {
  sg: [1.5, 1.1, 103.5, 104.2],
  my: [7.5, 0.8, 99, 120],
  th: [21, 5.5, 97, 106],
}

/** Whose ground a tile shows; at a border several. */
const marketsAt = (project: Projection) =>
  (Object.keys(reaches) as Market[]).filter(market => {
    const [north, south, west, east] = reaches[market]
    return isNear([project({lat: north, lon: west}), project({lat: south, lon: east})])
  })

const middleOf = ({z, x, y}: Place): Point => ({
  lat: (Math.atan(Math.sinh(Math.PI * (1 - (2 * (y + 0.5)) / 2 ** z))) * 180) / Math.PI,
  lon: ((x + 0.5) / 2 ** z) * 360 - 180,
})

/** A tile of the map as a drawing, for screens with two pixels for one. */
export function drawTile(place: Place, locale: Locale, theme: Theme = 'light'): string {
  const project = projectionOf(place)
  const {z} = place
  const middle = middleOf(place)
  const roadsOf = (market: Market) => {
    const {roads, streetsNear} = groundOf(market)
    return z < 14 ? roads : [...streetsNear(middle, 360 / 2 ** z), ...roads]
  }
  const markets = marketsAt(project)
  const shapes = markets.map(shown => drawRoads(project, z, roadsOf(shown)) + drawLines(project, shown, z))
  const names = markets.map(shown => drawLabels(place, shown, locale) + drawStreetNames(project, z, roadsOf(shown), locale))
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}" viewBox="0 0 ${SIZE} ${SIZE}">`,
    `<rect width="${SIZE}" height="${SIZE}" fill="${colors.sea}"/>`,
    drawLand(project, land.region),
    drawSingapore(project, z),
    ...markets.map(market => drawParks(project, market, z)),
    ...shapes,
    ...names,
    '</svg>',
  ]
    .join('')
    .replaceAll(/\{(\w+)\}/g, (_, name: keyof typeof day) => palettes[theme][name])
}
