import {computed, makeObservable, runInAction} from 'mobx'
import type {AppState} from '@/core/older/AppState'
import {isRangeInputValid} from '@/core/text/numbers'
import type {ConditionKey, FilterRow} from '@zv/criteria/config/filterRows'
import type {FilterId} from '@zv/criteria/filterFields'
import {checkVisibilityCondition} from '@zv/criteria/filters/checkVisibilityCondition'
import type {FilterDataService} from '@zv/criteria/filters/FilterDataService'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {searchQueryOf} from '@zv/criteria/searchQuery'

export interface FilterDependencies<State = object> {
  filterDataService: FilterDataService
  appState: Pick<AppState, 'locale' | 'isNewRoomRentalVariant'> & State
}

interface Choices {
  id: FilterId
  listingType?: string
  /** The group whose types are wanted. */
  propertyType?: string
}

const PLACE: FilterId[] = ['location', 'distance']

/** What a filter field reads and writes. Criteria are observable, so whatever draws a value draws it anew when it changes. */
export abstract class FilterFieldsModel {
  protected readonly filterDataService: FilterDataService
  protected readonly appState: FilterDependencies['appState']

  constructor({filterDataService, appState}: FilterDependencies) {
    this.filterDataService = filterDataService
    this.appState = appState
    makeObservable<this, 'query'>(this, {query: computed})
  }

  abstract get searchCriteria(): SearchCriteria

  /** The search as it was before anybody began to change it here. */
  protected get openedCriteria(): SearchCriteria {
    return this.searchCriteria
  }

  /** Every filter of such a search, also those that don't show now. */
  get filterComponentList(): readonly FilterRow[] {
    return this.filterDataService.getFilterComponent(this.searchCriteria, this.openedCriteria)
  }

  /** The filters that show, also those within others. Where to search is no filter. */
  get narrowingRows() {
    return this.filterComponentList
      .flatMap(row => [row, ...(row.childFilters ?? [])])
      .filter(row => !PLACE.includes(row.id[0]) && this.isVisible(row))
  }

  private get query() {
    return searchQueryOf(this.searchCriteria, {locale: this.appState.locale}, false)
  }

  getDefaultValue(id: FilterId) {
    return this.filterDataService.getDefaultValue(this.searchCriteria, id)
  }

  getValueSet(choices: Choices) {
    return this.filterDataService.getValueSet({...choices, searchCriteria: this.searchCriteria, opened: this.openedCriteria}) ?? []
  }

  isVisible({conditionKey, viewAttributes: {isShow}}: FilterRow) {
    return this.isConditionMatch(conditionKey, isShow)
  }

  isConditionMatch(key?: ConditionKey, isShow = true) {
    const condition = key && this.filterDataService.getConditionFor(key)
    if (!condition) return isShow
    // Where rooms are chosen among the bedrooms, a room doesn't hide what homes are narrowed by.
    const isAmongBedrooms = key === 'beds' && !this.appState.isNewRoomRentalVariant
    const rules = condition.condition.filter(({leftOperand}) => !(isAmongBedrooms && leftOperand === 'beds'))
    return checkVisibilityCondition(this.query, rules, isShow, condition.checkAllConditions)
  }

  /** Nothing can lie in a range from more to less. */
  isInOrder({type, id}: FilterRow) {
    const [minimum, maximum] = id.map(side => this.getDefaultValue(side) as number | undefined)
    return type !== 'range' || isRangeInputValid(minimum, maximum)
  }

  /** No value takes the filter off. */
  updateValue(value: unknown, id: FilterId) {
    runInAction(() => {
      this.filterDataService.updateValue(this.searchCriteria, value, id)
      this.settle()
    })
  }

  resetValue(ids: readonly FilterId[]) {
    runInAction(() => ids.forEach(id => this.updateValue(undefined, id)))
  }

  /** A filter that no longer shows would go on narrowing the search unseen. One that shows starts with its own choice. */
  protected settle() {
    for (const row of this.filterComponentList) this.settleRow(row, this.isVisible(row))
  }

  private settleRow({id: ids, defaultSelectedCode, childFilters = []}: FilterRow, isShown: boolean) {
    if (!isShown) for (const id of ids) this.filterDataService.updateValue(this.searchCriteria, undefined, id)
    else if (defaultSelectedCode && this.getDefaultValue(ids[0]) == null) {
      this.filterDataService.updateValue(this.searchCriteria, defaultSelectedCode, ids[0])
    }
    for (const child of childFilters) this.settleRow(child, isShown && this.isVisible(child))
  }
}
