import {createListingsRepository} from '../search/listings/createListingsRepository'
import type {ListingsRepository} from '../search/listings/ListingsRepository'
import {ListingDetailsMapper} from '../search/listings/mappers/ListingDetailsMapper'
import {ViewedListingsRepository} from '../search/listings/ViewedListingsRepository'
import {MRTDataService} from '../search/stations/MRTDataService'
import {MRT_LINES} from '../search/stations/mrtLines'
import {provide} from './AppStore'
import './referenceData'

declare module './AppStore' {
  interface StoreMembers {
    listingDetailMapper: ListingDetailsMapper
    listingsRepository: ListingsRepository
    mrtDataService: MRTDataService
    viewedListingsRepository: ViewedListingsRepository
  }
}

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
