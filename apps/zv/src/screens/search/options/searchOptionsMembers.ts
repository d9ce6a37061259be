/*
 * Wires up the repositories and view models behind the search options. They are added in steps,
 * because a factory draws on members that earlier steps have put in the store: the data sources
 * come first, then the repository that joins them, then the view model on top. A new member
 * belongs in a step after everything it takes from the store.
 */
import {ofTheUser} from '@zv/base/account/ofTheUser'
import {UserCityRepository} from '@zv/base/account/UserCityRepository'
import {searchIntentMembers} from '@zv/criteria/SearchIntent'
import {placeMembers} from '@zv/listings/placeMembers'
import {AlertsRemoteRepository} from '../saved/alerts/AlertsRemoteRepository'
import {SavedSearchRemoteRepository} from '../saved/SavedSearchRemoteRepository'
import {SavedSearchViewModel} from '../saved/SavedSearchViewModel'
import {RecentSearchesRepository, SEARCH_HISTORY_CONFIG} from './RecentSearchesRepository'
import {NearbyCity} from './search-by/NearbyCity'
import {SearchOptionsLocalRepository} from './SearchOptionsLocalRepository'
import {SearchOptionsRemoteRepository} from './SearchOptionsRemoteRepository'
import {SearchOptionsRepository} from './SearchOptionsRepository'
import {SearchOptionsViewModel} from './SearchOptionsViewModel'

/** What the search field shows before and while somebody types. The results' code follows it. */
export const searchOptionsMembers = placeMembers
  .with({
    // The search intent comes from a member set of its own, looked up for the same store, and not
    // from the members listed here.
    recentSearchesLocalRepository: store =>
      new RecentSearchesRepository({
        appState: store.appState,
        searchIntent: searchIntentMembers.of(store).searchIntent,
        searchHistoryConfigSource: SEARCH_HISTORY_CONFIG,
      }),
    // Both repositories are built from the same four services; the one for alerts takes the
    // reference data besides. They are private to this view model and aren't members themselves.
    savedSearchViewModel({networkService, urlService, authModel, appState, referenceDataService}) {
      const service = {networkService, urlService, authModel, appState}
      const savedSearchRepository = new SavedSearchRemoteRepository(service)
      const alertsRepository = new AlertsRemoteRepository({...service, referenceDataService})
      return ofTheUser(new SavedSearchViewModel({savedSearchRepository, alertsRepository, referenceDataService, appState}), authModel)
    },
  })
  .with({
    searchOptionsRemoteRepository: ({networkService, urlService, authModel, appState}) =>
      new SearchOptionsRemoteRepository({networkService, urlService, authModel, appState}),
    userCityRepository: ({userManagementRepository}) => new UserCityRepository(userManagementRepository),
    // Wraps the recent searches from the step before, so what reads them through here and what
    // uses that member directly share one instance.
    searchOptionsLocalRepository: store =>
      new SearchOptionsLocalRepository({recentSearchesRepository: store.recentSearchesLocalRepository}),
  })
  .with({
    searchOptionsRepository: ({searchOptionsLocalRepository, searchOptionsRemoteRepository}) =>
      new SearchOptionsRepository({localDataSource: searchOptionsLocalRepository, remoteDataSource: searchOptionsRemoteRepository}),
    // Takes the remote repository directly as its source of suggestions, past the
    // searchOptionsRepository made in the same step.
    nearbyCity: ({appState, userCityRepository, searchOptionsRemoteRepository: suggestions}) =>
      new NearbyCity({appState, userCityRepository, suggestions}),
  })
  .with({
    // Comes last because it needs searchOptionsRepository; the other three come from the members
    // this set is built on.
    searchOptionsViewModel: ({searchOptionsRepository, appState, mrtDataService, mapsRepository}) =>
      new SearchOptionsViewModel({searchOptionsRepository, appState, mrtDataService, mapsRepository}),
  })
