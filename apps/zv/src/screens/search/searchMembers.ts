import {ofTheUser} from '@zv/base/account/ofTheUser'
import {searchIntentMembers} from '@zv/criteria/SearchIntent'
import {agentMembers} from '@zv/listings/agents/agentMembers'
import {markMembers} from '@zv/home-actions/marks/markMembers'
import type {Campaign} from '../launches/campaign/Campaign'
import {ProjectInsightsRepository} from '../insights/project/ProjectInsightsRepository'
import {FilterViewModel} from './filters/FilterViewModel'
import {SearchFilterViewModel} from './filters/SearchFilterViewModel'
import {RecentSearchesRepository, SEARCH_HISTORY_CONFIG} from './options/RecentSearchesRepository'
import {SearchOptionsLocalRepository} from './options/SearchOptionsLocalRepository'
import {SearchOptionsRemoteRepository} from './options/SearchOptionsRemoteRepository'
import {SearchOptionsRepository} from './options/SearchOptionsRepository'
import {SearchOptionsViewModel} from './options/SearchOptionsViewModel'
import {FeaturedProjectListingsRemoteRepository} from '@zv/listings/FeaturedProjectListingsRemoteRepository'
import {NewHomesViewModel} from './results/NewHomesViewModel'
import {SearchResultsViewModel} from './results/SearchResultsViewModel'
import {AlertsRemoteRepository} from './saved/alerts/AlertsRemoteRepository'
import {SavedSearchRemoteRepository} from './saved/SavedSearchRemoteRepository'
import {SavedSearchViewModel} from './saved/SavedSearchViewModel'

export const searchMembers = markMembers
  .with({
    recentSearchesLocalRepository: store =>
      new RecentSearchesRepository({
        appState: store.appState,
        searchIntent: searchIntentMembers.of(store).searchIntent,
        searchHistoryConfigSource: SEARCH_HISTORY_CONFIG,
      }),
  })
  .with({
    createFilterViewModel:
      ({filterDataService, appState, listingsRepository, listingHideRepository}) =>
      () =>
        new FilterViewModel({filterDataService, appState, listingsRepository, listingHideRepository}),
    createSearchFilterViewModel: store => () => new SearchFilterViewModel(store),
  })
  .with({
    filterViewModel: store => store.createFilterViewModel(),
    searchFilterViewModel: store => store.createSearchFilterViewModel(),
  })
  .with({
    savedSearchViewModel({networkService, urlService, authModel, appState, referenceDataService}) {
      const service = {networkService, urlService, authModel, appState}
      const savedSearchRepository = new SavedSearchRemoteRepository(service)
      const alertsRepository = new AlertsRemoteRepository({...service, referenceDataService})
      return ofTheUser(new SavedSearchViewModel({savedSearchRepository, alertsRepository, referenceDataService, appState}), authModel)
    },

    searchOptionsLocalRepository: store =>
      new SearchOptionsLocalRepository({recentSearchesRepository: store.recentSearchesLocalRepository}),

    /** Each results screen has a list of its own. */
    createSearchResultsViewModel: store => () =>
      new SearchResultsViewModel({
        listingHideRepository: store.listingHideRepository,
        appState: store.appState,
        listingsRepository: store.listingsRepository,
        recentSearchRepository: store.recentSearchesLocalRepository,
        projectInsightsRepository: new ProjectInsightsRepository(store),
        agentRepository: agentMembers.of(store).agentRepository,
      }),

    createNewHomesViewModel: store => (campaignDetail?: Campaign | null) => {
      const {networkService, urlService, authModel, appState} = store
      return new NewHomesViewModel({
        listingHideRepository: store.listingHideRepository,
        appState,
        listingsRepository: store.listingsRepository,
        recentSearchRepository: store.recentSearchesLocalRepository,
        featuredProjectListingRepository: new FeaturedProjectListingsRemoteRepository({networkService, urlService, authModel, appState}),
        campaignDetail,
      })
    },
  })
  .with({
    searchOptionsRepository({networkService, urlService, authModel, appState, searchOptionsLocalRepository}) {
      return new SearchOptionsRepository({
        localDataSource: searchOptionsLocalRepository,
        remoteDataSource: new SearchOptionsRemoteRepository({networkService, urlService, authModel, appState}),
      })
    },
  })
  .with({
    searchOptionsViewModel({searchOptionsRepository, appState, mrtDataService, mapsRepository}) {
      return new SearchOptionsViewModel({
        searchOptionsRepository,
        appState,
        mrtDataService,
        mapsRepository,
      })
    },
  })
