import {action, makeObservable, observableRef} from 'mobx'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {FilterOrigin} from '@zv/criteria/searchOrigins'
import {type FilterDependencies, FilterFieldsModel} from './FilterFieldsModel'
import {PendingFilters} from './PendingFilters'

/** The search whose results are on screen, with the pills above them. */
export class SearchFilterViewModel extends FilterFieldsModel {
  searchCriteria = SearchCriteria.newResidential()

  constructor(dependencies: FilterDependencies) {
    super(dependencies)
    makeObservable(this, {searchCriteria: observableRef, setSearchCriteria: action, reset: action})
  }

  /** The criteria are shared: what the pills change, the results follow. */
  setSearchCriteria(criteria: SearchCriteria) {
    this.searchCriteria = criteria
  }

  getQuickFilterComponentList() {
    return this.filterDataService.getQuickFilterComponent(this.searchCriteria)
  }

  getSearchCriteriaParam() {
    return this.searchCriteria.toSearchCriteriaParam({locale: this.appState.locale})
  }

  /** For a pill whose filter is being chosen. */
  createPendingFilters() {
    const {filterDataService, appState} = this
    return new PendingFilters({filterDataService, appState}, this.searchCriteria)
  }

  /** Searches are counted by how they were narrowed. */
  updateQuickFilterOrigin() {
    this.searchCriteria.setFilterOrigin(FilterOrigin.QuickFilter)
  }

  reset() {
    this.searchCriteria = new SearchCriteria()
  }
}
