/*
 * Tells the app store how to build its listing members and adds their types to the store's
 * interface. Each factory reads what it depends on from the store: the repository takes the viewed
 * listings and the details mapper, and the mapper takes the station service.
 */
import {createListingsRepository} from './createListingsRepository'
import type {ListingsRepository} from './ListingsRepository'
import {ListingDetailsMapper} from './mappers/ListingDetailsMapper'
import {ViewedListingsRepository} from './ViewedListingsRepository'
import {MRTDataService} from './stations/MRTDataService'
import {MRT_LINES} from './stations/mrtLines'
import {provide} from '@zv/base/store/AppStore'
import '@zv/base/store/referenceData'

declare module '@zv/base/store/AppStore' {
  interface StoreMembers {
    listingDetailMapper: ListingDetailsMapper
    listingsRepository: ListingsRepository
    mrtDataService: MRTDataService
    viewedListingsRepository: ViewedListingsRepository
  }
}

// The lines are passed as a plain object, not a promise, so the service has its stations as soon
// as it is constructed.
provide('mrtDataService', ({appState}) => new MRTDataService({appState, mrtReferenceSource: MRT_LINES}))
provide('viewedListingsRepository', () => new ViewedListingsRepository())
provide('listingDetailMapper', ({referenceDataService, mrtDataService}) => new ListingDetailsMapper({referenceDataService, mrtDataService}))

provide('listingsRepository', store =>
  createListingsRepository({
    networkService: store.networkService,
    urlService: store.urlService,
    appState: store.appState,
    authModel: store.authModel,
    viewedListingsRepository: store.viewedListingsRepository,
    listingDetailsMapper: store.listingDetailMapper,
  }),
)
