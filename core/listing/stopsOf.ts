import {stationLines as sgLines} from '@/core/market-data/stations/sg'
import {stationLines as thLines} from '@/core/market-data/stations/th'
import type {Market} from '@/core/market-data/types'
import type {Stop} from './stations'

const networks = {sg: sgLines, th: thLines, my: []}

/** The lines at a market's stations, by the id that listings know a station by. */
export const stopsOf =
  (market: Market) =>
  (stationId: string): Stop => {
    const lines = networks[market].flatMap(({color, stations}) =>
      stations.filter(({poiId}) => poiId === stationId).map(({code}) => ({name: code, color})),
    )
    return {code: lines.map(({name}) => name).join('/'), lines}
  }
