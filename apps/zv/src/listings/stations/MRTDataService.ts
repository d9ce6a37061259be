import {makeAutoObservable, observableRef} from 'mobx'
import type {LocaleCode} from '@/core/config/markets'
import type {TrainLine} from '@/core/listing/ListingFacts'
import {captureException} from '@/core/report/captureException'
import type {TransitLine, TransitStation} from './mrtLines'

type LinesByLocale = Partial<Record<LocaleCode, TransitLine[]>>

interface Dependencies {
  appState: {readonly locale: LocaleCode}
  mrtReferenceSource: LinesByLocale | Promise<LinesByLocale>
}

export interface StationLines {
  id: string
  /** The station's code; empty when the station is unknown. */
  lineId: string
  trainLine: TrainLine[]
  coordinates?: TransitStation['location']
}

/** The stations of the app's market. A station's code may join several: "DT37/TE31" answers to "DT37" and to "TE31". */
export class MRTDataService {
  data: TransitLine[] = []
  poiIdToStationIdMap: Record<string, string> = {}
  /** Resolves when the stations are there, or can't be had. */
  readonly ready: Promise<void>

  constructor({appState, mrtReferenceSource}: Dependencies) {
    makeAutoObservable(this, {data: observableRef, poiIdToStationIdMap: false, ready: false})
    const take = (lines: LinesByLocale) => this.setData(lines[appState.locale] ?? [])
    this.ready =
      mrtReferenceSource instanceof Promise
        ? mrtReferenceSource.then(take).catch(captureException)
        : Promise.resolve(take(mrtReferenceSource))
  }

  setData(lines: TransitLine[]) {
    this.data = lines
    for (const {poiId, id} of this.stations) this.poiIdToStationIdMap[poiId] = id
  }

  get stations() {
    return this.data.flatMap(({stations}) => stations)
  }

  get linesNamesMap(): Record<string, string> {
    return Object.fromEntries(this.stations.map(({id, name}) => [id, name]))
  }

  get stationIds() {
    return Object.keys(this.linesNamesMap)
  }

  /** The stations behind single codes, each once. */
  formatCodesToNamesAndIds(codes: string[]) {
    // Looked up once: outside of a reaction they are put together each time.
    const {stationIds, linesNamesMap} = this
    const ids = new Set<string>()
    for (const code of codes) {
      const id = stationIds.find(stationId => stationId.split('/').includes(code))
      if (id) ids.add(id)
    }
    return {ids: [...ids], names: [...ids].map(id => linesNamesMap[id])}
  }

  formatCodesToColorAndIds(poiIds: string[]): StationLines[] {
    return poiIds.map(poiId => {
      const station = this.stations.find(candidate => candidate.poiId === poiId)
      if (!station) return {id: poiId, lineId: '', trainLine: []}
      const codes = station.name.split(' ')[0].split('/')
      const trainLine = codes.map((name, index) => ({name, color: station.colors[index]}))
      return {id: poiId, lineId: station.id, coordinates: station.location, trainLine}
    })
  }
}
