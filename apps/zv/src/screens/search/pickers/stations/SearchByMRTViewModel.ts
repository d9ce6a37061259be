import {makeAutoObservable, observableRef} from 'mobx'
import type {CheckedState} from '@/design-system/selection/checkbox/Checkbox'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {MRTDataService} from '@zv/listings/stations/MRTDataService'
import type {TransitStation} from '@zv/listings/stations/mrtLines'
import {matchesText} from '../matchesText'
import {recallVisit} from '../recallVisit'
import {stationCodesOf} from './stationCodesOf'

const optionOf = ({id, name, colors}: TransitStation) => ({code: id, description: name, colors})
type StationOption = ReturnType<typeof optionOf>

/** A station where lines meet has a code on each. */
const codesOf = (id: string) => id.split('/')

/** Stations chosen on a plan or in a list. They are kept by their single codes: a station is chosen when any of its codes is. */
export class SearchByMRTViewModel {
  selectedCodes: string[] = []
  searchText = ''
  private readonly mrtDataService: Pick<MRTDataService, 'data' | 'formatCodesToNamesAndIds'>
  private readonly isNewVisit = recallVisit()

  constructor({mrtDataService}: {mrtDataService: Pick<MRTDataService, 'data' | 'formatCodesToNamesAndIds'>}) {
    this.mrtDataService = mrtDataService
    makeAutoObservable<this, 'mrtDataService' | 'isNewVisit'>(this, {
      selectedCodes: observableRef,
      mrtDataService: false,
      isNewVisit: false,
    })
  }

  /** Begins with the stations of a search. */
  open(search?: SearchCriteria) {
    this.searchText = ''
    const place = search?.autoSuggestionItem
    if (!this.isNewVisit(search, place)) return
    this.setSelectedCodes(stationCodesOf(place))
  }

  get sectionsData() {
    return this.mrtDataService.data.map(({id, name, color, stations}) => ({
      code: id,
      description: name,
      color,
      data: stations.map(optionOf),
    }))
  }

  /** Those with chosen stations come first. */
  get lines() {
    return this.sectionsData
      .map(({code, color, data}) => ({id: code, color, selectedCount: data.filter(station => this.isSelected(station)).length}))
      .sort((one, other) => other.selectedCount - one.selectedCount)
  }

  /** Every station once, however many lines it is on. */
  get displayedData() {
    const stations = new Map(this.sectionsData.flatMap(({data}) => data.map(station => [station.code, station])))
    return [...stations.values()].filter(station => matchesText(station, this.searchText))
  }

  /** What is chosen, by name. */
  get chosen() {
    const {ids, names} = this.mrtDataService.formatCodesToNamesAndIds(this.selectedCodes)
    return ids.map((code, index) => ({code, description: names[index]}))
  }

  isSelected({code}: {code: string}) {
    return codesOf(code).some(single => this.selectedCodes.includes(single))
  }

  setSelectedCodes(codes: readonly string[]) {
    this.selectedCodes = [...new Set(codes.flatMap(codesOf))]
  }

  selectCode(id: string) {
    this.setSelectedCodes([...this.selectedCodes, id])
  }

  deselectCode(id: string) {
    this.selectedCodes = this.selectedCodes.filter(code => !codesOf(id).includes(code))
  }

  toggleSelection(station: {code: string}) {
    if (this.isSelected(station)) this.deselectCode(station.code)
    else this.selectCode(station.code)
  }

  /** Chooses all stations of a line, or none once all are chosen. */
  toggleLine(stations: readonly StationOption[], checked: CheckedState) {
    const ids = stations.map(({code}) => code)
    if (checked === true) this.deselectCode(ids.join('/'))
    else this.setSelectedCodes([...this.selectedCodes, ...ids])
  }

  clear() {
    this.selectedCodes = []
    this.searchText = ''
  }

  changeText(text: string) {
    this.searchText = text
  }
}
