import type {Country} from '@/core/config/markets'
import type {Bounds, Camera, Coordinate, Region} from '@/platform/map'

// Where the map looks, worked out without asking it: so its homes can be on their way before it is drawn.

export interface Size {
  width: number
  height: number
}

const TILE = 256

export const MIN_ZOOM = 4
export const MAX_CAMERA_ZOOM = 17
const CAMERA_ZOOM_STEP = 2

const cameraAt = (latitude: number, longitude: number, zoom: number): Camera => ({
  center: {latitude, longitude},
  zoom,
  heading: 0,
  pitch: 0,
})

/** What a search without a place begins with, and how close the map comes to where the user is. */
export const MAP_CONFIG: Record<Country, {initialCamera: Camera; currentLocationCameraZoom: number}> = {
  sg: {initialCamera: cameraAt(1.3294153461484386, 103.83883754108852, 11), currentLocationCameraZoom: 15},
  my: {initialCamera: cameraAt(3.156667, 101.693207, 8), currentLocationCameraZoom: 15},
  th: {initialCamera: cameraAt(13.736717, 100.523186, 6), currentLocationCameraZoom: 15},
}

/** A place on the flat map of the world, from 0 to 1. */
export function project({latitude, longitude}: Coordinate) {
  const north = Math.asinh(Math.tan((latitude * Math.PI) / 180)) / Math.PI
  return {x: (longitude + 180) / 360, y: (1 - north) / 2}
}

const unproject = (x: number, y: number): Coordinate => ({
  latitude: (Math.atan(Math.sinh(Math.PI * (1 - 2 * y))) * 180) / Math.PI,
  longitude: x * 360 - 180,
})

/** The closest camera that has all of it in sight, with room for the pins at its edges. */
export function cameraAround({northEast, southWest}: Bounds, {width, height}: Size): Camera {
  const [from, to] = [project(southWest), project(northEast)]
  const room = {x: Math.max(width - 120, 1), y: Math.max(height - 144, 1)}
  const zoom = Math.log2(Math.min(room.x / (to.x - from.x), room.y / (from.y - to.y)) / TILE)
  const {latitude, longitude} = unproject((from.x + to.x) / 2, (from.y + to.y) / 2)
  return cameraAt(latitude, longitude, Math.min(Math.max(zoom, MIN_ZOOM), MAX_CAMERA_ZOOM - 1))
}

export function boundsOf({center, zoom}: Camera, {width, height}: Size): Bounds {
  const {x, y} = project(center)
  const world = TILE * 2 ** zoom
  const [right, down] = [width / 2 / world, height / 2 / world]
  return {northEast: unproject(x + right, y - down), southWest: unproject(x - right, y + down)}
}

export const cameraOf = ({latitude, longitude, longitudeDelta}: Region, {width}: Size): Camera =>
  cameraAt(latitude, longitude, Math.log2((360 * width) / (TILE * longitudeDelta)))

/** How close a press on a cluster brings the map. The first one in Singapore passes over a step that would show little more. */
export function zoomInto(zoom: number, country: Country) {
  const isFirst = country === 'sg' && Math.abs(zoom - MAP_CONFIG.sg.initialCamera.zoom) < 0.01
  return isFirst ? zoom + CAMERA_ZOOM_STEP + 1 : Math.min(Math.round(zoom) + CAMERA_ZOOM_STEP, MAX_CAMERA_ZOOM)
}
