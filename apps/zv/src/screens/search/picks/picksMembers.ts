import {markMembers} from '@zv/actions/marks/markMembers'
import {contentCardMembers} from '@zv/base/engagement/ContentCards'
import {searchIntentMembers} from '@zv/criteria/SearchIntent'
import {PicksViewModel} from './PicksViewModel'

export const picksMembers = markMembers.with({
  /** Each visit has a list of its own. */
  createPicksViewModel: store => () =>
    new PicksViewModel({
      appState: store.appState,
      listingsRepository: store.listingsRepository,
      listingHideRepository: store.listingHideRepository,
      viewedListingsRepository: store.viewedListingsRepository,
      contentCards: contentCardMembers.of(store).contentCards,
      searchIntent: searchIntentMembers.of(store).searchIntent,
    }),
})
