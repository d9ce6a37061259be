import {ofTheUser} from '@zv/base/account/ofTheUser'
import {markMembers} from '@zv/actions/marks/markMembers'
import {HiddenPropertiesViewModel} from './hidden/HiddenPropertiesViewModel'
import {ShortListViewModel} from './shortlist/ShortListViewModel'

export const savedMembers = markMembers.with({
  shortlistViewModel: ({shortListRepository, authModel}) => ofTheUser(new ShortListViewModel(shortListRepository), authModel),
  /** Those in the building that was pressed on the map. */
  shortlistOfPropertyViewModel: ({shortListRepository, authModel}) => ofTheUser(new ShortListViewModel(shortListRepository), authModel),
  hiddenPropertiesViewModel: ({listingHideRepository, listingsRepository, authModel}) =>
    ofTheUser(new HiddenPropertiesViewModel({listingHideRepository, listingsRepository}), authModel),
})
