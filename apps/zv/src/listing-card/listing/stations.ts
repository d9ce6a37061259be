import type {LocaleCode} from '@/core/config/markets'
import type {Translation} from '@zv/base/providers/TranslationProvider'
import type {MrtStationEntry} from '@zv/listings/ListingRecord'
import {FUTURE_MRT_STATIONS} from '@zv/listings/stations/mrtLines'

type Translate = Translation['t']

const WALK_KM = 2
const METRES_A_MINUTE = 80

const walkOf = ({walkingDistanceKm}: MrtStationEntry) => walkingDistanceKm ?? Infinity

/** A station's code may join those of several lines: "DT37/TE31". */
export const stationCodes = (id = '') => id.split('/').filter(Boolean)

/** The nearest station, one that is still being built only where there is no other. */
export function getOptimalMrtStation(
  stations: MrtStationEntry[] = [],
  locale: LocaleCode = 'en-SG',
  isWalk = false,
): MrtStationEntry | null {
  const near = isWalk ? stations.filter(station => walkOf(station) <= WALK_KM) : stations
  const {futureStations = []} = locale in FUTURE_MRT_STATIONS ? FUTURE_MRT_STATIONS[locale as keyof typeof FUTURE_MRT_STATIONS] : {}
  const open = near.filter(({stationId}) => !futureStations.includes(stationId ?? ''))
  return (open.length ? open : near).reduce<MrtStationEntry | null>(
    (nearest, station) => (nearest && walkOf(nearest) <= walkOf(station) ? nearest : station),
    null,
  )
}

/** In minutes. */
export const getWalkingTime = ({walkingDurationMins, walkingDistanceKm = 0}: MrtStationEntry) =>
  walkingDurationMins ?? Math.max(1, Math.round((walkingDistanceKm * 1000) / METRES_A_MINUTE))

export const getDistanceM = ({walkingDistanceKm = 0}: MrtStationEntry) => Math.round(walkingDistanceKm * 1000)

/** How far the station is on foot, such as "5 min (400 m) to Orchard". */
export function getMrtStationText(t: Translate, station: MrtStationEntry) {
  const {walkingDistanceKm = 0, name = ''} = station
  const params = {count: getWalkingTime(station), mrt: name.split(' Station')[0]}
  return walkingDistanceKm >= 1
    ? t('text_mrt_info_km', {...params, walkingDistance: walkingDistanceKm})
    : t('text_mrt_info_m', {...params, walkingDistance: getDistanceM(station)})
}
