import type {StationLines} from '../stations/MRTDataService'
import type {MrtStationEntry} from '../ListingRecord'
import type {V5Station} from './V5Listing'
import {stationsOf} from './v5ToListing'

export interface StationLookup {
  formatCodesToColorAndIds(poiIds: string[]): StationLines[]
}

const WALKING_DISTANCE_KM = 2

/** The stations within a walk, with the lines that stop there. Each station once, whatever the number of its exits. */
export function mapMrtLines({mrt}: {mrt?: V5Station[]}, stationData: StationLookup): MrtStationEntry[] {
  const near = stationsOf(mrt).filter(({walkingDistanceKm}) => walkingDistanceKm !== undefined && walkingDistanceKm <= WALKING_DISTANCE_KM)
  const shown = new Set<string>()
  return stationData.formatCodesToColorAndIds(near.map(({id}) => id)).flatMap(({lineId, trainLine}, index) => {
    if (!lineId || shown.has(lineId)) return []
    shown.add(lineId)
    return {...near[index], associatedMrtLines: lineId, lines: trainLine}
  })
}
