import type {PlacesNearbyAnswer} from '@/core/api/maps/placeAnswers'
import {measuredFrom} from '@/core/places/measuredFrom'
import type {Poi} from '@/core/places/Poi'
import type {Coordinate} from '@/platform/map'

export interface RouteTableRow {
  foot?: {distanceInMeters: number; durationInSeconds?: number}
  car?: {distanceInMeters: number; durationInSeconds?: number}
}

/** Places of a type with the walk to each: as the routes tell it, which have the same order, or else as the crow flies. */
export function toNearbyPlaces({results}: PlacesNearbyAnswer, category: string, from: Coordinate, routes: RouteTableRow[] = []): Poi[] {
  const estimated = measuredFrom(from)
  return results.map(({place_id: placeId, name, types: poiTypes, geometry: {location}}, index) => {
    const {foot} = routes[index] ?? {}
    const place = {id: `${category}-${placeId}`, placeId, name, category, poiTypes, latitude: location.lat, longitude: location.lng}
    if (!foot) return estimated(place)
    return {...place, walkingDistance: foot.distanceInMeters, walkingTime: Math.max(1, (foot.durationInSeconds ?? 0) / 60)}
  })
}
