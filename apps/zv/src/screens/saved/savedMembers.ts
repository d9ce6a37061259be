/*
 * Adds the view models of the saved lists to the store members for marks. Each is built from the
 * store's repositories and passed through ofTheUser together with the authModel.
 */
import {markMembers} from '@zv/actions/marks/markMembers'
import {ofTheUser} from '@zv/base/account/ofTheUser'
import {HiddenPropertiesViewModel} from './hidden/HiddenPropertiesViewModel'
import {ShortListViewModel} from './shortlist/ShortListViewModel'

export const savedMembers = markMembers.with({
  // This and the next are two instances of one class, so each has a list of its own and loading
  // one doesn't replace the rows of the other.
  shortlistViewModel: ({shortListRepository, listingsRepository, authModel}) =>
    ofTheUser(new ShortListViewModel(shortListRepository, listingsRepository), authModel),
  /** Those in the building that was pressed on the map. */
  shortlistOfPropertyViewModel: ({shortListRepository, listingsRepository, authModel}) =>
    ofTheUser(new ShortListViewModel(shortListRepository, listingsRepository), authModel),
  hiddenPropertiesViewModel: ({listingHideRepository, listingsRepository, authModel}) =>
    ofTheUser(new HiddenPropertiesViewModel({listingHideRepository, listingsRepository}), authModel),
})
