import {makeAutoObservable, observableRef} from 'mobx'
import {Load} from '@/core/loading/Load'
import type {ReferenceDataService} from '@/core/reference-data/ReferenceDataService'
import type {ReferenceDataItem} from '@/core/reference-data/types'
import {
  AutoSuggestionItem,
  getStateDataFromAutoSuggestionItem,
  type CodedName,
  type SuggestionFields,
} from '@zv/criteria/AutoSuggestionItem'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {SuggestionObjectType} from '@zv/criteria/SuggestionObjectType'
import {matchesText} from './matchesText'
import {recallVisit} from './recallVisit'

/** A district, or an area of the district `subItem`. */
export interface SearchEntry extends CodedName {
  subItem?: CodedName
}

/** The state that a search was made in, with what was chosen of it. */
export const stateOf = (place?: SuggestionFields) =>
  place?.objectType === SuggestionObjectType.State ? getStateDataFromAutoSuggestionItem(place) : undefined

/** A state, or one of its districts, or some areas of that one. */
export class SelectDistrictsViewModel {
  searchText = ''
  districtCode: string | undefined = undefined
  /** Those of the chosen district. All or none of them: the whole district. */
  areaCodes: string[] = []
  readonly districts: Load<string, ReferenceDataItem[]>
  private readonly isNewVisit = recallVisit()

  constructor({referenceDataService}: {referenceDataService: Pick<ReferenceDataService, 'getDistricts'>}) {
    this.districts = new Load(
      state => referenceDataService.getDistricts(state, true),
      districts => this.showAreas(districts),
    )
    makeAutoObservable<this, 'isNewVisit'>(this, {areaCodes: observableRef, districts: false, isNewVisit: false})
  }

  /** Begins with the place of a search, if it is in this state. */
  open(stateCode: string, search?: SearchCriteria) {
    this.searchText = ''
    if (this.isNewVisit(stateCode, search, search?.autoSuggestionItem)) {
      const place = stateOf(search?.autoSuggestionItem)
      const isHere = place?.state.code === stateCode
      this.districtCode = isHere ? place.district.code : undefined
      this.areaCodes = isHere ? place.areas.map(({code}) => code) : []
    }
    void this.districts.start(stateCode)
  }

  private showAreas(districts: ReferenceDataItem[]) {
    const district = districts.find(({code}) => code === this.districtCode)
    if (this.areaCodes.length === 0) this.areaCodes = codesIn(district)
  }

  get all() {
    const {result} = this.districts
    return result.status === 'success' ? result.data : []
  }

  get district() {
    return this.all.find(({code}) => code === this.districtCode)
  }

  isAllAreasSelected(district: ReferenceDataItem) {
    return codesIn(district).every(code => this.areaCodes.includes(code))
  }

  /** Chooses a district with all of its areas; a second press turns those. Without one it is the whole state. */
  toggleDistrictSelection(district?: ReferenceDataItem) {
    const isTurned = district !== undefined && district.code === this.districtCode && this.isAllAreasSelected(district)
    this.districtCode = district?.code
    this.areaCodes = isTurned ? [] : codesIn(district)
  }

  toggleAreaSelection({code}: CodedName) {
    this.areaCodes = this.areaCodes.includes(code) ? this.areaCodes.filter(other => other !== code) : [...this.areaCodes, code]
  }

  /** Districts and areas whose name holds what is typed. */
  get searchData(): SearchEntry[] {
    const entries = this.all.flatMap(district => [district, ...(district.areas ?? []).map(area => ({...area, subItem: district}))])
    return entries.filter(entry => matchesText(entry, this.searchText))
  }

  /** The place that is chosen. */
  placeIn(state: CodedName) {
    const {district} = this
    const areas = district?.areas?.filter(({code}) => this.areaCodes.includes(code)) ?? []
    return AutoSuggestionItem.fromState(state, district, areas.length === district?.areas?.length ? [] : areas)
  }

  changeText(text: string) {
    this.searchText = text
  }
}

const codesIn = (district?: ReferenceDataItem) => district?.areas?.map(({code}) => code) ?? []
