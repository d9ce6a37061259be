import type {Point} from '../../core/market-data/types.ts'
import {getApproximateLocation} from '../../core/places/getApproximateLocation.ts'
import type {Listing} from '../data/types.ts'
import {sortedBy} from '../search/sortedBy.ts'

/** The room that a price takes on the map, in points; from afar there are only numbers. */
const PIN = {width: 100, height: 44}
const NUMBER = {width: 52, height: 44}
const PRICES_FROM_ZOOM = 12

/** No map goes closer: homes that still cover each other are listed together. */
const CLOSEST_ZOOM = 17

export interface Cluster extends Point {
  homes: Listing[]
  corners: Corners
  /** Going closer takes the homes apart. */
  canBeExpanded: boolean
}

export interface Corners {
  northEast: Point
  southWest: Point
}

/** Where people see a home, which isn't where it stands when its address is hidden. */
function spotOf({project, maskAddress}: Listing): Point {
  if (!maskAddress) return project
  const {latitude: lat, longitude: lon} = getApproximateLocation({lat: project.lat, lng: project.lon})
  return {lat, lon}
}

/** Around some homes; none where no home has a place. */
export function cornersOf(homes: Listing[]): Corners | undefined {
  const spots = homes.filter(home => !home.withoutPoint).map(spotOf)
  if (spots.length === 0) return undefined
  const [lats, lons] = [spots.map(({lat}) => lat), spots.map(({lon}) => lon)]
  return {
    northEast: {lat: Math.max(...lats), lon: Math.max(...lons)},
    southWest: {lat: Math.min(...lats), lon: Math.min(...lons)},
  }
}

/** The point on the map of the whole world, in points of the screen. */
function projected({lat, lon}: Point, zoom: number) {
  const size = 256 * 2 ** zoom
  const north = Math.asinh(Math.tan((lat * Math.PI) / 180)) / Math.PI
  return {x: ((lon + 180) / 360) * size, y: ((1 - north) / 2) * size}
}

/**
 * Homes whose pins would cover each other stand together, at the building with the most of them. It doesn't matter which part of the map is
 * in sight, so that nothing jumps while the map is moved.
 */
export function clustersOf(homes: Listing[], zoom: number): Cluster[] {
  const level = Math.floor(zoom * 2) / 2
  const room = level < PRICES_FROM_ZOOM ? NUMBER : PIN
  const buildings = new Map<string, Point & {homes: Listing[]}>()
  for (const home of homes) {
    if (home.withoutPoint) continue
    const {lat, lon} = spotOf(home)
    const known = buildings.get(`${lat} ${lon}`)
    if (known) known.homes.push(home)
    else buildings.set(`${lat} ${lon}`, {lat, lon, homes: [home]})
  }

  const clusters: {x: number; y: number; buildings: (Point & {homes: Listing[]})[]}[] = []
  for (const building of sortedBy([...buildings.values()], ({homes: {length}}) => -length)) {
    const {x, y} = projected(building, level)
    const near = clusters.find(other => Math.abs(other.x - x) < room.width && Math.abs(other.y - y) < room.height)
    if (near) near.buildings.push(building)
    else clusters.push({x, y, buildings: [building]})
  }
  return clusters.map(({buildings: [first, ...others]}) => {
    const together = [first, ...others].flatMap(building => building.homes)
    return {
      // Apps hide an address themselves, once they know that they have to.
      ...(together.length === 1 ? together[0].project : first),
      homes: together,
      corners: cornersOf(together)!,
      canBeExpanded: others.length > 0 && level < CLOSEST_ZOOM,
    }
  })
}
