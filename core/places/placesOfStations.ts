import type {Station} from '@/core/listing/ListingFacts'
import type {Poi} from './Poi'

/** The stations that come with a listing. */
export const placesOfStations = (stations: readonly Station[]): Poi[] =>
  stations.flatMap(({id, name = '', stationId, point, walkingDistanceKm, walkingDurationMins: walkingTime, lines: badges}) => {
    if (!point) return []
    return {
      id,
      placeId: id,
      name: stationId ? name.replaceAll(stationId, '') : name,
      latitude: point.lat,
      longitude: point.lon,
      walkingDistance: walkingDistanceKm === undefined ? undefined : Math.round(walkingDistanceKm * 1000),
      walkingTime,
      category: 'subway_station',
      badges,
    }
  })
