import {criteriaMembers} from '@zv/criteria/criteriaMembers'
import {createListingsRepository} from './createListingsRepository'
import {MapsLocalRepository} from './maps/MapsLocalRepository'
import {MapsRepository} from './maps/MapsRepository'
import {ListingDetailsMapper} from './mappers/ListingDetailsMapper'
import {MRTDataService} from './stations/MRTDataService'
import {ViewedListingsRepository} from './ViewedListingsRepository'

export const listingMembers = criteriaMembers
  .with({
    // Few searches have to do with stations: the field that begins all of them doesn't wait for the list.
    mrtDataService: ({appState}) =>
      new MRTDataService({appState, mrtReferenceSource: import('./stations/mrtLines').then(({MRT_LINES}) => MRT_LINES)}),
    viewedListingsRepository: () => new ViewedListingsRepository(),
    mapsLocalRepository: () => new MapsLocalRepository(),
  })
  .with({
    mapsRepository: ({networkService, urlService, appState, mapsLocalRepository: localRepository}) =>
      new MapsRepository({networkService, urlService, appState, localRepository}),
    listingDetailMapper: ({referenceDataService, mrtDataService}) => new ListingDetailsMapper({referenceDataService, mrtDataService}),
  })
  .with({
    listingsRepository: store =>
      createListingsRepository({
        networkService: store.networkService,
        urlService: store.urlService,
        appState: store.appState,
        authModel: store.authModel,
        viewedListingsRepository: store.viewedListingsRepository,
        listingDetailsMapper: store.listingDetailMapper,
      }),
  })
