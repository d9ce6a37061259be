/*
 * Turns each market's regions, estates and station lines into lookups by code, and measures
 * distances between points. The lookups are built once, when the module loads, and shared through
 * placesOf. kilometresBetween gives the straight line, while walkBetween and stationsNear use the
 * walking estimate.
 */
import {regions as my} from '../../core/market-data/places/my.ts'
import {estates, regions as sg} from '../../core/market-data/places/sg.ts'
import {regions as th} from '../../core/market-data/places/th.ts'
import {stationLines as myLines} from '../../core/market-data/stations/my.ts'
import {stationLines as sgLines} from '../../core/market-data/stations/sg.ts'
import {stationLines as thLines} from '../../core/market-data/stations/th.ts'
import type {Area, District, Estate, Market, Point, Region, Station, StationLine} from '../../core/market-data/types.ts'
import {getWalkingDistanceAndTime} from '../../core/places/getWalkingDistanceAndTime.ts'

export interface StationWithCodes extends Station {
  /** One for each line that stops here. */
  codes: string[]
}

interface Places {
  regions: Region[]
  estates: Estate[]
  lines: StationLine[]
  /** Each once, whatever lines stop there. */
  stations: StationWithCodes[]
  district: (code: string) => District
  regionOfDistrict: (code: string) => Region
  area: (code: string) => Area | undefined
}

function index(regions: Region[], estates: Estate[], lines: StationLine[]): Places {
  const districts = new Map(regions.flatMap(region => region.districts.map(district => [district.code, {district, region}] as const)))
  const areas = new Map(
    regions.flatMap(region => region.districts.flatMap(district => district.areas.map(area => [area.code, area] as const))),
  )
  const stations = new Map<string, StationWithCodes>()
  for (const station of lines.flatMap(line => line.stations)) {
    // A station on several lines is listed once per line with the same poiId. The first one is
    // copied and later ones only add their code, so the copy's own code stays that of the first
    // line.
    const known = stations.get(station.poiId)
    if (known) known.codes.push(station.code)
    else stations.set(station.poiId, {...station, codes: [station.code]})
  }
  // An unknown district throws, whereas an unknown area gives undefined, which callers must
  // handle.
  const found = (code: string) => {
    const entry = districts.get(code)
    if (!entry) throw new Error(`No district has the code "${code}"`)
    return entry
  }
  return {
    regions,
    estates,
    lines,
    stations: [...stations.values()],
    district: code => found(code).district,
    regionOfDistrict: code => found(code).region,
    area: code => areas.get(code),
  }
}

export const placesOf: Record<Market, Places> = {sg: index(sg, estates, sgLines), my: index(my, [], myLines), th: index(th, [], thLines)}

export function kilometresBetween(a: Point, b: Point): number {
  const radians = Math.PI / 180
  // A degree of longitude shrinks with the cosine of the latitude, taken midway between the
  // points. This flat approximation suits short distances; one degree of latitude comes to about
  // 111 km.
  const x = (b.lon - a.lon) * radians * Math.cos(((a.lat + b.lat) / 2) * radians)
  return Math.hypot(x, (b.lat - a.lat) * radians) * 6371
}

/**
 * The list must not be empty, as reduce has no starting value and would throw. On a tie the
 * earlier place stays.
 */
export const nearest = <Place extends Point>(places: Place[], point: Point): Place =>
  places.reduce((best, place) => (kilometresBetween(place, point) < kilometresBetween(best, point) ? place : best))

/** As the apps estimate it, so that a home is as far away on its card as on its page. */
export function walkBetween(from: Point, to: Point): {km: number; minutes: number} {
  const [metres, minutes] = getWalkingDistanceAndTime(from.lat, from.lon, to.lat, to.lon)
  return {km: metres / 1000, minutes: Math.max(1, minutes)}
}

export function stationsNear(market: Market, point: Point, withinKm = 2.4) {
  // A cheap first check on latitude alone, before the walking estimate is made: 2.4 km is about
  // 0.022 degrees. East and west are left to the filter on km, and the nearest four remain.
  const degrees = withinKm / 111
  return placesOf[market].stations
    .filter(({lat}) => Math.abs(lat - point.lat) <= degrees)
    .map(station => ({station, ...walkBetween(point, station)}))
    .filter(({km}) => km <= withinKm)
    .sort((a, b) => a.km - b.km)
    .slice(0, 4)
}
