import type {futureStations} from '@/core/market-data/futureStations'
import type {Market, StationLine} from '@/core/market-data/types'

export interface Point {
  x: number
  y: number
}

export interface Stop {
  id: string
  codes: string[]
  names: string[]
  /** East and south, as the crow flies. */
  place: Point
}

/** Neighbours, with the lines that run between them. */
export interface Track {
  ends: [string, string]
  lines: string[]
}

/** In place of a line. */
export const ON_FOOT = ''
/** Follows the code of a line where it is still being built. */
export const TO_COME = '*'
const KM_PER_DEGREE = 111
const WALK_KM = 0.385

/** Where trains don't run in the order of the table: "SE5>SW1" is no ride, "NE16-SE1" is one of the line of its second station. */
const exceptions: Record<Market, string> = {
  sg: [
    'SE5>SW1 NE16-SE1 NE16-SE5 NE16-SW1 NE16-SW8 PE7>PW1 NE17-PE1 NE17-PE7 NE17-PW1 NE17-PW7',
    'CR13>CP2 CR5-CP2 JS3-JE1 JS7-JW1 BP6-BP13 CC4-CC34',
  ].join(' '),
  my: '',
  th: 'BL32>BL33 BL01-BL32 BL01-BL33',
}

export function graphOf(market: Market, table: readonly StationLine[], toCome: (typeof futureStations)[Market]) {
  const stops = new Map<string, Stop>()
  const byCode = new Map<string, {id: string; code: string; line: string}>()
  const tracks = new Map<string, Track>()

  function join(one: string, other: string, line: string) {
    const ends = [one, other].sort() as [string, string]
    const track = tracks.get(ends.join()) ?? {ends, lines: []}
    track.lines = [...new Set([...track.lines, line])]
    tracks.set(ends.join(), track)
  }

  const isToCome = (code: string) => toCome.futureStations.some(codes => codes.split('/').includes(code))
  const special = exceptions[market].split(' ')
  const rideOf = (line: string, ...codes: string[]) => (toCome.futureLines.includes(line) || codes.some(isToCome) ? line + TO_COME : line)

  for (const {code: line, stations} of table) {
    stations.forEach(({poiId: id, code, name, lat, lon}, index) => {
      byCode.set(code, {id, code, line})
      const place = {x: lon * Math.cos((lat * Math.PI) / 180), y: -lat}
      const stop = stops.get(id) ?? {id, codes: [], names: [name.en, name.th ?? name.en], place}
      stop.codes.push(code)
      stops.set(id, stop)
      const before = stations[index - 1]
      if (before && !special.includes(`${before.code}>${code}`)) join(before.poiId, id, rideOf(line, before.code, code))
    })
  }
  for (const pair of special.filter(text => text.includes('-'))) {
    const [one, other] = pair.split('-').map(code => byCode.get(code)!)
    join(one.id, other.id, rideOf(other.line, one.code, other.code))
  }

  // Stations next to each other are one place to change, whatever they are called.
  const list = [...stops.values()]
  list.forEach((one, index) => {
    for (const other of list.slice(index + 1)) {
      const degrees = Math.hypot(one.place.x - other.place.x, one.place.y - other.place.y)
      if (degrees * KM_PER_DEGREE < WALK_KM && !tracks.has([one.id, other.id].sort().join())) join(one.id, other.id, ON_FOOT)
    }
  })
  return {stops, tracks: [...tracks.values()]}
}
