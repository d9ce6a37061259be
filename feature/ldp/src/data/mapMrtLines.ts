import {BuildProfile} from '@/core/config/BuildProfile'
import {stationLines as sgLines} from '@/core/market-data/stations/sg'
import {stationLines as thLines} from '@/core/market-data/stations/th'
import type {StationLine} from '@/core/market-data/types'
import type {NearbyStation} from '@/core/storage/app/tables/ListingEntity'
import type {AnswerStation} from './ListingAnswer'

export const WALKING_DISTANCE_KM = 2

const networks: Partial<Record<BuildProfile, StationLine[]>> = {[BuildProfile.Singapore]: sgLines, [BuildProfile.Thailand]: thLines}

export const stationsOf = (list?: AnswerStation[]): NearbyStation[] | undefined =>
  list?.map(station => ({...station, distanceKm: parseInt(String(station.distanceKm), 10)}))

/** The known stations within a walk, with the code and colour of each line that stops there. A station with several entries comes once. */
export function mapMrtLines(list: AnswerStation[] | undefined, buildProfile: BuildProfile): NearbyStation[] | undefined {
  const shown = new Set<string>()
  return stationsOf(list)?.flatMap(station => {
    const {id, walkingDistanceKm = Infinity} = station
    const lines = walkingDistanceKm <= WALKING_DISTANCE_KM ? linesAt(id, buildProfile) : []
    if (lines.length === 0 || shown.has(id)) return []
    shown.add(id)
    return {...station, associatedMrtLines: lines.map(({name}) => name).join('/'), lines}
  })
}

function linesAt(poiId: string, buildProfile: BuildProfile) {
  return (networks[buildProfile] ?? []).flatMap(({color, stations}) =>
    stations.filter(station => station.poiId === poiId).map(({code}) => ({name: code, color})),
  )
}
