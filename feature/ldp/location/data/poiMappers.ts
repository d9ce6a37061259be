/*
 * Turns stations, schools and nearby search results into the one shape of place that the lists
 * show. Stations and schools bring their own distance in kilometres, while search results get
 * theirs from a separate route answer, joined by position. Distances come out in metres and times
 * in minutes; stations and schools are also sorted here, search results are left in their order.
 */
import type {PlacesNearbyAnswer} from '@/core/api/maps/placeAnswers'
import type {RouteTableApi} from '@/core/api/mobile-bff/RouteTableApi'
import {type BuildProfile, marketOf} from '@/core/config/BuildProfile'
import type {Station} from '@/core/listing/ListingFacts'
import {stationsWithLines} from '@/core/listing/stations'
import {stopsOf} from '@/core/listing/stopsOf'
import {placesOfStations} from '@/core/places/placesOfStations'
import type {Poi} from '@/core/places/Poi'
import type {NearbyPoi} from '@/core/storage/in-memory/tables/ListingEntity'

export type RouteDistances = Awaited<ReturnType<RouteTableApi['getRouteDistance']>>

/**
 * The limit is inclusive and applies to schools alone.
 */
const WALK_KM = 2

/**
 * A place without a distance counts as 0 and so comes first.
 */
export const byDistance = (a: Poi, b: Poi) => (a.walkingDistance ?? 0) - (b.walkingDistance ?? 0)

/**
 * A missing distance stays undefined instead of turning into NaN; 0.5 km become 500 m.
 */
const metresOf = (kilometres?: number) => (kilometres === undefined ? undefined : Math.round(kilometres * 1000))

/** The listing's own stations, with the lines that stop there. */
export function mapMrtList({
  listingMrt,
  buildProfile,
  placeTypes,
}: {
  listingMrt?: readonly Station[] | null
  buildProfile: BuildProfile
  placeTypes: readonly string[]
}): Poi[] {
  const stations = stationsWithLines(listingMrt ?? [], stopsOf(marketOf(buildProfile)))
  return placesOfStations(stations)
    .map(place => ({
      ...place,
      poiTypes: placeTypes,
      // The only line with a light colour.
      badges: place.badges?.map(line => ({
        ...line,
        textColor: line.name.startsWith('CC') ? 'text/active/primary' : 'text/active/tertiary',
      })),
    }))
    .sort(byDistance)
}

/**
 * A school whose distance is missing or 0 is left out as well, since the filter needs a truthy
 * number.
 */
export const mapV5SchoolsToPoiEntity = (schools: readonly NearbyPoi[]): Poi[] =>
  schools
    .filter(({walkingDistanceKm}) => walkingDistanceKm && walkingDistanceKm <= WALK_KM)
    .map(({id, name, point, walkingDistanceKm, walkingDurationMins}) => ({
      id: String(id),
      placeId: String(id),
      name,
      latitude: point.lat,
      longitude: point.lon,
      walkingDistance: metresOf(walkingDistanceKm),
      walkingTime: walkingDurationMins,
      category: 'school',
      poiTypes: ['school'],
    }))
    .sort(byDistance)

/**
 * Rounding may give 0, and no place is shown as 0 m or 0 minutes away.
 */
const atLeastOne = (value: number) => Math.max(1, value)

/** Places with the walk to each, which the routes tell in the same order. */
export function mapWithRouteProfile({
  placesNearbyResponse: {results},
  placeType,
  routeDistanceResponse,
}: {
  placesNearbyResponse: PlacesNearbyAnswer
  placeType: string
  routeDistanceResponse: RouteDistances
}): Poi[] {
  // Routes are matched by index, so a short answer would leave the last places without one;
  // surplus routes are ignored.
  if (routeDistanceResponse.length < results.length) throw new Error('There are fewer routes than places')
  return results.map(({place_id: placeId, name, types, geometry: {location}}, index) => {
    // A route without a walk counts as 0 and ends as 1 m and 1 minute. Otherwise 1504 m become
    // 1500, and 29 s become 1 minute.
    const {distanceInMeters = 0, durationInSeconds = 0} = routeDistanceResponse[index].foot ?? {}
    return {
      id: `${placeType}-${placeId}`,
      placeId,
      name,
      latitude: location.lat,
      longitude: location.lng,
      walkingDistance: atLeastOne(Math.round(distanceInMeters / 10) * 10),
      walkingTime: atLeastOne(Math.round(durationInSeconds / 60)),
      category: placeType,
      poiTypes: types,
    }
  })
}
