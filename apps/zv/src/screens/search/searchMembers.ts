/*
 * Adds the view models of filters and search results to the members for marks and search options.
 * The create members are functions that build a new model at each call, from repositories that the
 * store holds and a few made on the spot. They come in a first step, because the members of the
 * second step get their models by calling them.
 */
import {markMembers} from '@zv/actions/marks/markMembers'
import {agentMembers} from '@zv/listings/agents/agentMembers'
import {FeaturedProjectListingsRemoteRepository} from '@zv/listings/FeaturedProjectListingsRemoteRepository'
import {ProjectInsightsRepository} from '../insights/project/ProjectInsightsRepository'
import type {Campaign} from '../launches/campaign/Campaign'
import {FilterViewModel} from './filters/FilterViewModel'
import {SearchFilterViewModel} from './filters/SearchFilterViewModel'
import {searchOptionsMembers} from './options/searchOptionsMembers'
import {NewHomesViewModel} from './results/NewHomesViewModel'
import {SearchResultsViewModel} from './results/SearchResultsViewModel'

export const searchMembers = markMembers
  .and(searchOptionsMembers)
  .with({
    // The outer function gets the store and the inner one is what callers use, so a screen can
    // have a filter apart from filterViewModel.
    createFilterViewModel:
      ({filterDataService, appState, listingsRepository, listingHideRepository}) =>
      () =>
        new FilterViewModel({filterDataService, appState, listingsRepository, listingHideRepository}),
    createSearchFilterViewModel: store => () => new SearchFilterViewModel(store),

    /** Each results screen has a list of its own. */
    createSearchResultsViewModel: store => () =>
      new SearchResultsViewModel({
        listingHideRepository: store.listingHideRepository,
        viewedListingsRepository: store.viewedListingsRepository,
        appState: store.appState,
        listingsRepository: store.listingsRepository,
        recentSearchRepository: store.recentSearchesLocalRepository,
        projectInsightsRepository: new ProjectInsightsRepository(store),
        agentRepository: agentMembers.of(store).agentRepository,
      }),

    // The campaign is passed on as it comes, null or undefined included. The repository of
    // featured projects is new for each model, while those for hidden and viewed listings are the
    // store's, so lists share what these hold.
    createNewHomesViewModel: store => (campaignDetail?: Campaign | null) => {
      const {networkService, urlService, authModel, appState} = store
      return new NewHomesViewModel({
        listingHideRepository: store.listingHideRepository,
        viewedListingsRepository: store.viewedListingsRepository,
        appState,
        listingsRepository: store.listingsRepository,
        recentSearchRepository: store.recentSearchesLocalRepository,
        featuredProjectListingRepository: new FeaturedProjectListingsRemoteRepository({networkService, urlService, authModel, appState}),
        campaignDetail,
      })
    },
  })
  .with({
    // Needs createFilterViewModel on the store, so it can't move into the step above.
    filterViewModel: store => store.createFilterViewModel(),
    searchFilterViewModel: store => store.createSearchFilterViewModel(),
  })
