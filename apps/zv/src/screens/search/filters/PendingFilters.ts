import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {type FilterDependencies, FilterFieldsModel} from './FilterFieldsModel'

/** A choice in the making: it changes a copy of the search. */
export class PendingFilters extends FilterFieldsModel {
  readonly searchCriteria: SearchCriteria

  constructor(dependencies: FilterDependencies, search: SearchCriteria) {
    super(dependencies)
    this.searchCriteria = new SearchCriteria(search)
  }
}
