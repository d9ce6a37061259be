import type {Camera, Coordinate} from '@/platform/map'

interface Size {
  width: number
  height: number
}

export interface Cluster extends Coordinate {
  count: number
}

/** Pixels of a map of the whole world. */
const WORLD = 256
/** Room for the pins at the edges. */
const PADDING = 40
/** A single home isn't shown closer than a neighbourhood. */
const LEAST_SPAN = 0.05
const MAX_ZOOM = 16
/** Points that are nearer to each other, in pixels, are one. */
const RADIUS = 20

/** What a still map of some points shows. The markets lie at the equator, where degrees are as high as they are wide. */
export function clusterPoints(points: readonly Coordinate[], {width, height}: Size): {camera: Camera; clusters: Cluster[]} {
  const range = (values: number[]) => {
    const [least, most] = [Math.min(...values), Math.max(...values)]
    return {middle: (least + most) / 2, span: Math.max(most - least, LEAST_SPAN)}
  }
  const latitude = range(points.map(point => point.latitude))
  const longitude = range(points.map(point => point.longitude))
  const pixelsPerDegree = Math.min((width - 2 * PADDING) / longitude.span, (height - 2 * PADDING) / latitude.span)
  const zoom = Math.min(Math.log2((pixelsPerDegree * 360) / WORLD), MAX_ZOOM)
  const reach = RADIUS / pixelsPerDegree

  const clusters: Cluster[] = []
  for (const point of points) {
    const near = clusters.find(cluster => Math.hypot(cluster.latitude - point.latitude, cluster.longitude - point.longitude) < reach)
    if (near) near.count++
    else clusters.push({...point, count: 1})
  }
  return {camera: {center: {latitude: latitude.middle, longitude: longitude.middle}, zoom, heading: 0, pitch: 0}, clusters}
}
