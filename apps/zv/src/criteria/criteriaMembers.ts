/*
 * Adds the filter data service to the reference data members, handing it the filter rows and
 * choices of this folder along with the shared state.
 */
import {referenceDataMembers} from '@zv/base/store/referenceDataMembers'
import {FILTER_CONFIG} from './config/filterConfig'
import {FILTER_REFERENCE} from './config/filterReference'
import {FilterDataService} from './filters/FilterDataService'

export const criteriaMembers = referenceDataMembers.with({
  filterDataService: ({appState, referenceDataService}) =>
    new FilterDataService({filterConfigSource: FILTER_CONFIG, filterReferenceSource: FILTER_REFERENCE, appState, referenceDataService}),
})
