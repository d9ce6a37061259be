import type {BuildProfile} from '@/core/config/BuildProfile'
import {futureStations} from '@/core/market-data/futureStations'
import type {NearbyStation} from '@/core/storage/app/tables/ListingEntity'
import {WALKING_DISTANCE_KM} from '../../data/mapMrtLines'
import {listingText} from '../../texts/listingText'

export const FUTURE_MRT_STATIONS = {...futureStations, kvt: futureStations.my} satisfies Record<BuildProfile, unknown>

const distanceTo = ({walkingDistanceKm = Infinity}: NearbyStation) => walkingDistanceKm

/** The nearest station within a walk. One that is still being built counts only where there is no other. */
export function nearestStation(
  stations: readonly NearbyStation[] | null | undefined,
  buildProfile: BuildProfile,
): NearbyStation | undefined {
  const future: readonly string[] = FUTURE_MRT_STATIONS[buildProfile].futureStations
  const near = (stations ?? []).filter(station => distanceTo(station) <= WALKING_DISTANCE_KM)
  const open = near.filter(({stationId}) => !future.includes(stationId))
  return [...(open.length ? open : near)].sort((a, b) => distanceTo(a) - distanceTo(b))[0]
}

/** "8 mins (650 m) walk to Bedok" */
export function stationText({name, walkingDistanceKm = 0, walkingDurationMins = 0}: NearbyStation): string {
  const isFar = walkingDistanceKm >= 1
  return listingText(isFar ? 'text_mrt_info_km' : 'text_mrt_info_m', {
    count: Math.round(walkingDurationMins) || 1,
    walkingDistance: isFar ? walkingDistanceKm : Math.round(walkingDistanceKm * 1000) || 1,
    mrt: name.split(' Station')[0],
  })
}
