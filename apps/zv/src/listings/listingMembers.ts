/*
 * Adds the listings repository and what it is built from to the members for places. This takes two
 * steps, because the repository's factory reads members that the first step adds.
 */
import {createListingsRepository} from './createListingsRepository'
import {ListingDetailsMapper} from './mappers/ListingDetailsMapper'
import {MortgageMapper} from './mappers/MortgageMapper'
import {placeMembers} from './placeMembers'
import {ViewedListingsRepository} from './ViewedListingsRepository'

export const listingMembers = placeMembers
  .with({
    viewedListingsRepository: () => new ViewedListingsRepository(),
    mortgageMapper: () => new MortgageMapper(),
    // The repository takes this as listingDetailsMapper, so the two names have to be matched by
    // hand below.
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
