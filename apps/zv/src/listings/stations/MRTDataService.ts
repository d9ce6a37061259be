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

const none: TransitLine[] = []

/** The stations of the app's market. A station's code may join several: "DT37/TE31" answers to "DT37" and to "TE31". */
export class MRTDataService {
  /** Resolves when the stations are there, or can't be had. */
  readonly ready: Promise<void>
  private lines: LinesByLocale = {}
  private readonly appState: Dependencies['appState']

  constructor({appState, mrtReferenceSource}: Dependencies) {
    this.appState = appState
    makeAutoObservable<this, 'lines' | 'appState'>(this, {lines: observableRef, appState: false, ready: false})
    const take = (lines: LinesByLocale) => this.setLines(lines)
    this.ready =
      mrtReferenceSource instanceof Promise
        ? mrtReferenceSource.then(take).catch(captureException)
        : Promise.resolve(take(mrtReferenceSource))
  }

  private setLines(lines: LinesByLocale) {
    this.lines = lines
  }

  get data() {
    return this.lines[this.appState.locale] ?? none
  }

  get stations() {
    return this.data.flatMap(({stations}) => stations)
  }

  get poiIdToStationIdMap(): Record<string, string> {
    return Object.fromEntries(this.stations.map(({poiId, id}) => [poiId, id]))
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
