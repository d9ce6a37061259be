import {makeAutoObservable, observableRef} from 'mobx'
import {Load} from '@/core/loading/Load'
import {ANY_CODE} from '@/core/market-data/codes'
import type {ReferenceDataItem} from '@/core/reference-data/types'
import type {SuggestionFields} from '@zv/criteria/AutoSuggestionItem'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {matchesText} from './matchesText'
import {recallVisit} from './recallVisit'

interface Settings {
  /** Names the first row, which stands for all others. */
  selectAllItemDescription: string
  fetch: (market?: string) => Promise<ReferenceDataItem[]>
  /** The codes that a search's place was chosen by, if it was chosen here. */
  codesOf: (place: SuggestionFields) => string[] | undefined
}

/** Some of the market's districts, areas or estates. While any is selected, so is the row for all. */
export class MultiselectViewModel {
  selectedCodes: string[] = []
  searchText = ''
  readonly items: Load<string | undefined, ReferenceDataItem[]>
  private readonly selectAllItem: ReferenceDataItem
  private readonly codesOf: Settings['codesOf']
  private readonly isNewVisit = recallVisit()
  private all: ReferenceDataItem[] = []

  constructor({selectAllItemDescription, fetch, codesOf}: Settings) {
    this.selectAllItem = {code: ANY_CODE, description: selectAllItemDescription}
    this.codesOf = codesOf
    this.items = new Load(fetch, items => this.setData(items))
    makeAutoObservable<this, 'selectAllItem' | 'codesOf' | 'isNewVisit' | 'all'>(this, {
      selectedCodes: observableRef,
      items: false,
      selectAllItem: false,
      codesOf: false,
      isNewVisit: false,
      all: observableRef,
    })
  }

  /** Begins with the places of a search. */
  open(search?: SearchCriteria) {
    this.searchText = ''
    void this.items.start(search?.getMarket())
    const place = search?.autoSuggestionItem
    if (this.isNewVisit(search, place)) this.setSelectedCodes((place && this.codesOf(place)) ?? [])
  }

  setData(items: ReferenceDataItem[]) {
    this.all = [this.selectAllItem, ...items]
  }

  get displayedData() {
    return this.searchText ? this.all.filter(item => item !== this.selectAllItem && matchesText(item, this.searchText)) : this.all
  }

  /** In the order of their choice, without the row for all. */
  get selectedItems() {
    return this.selectedCodes.flatMap(code => this.all.find(item => item.code === code && item !== this.selectAllItem) ?? [])
  }

  get isPartiallySelected() {
    return this.selectedItems.length < this.all.length - 1
  }

  /** What to show as chosen: all of them are one thing. */
  get chosen() {
    return this.selectedItems.length && !this.isPartiallySelected ? [this.selectAllItem] : this.selectedItems
  }

  toggleSelection(code: string) {
    if (code === ANY_CODE) return this.toggleAll()
    const others = this.selectedCodes.filter(selected => selected !== code && selected !== ANY_CODE)
    this.setSelectedCodes(this.selectedCodes.includes(code) ? others : [...others, code])
  }

  private toggleAll() {
    this.setSelectedCodes(this.isPartiallySelected ? this.all.map(({code}) => code) : [])
  }

  setSelectedCodes(codes: string[]) {
    this.selectedCodes = codes.length && !codes.includes(ANY_CODE) ? [ANY_CODE, ...codes] : codes
  }

  clearSelectedCodes() {
    this.selectedCodes = []
  }

  changeText(text: string) {
    this.searchText = text
  }
}
