import {languageOf, type LocaleCode} from '@/core/config/markets'
import {stationLines as sgLines} from '@/core/market-data/stations/sg'
import {stationLines as thLines} from '@/core/market-data/stations/th'
import type {StationLine} from '@/core/market-data/types'

export interface TransitLine {
  /** The line's code, also its title. */
  id: string
  name: string
  color: string
  stations: TransitStation[]
}

export interface TransitStation {
  /** The station's code; where lines meet, the codes of all of them, as in "DT37/TE31". */
  id: string
  /** The codes, a blank and the station's name. */
  name: string
  /** One for each code, in the same order. */
  colors: string[]
  /** What listings call the station. */
  poiId: string
  location: {latitude: number; longitude: number}
}

export function transitLinesOf(lines: StationLine[], locale: LocaleCode): TransitLine[] {
  const text = ({en, th}: {en: string; th?: string}) => (languageOf(locale) === 'th' && th) || en
  const stops = new Map<string, {code: string; color: string}[]>()
  for (const {color, stations} of lines) {
    for (const {poiId, code} of stations) stops.set(poiId, [...(stops.get(poiId) ?? []), {code, color}])
  }
  return lines.map(({code, name, color, stations}) => ({
    id: code,
    name: text(name),
    color,
    stations: stations.map(station => {
      const stop = stops.get(station.poiId)!
      const id = stop.map(line => line.code).join('/')
      return {
        id,
        name: `${id} ${text(station.name)}`,
        colors: stop.map(line => line.color),
        poiId: station.poiId,
        location: {latitude: station.lat, longitude: station.lon},
      }
    }),
  }))
}

/** Malaysia has no search by station. */
export const MRT_LINES: Partial<Record<LocaleCode, TransitLine[]>> = {
  'en-SG': transitLinesOf(sgLines, 'en-SG'),
  'en-TH': transitLinesOf(thLines, 'en-TH'),
  'th-TH': transitLinesOf(thLines, 'th-TH'),
}
