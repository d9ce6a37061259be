import {makeAutoObservable} from 'mobx'
import {Load} from '@/core/loading/Load'
import type {ReferenceDataService} from '@/core/reference-data/ReferenceDataService'
import type {ReferenceDataItem} from '@/core/reference-data/types'
import {matchesText} from './matchesText'

/** The market's states or provinces. */
export class SearchByStateViewModel {
  searchText = ''
  readonly states: Load<unknown, ReferenceDataItem[]>

  constructor({referenceDataService}: {referenceDataService: Pick<ReferenceDataService, 'getRegions'>}) {
    this.states = new Load(() => referenceDataService.getRegions())
    makeAutoObservable(this, {states: false})
  }

  open() {
    this.searchText = ''
    void this.states.start()
  }

  get regions() {
    const {result} = this.states
    return result.status === 'success' ? result.data.filter(state => matchesText(state, this.searchText)) : []
  }

  changeText(text: string) {
    this.searchText = text
  }
}
