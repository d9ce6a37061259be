import {listingMembers} from '@zv/listings/listingMembers'
import {ListingHideRepository} from './ListingHideRepository'
import {ShortListRemoteRepository} from './ShortListRemoteRepository'
import {ShortListRepository} from './ShortListRepository'

/** What the user keeps, and what they never want to see again: one truth for every list, map and page. */
export const markMembers = listingMembers.with({
  shortListRepository: ({networkService, urlService, authModel, appState}) =>
    new ShortListRepository(new ShortListRemoteRepository({networkService, urlService, authModel, appState})),
  listingHideRepository: ({authModel, listingsRepository: listingRepository}) => new ListingHideRepository({authModel, listingRepository}),
})
