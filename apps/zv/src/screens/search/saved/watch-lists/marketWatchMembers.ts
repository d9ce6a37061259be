/*
 * Adds the watch lists' view model to the core members of the store, over a repository with the
 * same services, and ties it to the user through `ofTheUser`.
 */
import {ofTheUser} from '@zv/base/account/ofTheUser'
import {coreMembers} from '@zv/base/store/AppStore'
import {MarketWatchRemoteRepository} from './MarketWatchRemoteRepository'
import {MarketWatchViewModel} from './MarketWatchViewModel'

export const marketWatchMembers = coreMembers.with({
  marketWatchViewModel({networkService, urlService, authModel, appState}) {
    const marketWatchRepository = new MarketWatchRemoteRepository({networkService, urlService, authModel, appState})
    return ofTheUser(new MarketWatchViewModel(marketWatchRepository), authModel)
  },
})
