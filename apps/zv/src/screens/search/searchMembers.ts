import {provide} from '@zv/base/store/AppStore'
import '@zv/listings/members'
import {RecentSearchesRepository, SEARCH_HISTORY_CONFIG} from './options/RecentSearchesRepository'
import {CurrentLocationRepository} from './options/search-by/CurrentLocationRepository'
import {SearchOptionsLocalRepository} from './options/SearchOptionsLocalRepository'
import {SearchOptionsRemoteRepository} from './options/SearchOptionsRemoteRepository'
import {SearchOptionsRepository} from './options/SearchOptionsRepository'
import {SearchOptionsViewModel} from './options/SearchOptionsViewModel'
import {FeaturedProjectListingsRemoteRepository} from './results/FeaturedProjectListingsRemoteRepository'
import {NewHomesViewModel} from './results/NewHomesViewModel'
import {SearchResultsViewModel} from './results/SearchResultsViewModel'
import {withoutSavedItems} from './results/withoutSavedItems'

declare module '@zv/base/store/AppStore' {
  interface StoreMembers {
    recentSearchesLocalRepository: RecentSearchesRepository
    searchOptionsLocalRepository: SearchOptionsLocalRepository
    searchOptionsRepository: SearchOptionsRepository
    searchOptionsViewModel: SearchOptionsViewModel
    /** Each results screen has a list of its own. */
    createSearchResultsViewModel(): SearchResultsViewModel
    createNewHomesViewModel(campaignDetail?: object | null): NewHomesViewModel
  }
}

provide(
  'recentSearchesLocalRepository',
  ({appState}) => new RecentSearchesRepository({appState, searchHistoryConfigSource: SEARCH_HISTORY_CONFIG}),
)
provide(
  'searchOptionsLocalRepository',
  store => new SearchOptionsLocalRepository({recentSearchesRepository: store.recentSearchesLocalRepository}),
)
provide('searchOptionsRepository', store => {
  const {networkService, urlService, authModel, appState} = store
  return new SearchOptionsRepository({
    localDataSource: store.searchOptionsLocalRepository,
    remoteDataSource: new SearchOptionsRemoteRepository({networkService, urlService, authModel, appState}),
  })
})
provide('searchOptionsViewModel', ({searchOptionsRepository, appState, mrtDataService, networkService, urlService}) => {
  return new SearchOptionsViewModel({
    searchOptionsRepository,
    appState,
    mrtDataService,
    mapsRepository: new CurrentLocationRepository({networkService, urlService, appState}),
  })
})

provide('createSearchResultsViewModel', store => () => {
  return new SearchResultsViewModel({
    ...withoutSavedItems,
    appState: store.appState,
    listingsRepository: store.listingsRepository,
    recentSearchRepository: store.recentSearchesLocalRepository,
  })
})
provide('createNewHomesViewModel', store => campaignDetail => {
  const {networkService, urlService, authModel, appState} = store
  return new NewHomesViewModel({
    ...withoutSavedItems,
    appState,
    listingsRepository: store.listingsRepository,
    recentSearchRepository: store.recentSearchesLocalRepository,
    featuredProjectListingRepository: new FeaturedProjectListingsRemoteRepository({networkService, urlService, authModel, appState}),
    campaignDetail,
  })
})
