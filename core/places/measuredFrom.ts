import type {Coordinate} from '@/platform/map/types'
import {getWalkingDistanceAndTime} from './getWalkingDistanceAndTime'

/** Estimates the walk to a place. */
export const measuredFrom =
  ({latitude, longitude}: Coordinate) =>
  <Place extends Coordinate>(place: Place) => {
    const [walkingDistance, walkingTime] = getWalkingDistanceAndTime(place.latitude, place.longitude, latitude, longitude)
    return {...place, walkingDistance, walkingTime}
  }
