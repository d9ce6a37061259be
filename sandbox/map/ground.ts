/*
 * Lays out the ground of the map: land from the measured coast, and for each market its roads,
 * streets, parks and names. The coast is read and prepared once, when the module loads; a market's
 * ground is made at the first call of groundOf and then kept. Streets come later still, area by
 * area, when streetsNear first needs them. isLand sorts out what would lie in the sea, so the
 * coast has to be ready before any ground is made.
 */
import {readFileSync} from 'node:fs'
import type {LocalName, Market, Point} from '../../core/market-data/types.ts'
import {kilometresBetween, placesOf} from '../data/places.ts'
import {projectsOf} from '../data/projects.ts'
import {Random} from '../data/random.ts'

type Ring = [lon: number, lat: number][]
type Shape = Ring[]

const coast: {sg: Shape[]; region: Shape[]} = JSON.parse(readFileSync(new URL('coast.json', import.meta.url), 'utf8'))

/** The edges of what was measured; the coast doesn't bend there. */
const frames = {sg: {lons: [103.55, 104.15], lats: [1.13, 1.52]}, region: {lons: [97, 119.6], lats: [0.6, 20.8]}}

/** Cuts each corner: what was drawn with few points looks like a coast again. */
function smooth(ring: Ring, {lons, lats}: (typeof frames)['sg'], rounds = 2): Ring {
  if (rounds === 0) return ring
  const isFixed = ([lon, lat]: Ring[number]) => lons.includes(lon) || lats.includes(lat)
  const cut = ring.flatMap((from, index): Ring => {
    const to = ring[(index + 1) % ring.length]
    const at = (share: number): Ring[number] => [from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share]
    // Each side leaves two points, a quarter and three quarters along, so 100 corners become 400
    // after two rounds. A corner on the frame stays where it is.
    return [isFixed(from) ? from : at(0.25), isFixed(to) ? to : at(0.75)]
  })
  return smooth(cut, {lons, lats}, rounds - 1)
}

/** From one corner to the next. */
type Side = [lon: number, lat: number, toLon: number, toLat: number]

/** Land as a box of its reach and its rings. */
export interface Land {
  box: [west: number, south: number, east: number, north: number]
  /**
   * Smoothed, for drawing; `sides` keeps the corners as measured, so isLand doesn't follow the
   * drawn line exactly.
   */
  rings: Shape
  /** Between the corners that were measured, by the latitudes that they pass: of ten thousand, a question looks at a few. */
  sides: Map<number, Side[]>
}

const bandOf = (lat: number) => Math.floor(lat * 20)

function sidesOf(rings: Shape) {
  const sides = new Map<number, Side[]>()
  for (const ring of rings) {
    ring.forEach(([lon, lat], index) => {
      const [toLon, toLat] = ring.at(index - 1)!
      // A side goes into each band that it touches: from latitude 1.32 to 1.41 into 26, 27 and 28.
      // So the band of a point holds all the sides that could cross its latitude.
      for (let band = bandOf(Math.min(lat, toLat)); band <= bandOf(Math.max(lat, toLat)); band++) {
        if (!sides.has(band)) sides.set(band, [])
        sides.get(band)!.push([lon, lat, toLon, toLat])
      }
    })
  }
  return sides
}

const landOf = (shapes: Shape[], frame: (typeof frames)['sg']): Land[] =>
  shapes.map(rings => {
    // The first ring has to be the outer one: the box is taken from it alone, and isLand looks no
    // further than the box.
    const lons = rings[0].map(([lon]) => lon)
    const lats = rings[0].map(([, lat]) => lat)
    return {
      box: [Math.min(...lons), Math.min(...lats), Math.max(...lons), Math.max(...lats)],
      rings: rings.map(ring => smooth(ring, frame)),
      sides: sidesOf(rings),
    }
  })

export const land = {sg: landOf(coast.sg, frames.sg), region: landOf(coast.region, frames.region)}

/** Whoever walks east from there leaves the land once more than they enter it. */
const isInside = ({sides}: Land, {lat, lon}: Point) =>
  (sides.get(bandOf(lat)) ?? []).filter(([x, y, a, b]) => y > lat !== b > lat && lon < ((a - x) * (lat - y)) / (b - y) + x).length % 2 === 1

/**
 * The box is compared first, as that is cheap. A ring within a ring counts as water, since the
 * walk out of it crosses one side more.
 */
export const isLand = (point: Point, market: Market) =>
  land[market === 'sg' ? 'sg' : 'region'].some(
    shape =>
      point.lon >= shape.box[0] &&
      point.lat >= shape.box[1] &&
      point.lon <= shape.box[2] &&
      point.lat <= shape.box[3] &&
      isInside(shape, point),
  )

export interface Road {
  kind: 'highway' | 'road' | 'street'
  /**
   * Streets have exactly three, the middle one beside a home if there is one; amenitiesOf and
   * drawStreetNames count on that. Roads and highways have the six from `way`.
   */
  points: Point[]
  name?: LocalName
}

export interface Park extends Point {
  id: string
  name: LocalName
  /**
   * In degrees, while `turn` is in radians.
   */
  radius: number
  turn: number
}

export interface Label extends Point {
  name: LocalName
  kind: 'country' | 'region' | 'district' | 'area' | 'station' | 'park'
}

export interface Ground {
  roads: Road[]
  /** The streets of the neighbourhoods within so many degrees. */
  streetsNear: (point: Point, degrees: number) => Road[]
  parks: Park[]
  /**
   * The order matters: labelsAt gives room to the earlier ones first, so a country wins over a
   * district, and parks come last.
   */
  labels: Label[]
}

const between = (a: Point, b: Point, share: number): Point => ({lat: a.lat + (b.lat - a.lat) * share, lon: a.lon + (b.lon - a.lon) * share})

/** A road swings a little on its way. */
function way(from: Point, to: Point): Point[] {
  const random = new Random(`${from.lat} ${from.lon} ${to.lat} ${to.lon}`)
  const swing = random.between(-0.18, 0.18)
  return [0, 0.2, 0.4, 0.6, 0.8, 1].map(share => {
    const {lat, lon} = between(from, to, share)
    // Nought at both ends, so that the road still starts and stops at its places. With a swing of
    // 0.18 it stands out by about 0.17 of its length at share 0.4.
    const out = Math.sin(share * Math.PI) * swing
    return {lat: lat + (to.lon - from.lon) * out, lon: lon - (to.lat - from.lat) * out}
  })
}

/** Two places are joined where no third one lies closer to both. */
function joined(places: Point[], market: Market, kind: Road['kind'], farthestKm: number): Road[] {
  const order = new Map(places.map((place, index) => [place, index]))
  return places.flatMap(from => {
    const around = places
      .filter(({lat, lon}) => Math.abs(lat - from.lat) < farthestKm / 111 && Math.abs(lon - from.lon) < farthestKm / 111)
      .map(place => ({place, km: kilometresBetween(from, place)}))
      .filter(({km}) => km > 0.2 && km < farthestKm)
      .sort((a, b) => a.km - b.km)
      .slice(0, 14)
    return around.flatMap(({place, km}, index): Road[] => {
      const isBetween = (other: Point) => kilometresBetween(place, other) < km
      // Each pair is left to the place that comes first in the list, or its road would be drawn
      // twice. A place closer to both is also nearer to `from`, so it's enough to look at those
      // before `index`.
      if (order.get(place)! < order.get(from)! || around.slice(0, index).some(nearer => isBetween(nearer.place))) return []
      const points = way(from, place)
      // Two of the six points may lie in the water, which leaves room for bridges; with three the
      // road is dropped.
      return points.filter(point => !isLand(point, market)).length < 3 ? [{kind, points}] : []
    })
  })
}

/**
 * In degrees: rows of streets stand about 155 m apart, and REACH ends them about 940 m from the
 * middle.
 */
const BLOCK = 0.0014
const REACH = 0.0085

/** The streets of neighbours don't cross. */
const reachOf = (area: Point, areas: Point[]) =>
  Math.min(REACH, ...areas.map(other => Math.hypot(other.lat - area.lat, other.lon - area.lon) * 0.55).filter(Boolean))

/** Every neighbourhood has its grid of streets; those that homes stand in have names. */
function streetsOf(market: Market, {lat, lon, code}: Point & {code: string}, reach: number): Road[] {
  const random = new Random(`streets ${code}`)
  const turn = random.between(-0.6, 0.6)
  const at = (along: number, across: number) => ({
    lat: lat + Math.sin(turn) * along + Math.cos(turn) * across,
    lon: lon + Math.cos(turn) * along - Math.sin(turn) * across,
  })
  const homes = projectsOf[market]
    .filter(home => Math.hypot(home.lat - lat, home.lon - lon) < reach * 0.9)
    .map(home => {
      const north = home.lat - lat
      const east = home.lon - lon
      return {
        along: Math.cos(turn) * east + Math.sin(turn) * north,
        across: Math.cos(turn) * north - Math.sin(turn) * east,
        street: home.street,
      }
    })
  const roads: Road[] = []
  // The 0.2 leaves room for the shift of a row, which must not pass `reach`, or the root below
  // would be NaN. With the full reach, 0.0085 / 0.0014 - 0.2 is 5.87, so rows go from -5 to 5.
  const rows = Math.floor(reach / BLOCK - 0.2)
  for (let row = -rows; row <= rows; row++) {
    const aside = (row + random.between(-0.2, 0.2)) * BLOCK
    const half = Math.sqrt(reach ** 2 - aside ** 2) * random.between(0.75, 1)
    // The first home within half a block lends the street its name and draws the middle point to
    // its side.
    const home = homes.find(({across}) => Math.abs(across - aside) < BLOCK / 2)
    const middle = home?.along ?? 0
    roads.push({kind: 'street', points: [at(-half, aside), at(middle, aside), at(half, aside)], name: home?.street})
    if (random.chance(0.75)) roads.push({kind: 'street', points: [at(aside, -half), at(aside, 0), at(aside, half)]})
  }
  // One point in the water drops the whole street.
  return roads.filter(({points}) => points.every(point => isLand(point, market)))
}

function make(market: Market): Ground {
  const {regions, stations} = placesOf[market]
  const districts = regions.flatMap(region => region.districts)
  const areas = districts.flatMap(district => (district.areas.length ? district.areas : [district]))
  const known = new Map<string, Road[]>()
  const wide = market === 'sg' ? 12 : 160
  const parks = areas.flatMap(({lat, lon, code, name}): Park[] => {
    const random = new Random(`park ${code}`)
    const turn = random.between(0, Math.PI * 2)
    const far = random.between(0.006, 0.011)
    const park = {
      id: `${market}-park-${code}`,
      name: {en: `${name.en} Park`, th: `สวน${name.th ?? name.en}`},
      lat: lat + Math.sin(turn) * far,
      lon: lon + Math.cos(turn) * far,
      radius: random.between(0.0012, 0.0034),
      turn,
    }
    return isLand(park, market) ? [park] : []
  })
  // Needs at least one place: an empty list divides by nought and gives NaN.
  const middle = (places: Point[]): Point => ({
    lat: places.reduce((sum, place) => sum + place.lat, 0) / places.length,
    lon: places.reduce((sum, place) => sum + place.lon, 0) / places.length,
  })
  return {
    parks,
    roads: [...joined(areas, market, 'road', 8), ...joined(districts, market, 'highway', wide)],
    // Areas are sought wider by REACH, since their streets may come that far; even with 0 degrees
    // it finds areas up to 0.0085 away. `known` goes by code alone, so codes must be unique within
    // a market.
    streetsNear: ({lat, lon}, degrees) =>
      areas
        .filter(area => Math.abs(area.lat - lat) < degrees + REACH && Math.abs(area.lon - lon) < degrees + REACH)
        .flatMap(area => {
          // This area is among `areas` as well; reachOf filters out its distance of nought, which
          // would otherwise leave no reach at all.
          if (!known.has(area.code)) known.set(area.code, streetsOf(market, area, reachOf(area, areas)))
          return known.get(area.code)!
        }),
    labels: [
      // Singapore's regions are smaller than their names.
      ...(market === 'sg'
        ? [{name: {en: 'Singapore', th: 'สิงคโปร์'}, kind: 'country' as const, ...middle(districts)}]
        : regions.map(({name, districts: inside}): Label => ({name, kind: 'region', ...middle(inside)}))),
      ...districts.map(({name, lat, lon}): Label => ({name, lat, lon, kind: 'district'})),
      ...stations.map(({name, lat, lon}): Label => ({name, lat, lon, kind: 'station'})),
      ...districts.flatMap(district => district.areas).map(({name, lat, lon}): Label => ({name, lat, lon, kind: 'area'})),
      ...parks.map(({name, lat, lon}): Label => ({name, lat, lon, kind: 'park'})),
    ],
  }
}

const made: Partial<Record<Market, Ground>> = {}
/** Made when somebody opens the first map. */
export const groundOf = (market: Market): Ground => (made[market] ??= make(market))
