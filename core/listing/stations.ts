import {futureStations} from '@/core/market-data/futureStations'
import type {Market} from '@/core/market-data/types'
import type {AnswerStation} from './ListingAnswer'
import type {Station, TrainLine} from './ListingFacts'

const WALK_KM = 2

export const stationsOf = (list?: AnswerStation[] | null): Station[] =>
  (list ?? []).map(station => ({...station, distanceKm: parseInt(String(station.distanceKm), 10)}))

/** What the transit data knows of a station: its code, which joins those of all lines, and these lines. */
export interface Stop {
  code: string
  lines: TrainLine[]
}

/** The known stations within a walk, with the lines that stop there. Each station once, whatever the number of its entries. */
export function stationsWithLines(stations: readonly Station[], stopOf: (stationId: string) => Stop | undefined): Station[] {
  const shown = new Set<string>()
  return stations.filter(isInWalk).flatMap(station => {
    const stop = stopOf(station.id)
    if (!stop?.code || shown.has(stop.code)) return []
    shown.add(stop.code)
    return {...station, associatedMrtLines: stop.code, lines: stop.lines}
  })
}

const kmTo = ({walkingDistanceKm = Infinity}: Station) => walkingDistanceKm

const isInWalk = (station: Station) => kmTo(station) <= WALK_KM

/** The nearest station within a walk, of several equally near ones the first. One that is being built counts only where there is no other. */
export function nearestStation(stations: readonly Station[] | null | undefined, market: Market): Station | undefined {
  const near = (stations ?? []).filter(isInWalk)
  const open = near.filter(({stationId = ''}) => !futureStations[market].futureStations.includes(stationId))
  return (open.length ? open : near).reduce<Station | undefined>(
    (nearest, station) => (nearest && kmTo(nearest) <= kmTo(station) ? nearest : station),
    undefined,
  )
}
