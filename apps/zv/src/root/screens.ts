/*
 * Describes, row by row, how routes are loaded, nested, titled and brought back; a row's functions
 * do nothing until they are called. load imports the code behind a route on demand, in hangs the
 * route under one or more parents, and address, with id where there is one, ties it to a link. For
 * a reload, reopen turns a page's inner state and params into params it can start from again, by
 * dropping objects and adding back what the page needs. Rows refer to one another by key, so a
 * renamed key must change in every in, opensOn and insteadOf.
 */
import {focused, withoutObjects} from '@/core/navigation/history/pages'
import {withListingTexts} from '@/feature/ldp/withListingTexts'
import type {Screens} from '@zv/navigation/screenTable'

/**
 * Every screen, stack and tab of the app. A new one is a row here, and its parameters beside its code; see RouteParams.
 *
 *   FILTER: {load: () => import('@zv/screens/search/filters/FilterScreen').then(file => file.FilterScreen), page: 'MoreFilters'},
 */
export const screens: Screens = {
  // Beneath everything
  TABS_WRAPPER_STACK: {in: 'ROOT'},
  ROOT_TAB_NAVIGATOR: {},

  // Tabs
  HOME_TAB: {in: 'ROOT_TAB_NAVIGATOR', title: 'tab_bar_home', page: 'HomePage'},
  HOME: {in: 'HOME_TAB', page: 'HomePage'},
  SEARCH_TAB: {in: 'ROOT_TAB_NAVIGATOR', page: 'SearchOptions'},
  SEARCH_OPTIONS_TAB_STACK: {in: 'SEARCH_TAB', page: 'SearchOptions'},
  MY_SHORTLIST_TAB: {in: 'ROOT_TAB_NAVIGATOR', page: 'Shortlist'},
  MY_ACTIVITIES_TAB: {
    // The loader is called inside then, so load resolves to what loadMyActivitiesScreen gives, or
    // to its outcome if that is a promise. MORE_TAB hands over the export itself. Mixing the two
    // up would pass on a loader function in place of a screen.
    load: () => import('@zv/screens/saved/MyActivitiesScreen').then(file => file.loadMyActivitiesScreen()),
    in: 'ROOT_TAB_NAVIGATOR',
    title: 'tab_bar_my_activities',
    page: 'MyActivities',
    screenName: 'My Activities',
    reportsItself: true,
    address: 'activities',
  },
  MORE_TAB: {
    // In the test of this table this tab is in front, at index 2, and ROOT_TAB_NAVIGATOR comes
    // back with {screen: MORE_TAB}. A tab thus needs no reopen of its own to be in front again
    // after a reload.
    load: () => import('@zv/screens/account/more/MoreScreen').then(file => file.MoreScreen),
    in: 'ROOT_TAB_NAVIGATOR',
    title: 'tab_bar_more',
    page: 'More',
    address: 'more',
  },

  // Search
  SEARCH_OPTIONS_STACK: {
    // Its pages aren't named here: they are the rows that say in: 'SEARCH_OPTIONS_STACK', from
    // SEARCH_OPTIONS_SCREEN to SELECT_DISTRICTS, each with a load of its own.
    load: () => import('./stacks/SearchOptionsStackNavigator').then(file => file.SearchOptionsStackNavigator),
    page: 'SearchOptions',
  },
  SEARCH_OPTIONS_SCREEN: {
    load: () => import('@zv/screens/search/options/SearchOptionsScreen').then(file => file.loadSearchOptionsScreen()),
    in: 'SEARCH_OPTIONS_STACK',
    title: 'tab_bar_search',
    page: 'SearchOptions',
  },
  SEARCH_BY_DISTRICT_SCREEN: {
    // The rows for district, area and HDB estate import one module, which is evaluated once, and
    // each takes a different loader from it. Moving placesScreens means changing all three.
    load: () => import('@zv/screens/search/pickers/placesScreens').then(file => file.loadSearchByDistrictScreen()),
    in: 'SEARCH_OPTIONS_STACK',
    title: 'search_by_district',
  },
  SEARCH_BY_AREA_SCREEN: {
    load: () => import('@zv/screens/search/pickers/placesScreens').then(file => file.loadSearchByAreaScreen()),
    in: 'SEARCH_OPTIONS_STACK',
    title: 'search_by_area',
  },
  SEARCH_BY_HDB_ESTATE_SCREEN: {
    load: () => import('@zv/screens/search/pickers/placesScreens').then(file => file.loadSearchByHDBEstateScreen()),
    in: 'SEARCH_OPTIONS_STACK',
    title: 'search_by_hdb',
  },
  SEARCH_PICK_LOCATION: {
    load: () => import('@zv/screens/search/pickers/PickLocationScreen').then(file => file.loadPickLocationScreen()),
    in: 'SEARCH_OPTIONS_STACK',
    title: 'pick_location',
  },
  SEARCH_BY_MRT: {
    load: () => import('@zv/screens/search/pickers/stations/MRTScreen').then(file => file.loadMRTScreen()),
    in: 'SEARCH_OPTIONS_STACK',
    title: 'search_by_mrt_title',
  },
  SEARCH_BY_MRT_CHOOSE_STATION: {
    // Unlike the other pickers it has a second parent, TABS_WRAPPER_STACK, so it can also be
    // opened without the search stack around it. It can't count on SEARCH_OPTIONS_SCREEN lying
    // beneath.
    load: () => import('@zv/screens/search/pickers/stations/MRTChooseStationScreen').then(file => file.loadMRTChooseStationScreen()),
    in: ['SEARCH_OPTIONS_STACK', 'TABS_WRAPPER_STACK'],
    title: 'choose_station_title',
  },
  SEARCH_BY_STATE: {
    load: () => import('@zv/screens/search/pickers/SearchByStateScreen').then(file => file.loadSearchByStateScreen()),
    in: 'SEARCH_OPTIONS_STACK',
    title: 'search_by_state',
  },
  SELECT_DISTRICTS: {
    load: () => import('@zv/screens/search/pickers/SelectDistrictsScreen').then(file => file.loadSelectDistrictsScreen()),
    in: 'SEARCH_OPTIONS_STACK',
    title: 'select_districts',
  },
  SEARCH_RESULT_HOME_STACK: {
    load: () => import('./stacks/SearchResultStackNavigator').then(file => file.SearchResultStackNavigator),
    // The page inside the stack knows better than the stack what is on show, so the focused page's
    // params come first. The stack's own params serve when there is no inner page or it has none,
    // and {} when neither has any. The two are never merged: with 'Homes' inside and 'Before'
    // outside, current is the inner object and 'Before' is gone.
    reopen: ({state, params}) => {
      const current: {searchCriteria?: unknown} = focused(state)?.params ?? params ?? {}
      // From {searchCriteria, headerTitle: 'Homes', handlers} withoutObjects leaves just the
      // title. The criteria then go back in under another key, storedCriteria, set last so that it
      // wins over a value of that name in the spread.
      return {...withoutObjects(current), storedCriteria: current.searchCriteria}
    },
  },
  SEARCH_RESULT: {
    // In the results stack, this page's params are what the stack's reopen reads. In the agent
    // stack, reopen looks at the stack's own params alone, so a reload there goes back to the
    // agent and not to these results.
    load: () => import('@zv/screens/search/results/SearchResultScreen').then(file => file.loadSearchResultScreen()),
    in: ['SEARCH_RESULT_HOME_STACK', 'AGENT_DETAILS_HOME_STACK_V2'],
  },
  FILTER: {
    load: () => import('@zv/screens/search/filters/FilterScreen').then(file => file.loadFilterScreen()),
    page: 'MoreFilters',
    // The criteria in the view model win over those the page was opened with;
    // params.searchCriteria serves when there is no view model or it holds none. hiddenFilters is
    // named by hand so that it comes back whatever withoutObjects makes of it, and a further
    // object among the params would need the same. params is read without a default, so this page
    // has to be opened with some.
    reopen: ({params}) => ({
      ...withoutObjects(params),
      hiddenFilters: params.hiddenFilters,
      storedCriteria: params.viewModel?.searchCriteria ?? params.searchCriteria,
    }),
  },
  MAP_SEARCH_SCREEN: {
    // Has no reopen, so with a criteria object in its params this page ends what a reload brings
    // back, and whatever lies above it goes as well. Of tabs, results, map and listing, the test
    // keeps tabs and results. To keep the map too, it would take a reopen here and a screen that
    // can start from what that returns.
    load: () => import('@zv/screens/map/MapSearchScreen').then(file => file.loadMapSearchScreen()),
    title: 'map_view',
    page: 'MapSearch',
  },
  NEW_HOMES_SCREEN: {
    load: () => import('@zv/screens/launches/NewHomesScreen').then(file => file.loadNewHomesScreen()),
    title: 'discover_new_launches',
    page: ['NewLaunches', 'NewHomeCore'],
    // This page can be opened without params, hence the {}. The criteria are looked for under two
    // names: searchCriteria when the page was opened with them, storedCriteria when a reload has
    // already brought it back through this function. Without the second name, two reloads in a row
    // would lose them.
    reopen: ({params = {}}) => ({...withoutObjects(params), storedCriteria: params.searchCriteria ?? params.storedCriteria}),
  },
  VERAVARIDU_HOME_STACK: {
    load: () => import('./stacks/VeravAriduStackNavigator').then(file => file.VeravAriduStackNavigator),
    page: 'VeravAridu',
  },
  VERAVARIDU_SCREEN: {
    load: () => import('@zv/screens/search/picks/PicksScreen').then(file => file.loadPicksScreen()),
    in: 'VERAVARIDU_HOME_STACK',
    title: 'veravaridu_header_title',
    page: 'VeravAridu',
  },
  STORIES_SCREEN: {load: () => import('@zv/screens/home/stories/StoriesScreen').then(file => file.loadStoriesScreen())},

  // Listings
  LISTING_DETAILS_STACK: {
    load: () => import('./stacks/ListingDetailsStackNavigator').then(file => file.ListingDetailsStackNavigator),
    // The listing shrinks to its id, so the page must be able to start from that alone; a link
    // gives it no more either. '#/listing/25000008' becomes {listing: {id: 25000008}}, and id.of
    // reads the same number back for the address. 'abc' gives NaN and '0' gives 0, both falsy, so
    // no params come of them. reopen, id.of and id.params have to agree on this nested shape.
    reopen: ({params}) => ({...withoutObjects(params), listing: {id: params.listing.id}}),
    address: 'listing',
    id: {of: ({listing}) => listing.id, params: id => (Number(id) ? {listing: {id: Number(id)}} : undefined)},
  },
  LISTING_DETAILS_SCREEN: {
    // withListingTexts gets the promise of the module, so the import is already under way when it
    // is called, and ListingScreen is read from what it returns. The rows for the galleries import
    // the same module without it.
    load: () => withListingTexts(import('@/feature/ldp')).then(file => file.ListingScreen),
    in: 'LISTING_DETAILS_STACK',
  },
  // One page shows homes and developers' projects; those are opened by a name of their own.
  DEVELOPER_PROJECT_SCREEN: {
    // Repeats the load of LISTING_DETAILS_SCREEN, the row that insteadOf points to. A change to
    // one load has to be made in the other, or homes and projects would no longer show the same
    // page.
    load: () => withListingTexts(import('@/feature/ldp')).then(file => file.ListingScreen),
    insteadOf: 'LISTING_DETAILS_SCREEN',
  },
  MEDIA_GALLERY_SCREEN: {
    // From here to FINANCE_FORM_SCREEN the rows have isPartOfListing and no in: the flag, not a
    // parent, is what ties them to a listing.
    load: () => import('@/feature/ldp').then(file => file.MediaGalleryScreen),
    page: 'ImmersiveGallery',
    isPartOfListing: true,
  },
  MEDIA_LISTING_SCREEN: {
    load: () => import('@/feature/ldp').then(file => file.MediaListingScreen),
    page: 'GridGallery',
    isPartOfListing: true,
  },
  AMENITIES_SCREEN: {
    load: () => import('@zv/screens/nearby/AmenitiesScreen').then(file => file.loadAmenitiesScreen()),
    title: 'nearby_places',
    page: 'FullScreenMap',
    isPartOfListing: true,
  },
  NEARBY_POI_SCREEN: {
    // Has the same title as AMENITIES_SCREEN; by name, just page tells the two apart, 'MapPoi'
    // here and 'FullScreenMap' there.
    load: () => import('@zv/screens/nearby/NearbyPoiScreen').then(file => file.loadNearbyPoiScreen()),
    title: 'nearby_places',
    page: 'MapPoi',
    isPartOfListing: true,
  },
  ADD_SAVED_LOCATION_SCREEN: {
    load: () => import('@zv/screens/nearby/add/AddSavedLocationScreen').then(file => file.loadAddSavedLocationScreen()),
    isPartOfListing: true,
  },
  POI_ADD_SAVED_LOCATION_SCREEN: {
    // Not the loader of ADD_SAVED_LOCATION_SCREEN: that one comes from the app's own nearby
    // folder, this one from the listing feature. A change to one doesn't reach the other.
    load: () => import('@/feature/ldp').then(file => file.loadPoiAddSavedLocationScreen()),
    isPartOfListing: true,
  },
  PRICE_INSIGHTS_SCREEN: {
    load: () => import('@zv/screens/insights/PriceInsightsScreen').then(file => file.loadPriceInsightsScreen()),
    page: 'PriceInsights',
    isPartOfListing: true,
    // Comes back with its plain params alone. That does as long as the page can start from them: a
    // new parameter that is an object would be gone after a reload, unless it is put back by hand
    // as in FILTER.
    reopen: ({params}) => withoutObjects(params),
  },
  TRANSACTION_HISTORY_SCREEN: {
    load: () => import('@zv/screens/insights/TransactionHistoryScreen').then(file => file.loadTransactionHistoryScreen()),
    isPartOfListing: true,
  },
  PROJECT_INSIGHT_SCREEN: {
    load: () => import('@zv/screens/insights/project/ProjectInsightScreen').then(file => file.loadProjectInsightScreen()),
    page: 'ProjectInsights',
    isPartOfListing: true,
    // The same rule as for PRICE_INSIGHTS_SCREEN: what this page needs to start has to be among
    // its plain params.
    reopen: ({params}) => withoutObjects(params),
  },
  FINANCE_FORM_SCREEN: {
    // FINANCIAL_DETAILS_SCREEN has the same loader and the same page. The one difference is
    // isPartOfListing, so the two rows can't be merged without losing it on one side.
    load: () => import('@/feature/ldp').then(file => file.loadFinanceFormScreen()),
    page: 'FinancialDetails',
    isPartOfListing: true,
  },

  // Enquiries
  ENQUIRY_STACK: {
    // opensOn names SEND_ENQUIRY_SCREEN although EMAIL_AGENT_SCREEN is the first row that belongs
    // to this stack. The first page is thus stated here and not to be read from the order of the
    // rows.
    load: () => import('./stacks/EnquiryStackNavigator').then(file => file.EnquiryStackNavigator),
    opensOn: 'SEND_ENQUIRY_SCREEN',
  },
  EMAIL_AGENT_SCREEN: {
    // One module serves this row and the next through two loaders, and both have the title
    // 'send_enquiry', so page keeps them apart. Where page is a list, the row's own name comes
    // first; the second, 'Agent-Engagement', is shared with the rows for agents.
    load: () => import('@zv/screens/enquiries/form/SendEnquiryScreen').then(file => file.loadEmailAgentScreen()),
    in: 'ENQUIRY_STACK',
    title: 'send_enquiry',
    page: ['EmailAgent', 'Agent-Engagement'],
  },
  SEND_ENQUIRY_SCREEN: {
    load: () => import('@zv/screens/enquiries/form/SendEnquiryScreen').then(file => file.loadSendEnquiryScreen()),
    in: 'ENQUIRY_STACK',
    title: 'send_enquiry',
    page: ['SendEnquiry', 'Agent-Engagement'],
  },
  OTP_SCREEN: {
    // Belongs to the enquiry stack and to the login stack alike, so the screen can't assume which
    // of the two lies around it or which page comes before it.
    load: () => import('@zv/screens/login/OtpScreen').then(file => file.loadOtpScreen()),
    in: ['ENQUIRY_STACK', 'LOGIN_STACK_NAVIGATOR'],
  },
  LEAD_OTP_SUCCESS_SCREEN: {
    // Hangs on ROOT, beside TABS_WRAPPER_STACK and outside ENQUIRY_STACK, so it doesn't depend on
    // the enquiry stack still being open.
    load: () => import('@zv/screens/enquiries/LeadOtpSuccessScreen').then(file => file.loadLeadOtpSuccessScreen()),
    in: 'ROOT',
  },
  MY_ENQUIRIES_SCREEN: {
    // Stands among the enquiries but lives in SETTINGS_STACK. The headings of this table group
    // rows by subject; the parent is what in says.
    load: () => import('@zv/screens/enquiries/list/MyEnquiriesScreen').then(file => file.loadMyEnquiriesScreen()),
    in: 'SETTINGS_STACK',
    title: 'my_enquiries',
    page: 'MyEnquiry',
  },
  RENTER_PROFILE_SCREEN: {
    load: () => import('@zv/screens/web-pages/RenterProfileScreen').then(file => file.RenterProfileScreen),
    title: 'renter_profile',
    page: 'UserRenterProfile',
    reportsItself: true,
  },

  // Agents
  FIND_AGENT_STACK_NAVIGATOR: {
    load: () => import('./stacks/FindAgentNavigator').then(file => file.FindAgentNavigator),
    opensOn: 'FIND_AGENT_LANDING_SCREEN',
    address: 'agents',
    // Brings back the page that was in front inside the stack, as nested params. With
    // AGENT_SUBCATEGORY_SCREEN focused the result is {screen: 'AGENT_SUBCATEGORY_SCREEN', params,
    // initial: false}; React Navigation takes initial: false to mean that the stack's first screen
    // lies beneath, so that back leads there. With no inner page the result is {}, and the stack
    // starts afresh. The inner params are passed on as they are, without withoutObjects.
    reopen({state}) {
      const {name: screen, params} = focused(state) ?? {}
      return screen ? {screen, params, initial: false} : {}
    },
  },
  FIND_AGENT_LANDING_SCREEN: {
    load: () => import('@zv/screens/agents/find/FindAgentLandingScreen').then(file => file.loadFindAgentLandingScreen()),
    in: 'FIND_AGENT_STACK_NAVIGATOR',
    title: 'find_agents',
    page: ['FindAgent', 'Agent-Engagement'],
  },
  AGENT_SUBCATEGORY_SCREEN: {
    load: () => import('@zv/screens/agents/find/AgentSubcategoryScreen').then(file => file.loadAgentSubcategoryScreen()),
    in: 'FIND_AGENT_STACK_NAVIGATOR',
    title: 'find_agents',
    page: ['AgentSubcategory', 'Agent-Engagement'],
  },
  AGENT_SEARCH_RESULTS_SCREEN: {
    load: () => import('@zv/screens/agents/find/AgentSearchResultsScreen').then(file => file.loadAgentSearchResultsScreen()),
    in: 'FIND_AGENT_STACK_NAVIGATOR',
    title: 'find_agents',
    page: ['AgentSearchResult', 'Agent-Engagement'],
  },
  AGENT_DETAILS: {
    // The navigator of AGENT_DETAILS_HOME_STACK, here as a page inside the search for agents. A
    // change to AgentProfileNavigator shows in both places.
    load: () => import('./stacks/AgentProfileNavigator').then(file => file.AgentProfileNavigator),
    in: 'FIND_AGENT_STACK_NAVIGATOR',
    page: 'AgentDirectoryDetail',
    reportsItself: true,
  },
  AGENT_DETAILS_HOME_STACK: {
    load: () => import('./stacks/AgentProfileNavigator').then(file => file.AgentProfileNavigator),
    opensOn: 'AGENT_PROFILE_SCREEN',
    // Looks at the stack's params and not at its state, so a page opened inside the profile, such
    // as a video, isn't brought back: the stack starts again from its first page.
    reopen: ({params}) => withoutObjects(params),
    page: 'AgentDirectoryDetail',
    reportsItself: true,
  },
  AGENT_DETAILS_HOME_STACK_V2: {
    load: () => import('./stacks/AgentProfileNavigatorNew').then(file => file.AgentProfileNavigatorNew),
    opensOn: 'AGENT_PROFILE_SCREEN_V2',
    page: 'AgentDirectoryDetail',
    reportsItself: true,
    // Relies on withoutObjects leaving agentId in place, since id.of reads it for the address.
    // '#/agent/42' gives {agentId: 42}, while 'x' (NaN) and '0' are falsy and give no params. The
    // id lies flat in the params here, not nested as a listing's does. The address 'agents' is
    // another one: it belongs to FIND_AGENT_STACK_NAVIGATOR and has no id.
    reopen: ({params}) => withoutObjects(params),
    address: 'agent',
    id: {of: ({agentId}) => agentId, params: id => (Number(id) ? {agentId: Number(id)} : undefined)},
  },
  AGENT_PROFILE_SCREEN_V2: {
    // Has no in of its own, just insteadOf, which points to the next row, and that one lists both
    // agent stacks. AGENT_DETAILS_HOME_STACK_V2 opens on this name, so neither row can go without
    // the other being looked at.
    load: () => import('@/feature/agents').then(file => file.loadAgentProfileScreen()),
    insteadOf: 'AGENT_PROFILE_SCREEN',
  },
  AGENT_PROFILE_SCREEN: {
    load: () => import('@zv/screens/agents/profile/AgentProfileScreen').then(file => file.loadAgentProfileScreen()),
    in: ['AGENT_DETAILS_HOME_STACK', 'AGENT_DETAILS_HOME_STACK_V2'],
    title: 'find_agents',
    page: ['AgentDirectoryDetail', 'Agent-Engagement'],
    reportsItself: true,
  },
  AGENT_OPERATES_DETAILS_SCREEN: {
    // This page and the two after it belong to AGENT_DETAILS_HOME_STACK alone. The V2 stack has a
    // set of its own, from ACTIVE_LISTINGS_MAP_SCREEN to POST_SCREEN, so a route from one set
    // isn't a page of the other stack.
    load: () => import('@zv/screens/agents/profile/AgentOperatesDetailsScreen').then(file => file.AgentOperatesDetailsScreen),
    in: 'AGENT_DETAILS_HOME_STACK',
    page: ['AgentOperatesDetails', 'Agent-Engagement'],
  },
  ABOUT_AGENT_SCREEN: {
    load: () => import('@zv/screens/agents/profile/AboutAgentScreen').then(file => file.AboutAgentScreen),
    in: 'AGENT_DETAILS_HOME_STACK',
    page: ['AboutAgent', 'Agent-Engagement'],
  },
  AGENT_VIDEO_SCREEN: {
    load: () => import('@zv/screens/agents/profile/AgentVideoScreen').then(file => file.AgentVideoScreen),
    in: 'AGENT_DETAILS_HOME_STACK',
    page: ['AgentVideo', 'Agent-Engagement'],
  },
  AGENT_REVIEWS_STACK_NAVIGATOR: {
    // Reviews can be shown in two ways: as this stack, which opens on AGENT_REVIEWS_SCREEN, or as
    // that screen placed straight into an agent stack. Both agent stacks allow either;
    // TABS_WRAPPER_STACK has just the stack.
    load: () => import('./stacks/AgentReviewsStackNavigator').then(file => file.AgentReviewsStackNavigator),
    opensOn: 'AGENT_REVIEWS_SCREEN',
    in: ['TABS_WRAPPER_STACK', 'AGENT_DETAILS_HOME_STACK', 'AGENT_DETAILS_HOME_STACK_V2'],
  },
  AGENT_REVIEWS_SCREEN: {
    load: () => import('@zv/screens/agents/reviews/AgentReviewsScreen').then(file => file.loadAgentReviewsScreen()),
    in: ['AGENT_REVIEWS_STACK_NAVIGATOR', 'AGENT_DETAILS_HOME_STACK', 'AGENT_DETAILS_HOME_STACK_V2'],
    page: ['AgentReviews', 'Agent-Engagement'],
  },
  ACTIVE_LISTINGS_MAP_SCREEN: {
    // The rows from here to POST_SCREEN import the same module as AGENT_PROFILE_SCREEN_V2, and
    // each asks it for a different loader. Once one of them has been opened, import() gives the
    // others the module it already has.
    load: () => import('@/feature/agents').then(file => file.loadActiveListingsMapScreen()),
    in: 'AGENT_DETAILS_HOME_STACK_V2',
  },
  AWARDS_SCREEN: {
    load: () => import('@/feature/agents').then(file => file.loadAwardsScreen()),
    in: 'AGENT_DETAILS_HOME_STACK_V2',
    title: 'awards_header_title',
  },
  COVER_MEDIA_SCREEN: {
    load: () => import('@/feature/agents').then(file => file.loadCoverMediaScreen()),
    in: 'AGENT_DETAILS_HOME_STACK_V2',
  },
  PROFILE_PHOTO_SCREEN: {
    load: () => import('@/feature/agents').then(file => file.loadProfilePhotoScreen()),
    in: 'AGENT_DETAILS_HOME_STACK_V2',
  },
  TRANSACTION_SCREEN: {
    load: () => import('@/feature/agents').then(file => file.loadTransactionScreen()),
    in: 'AGENT_DETAILS_HOME_STACK_V2',
  },
  TERMS_AND_CONDITIONS_SCREEN: {
    load: () => import('@/feature/agents').then(file => file.loadTermsAndConditionsScreen()),
    in: 'AGENT_DETAILS_HOME_STACK_V2',
  },
  POST_SCREEN: {
    load: () => import('@/feature/agents').then(file => file.loadPostScreen()),
    in: 'AGENT_DETAILS_HOME_STACK_V2',
  },

  // What a user keeps
  MY_SHORTLIST_STACK_NAVIGATOR: {
    load: () => import('./stacks/MyShortlistStackNavigator').then(file => file.MyShortlistStackNavigator),
    page: 'Shortlist',
  },
  SHORTLIST: {
    load: () => import('@zv/screens/saved/shortlist/ShortlistScreen').then(file => file.loadShortlistScreen()),
    in: 'MY_SHORTLIST_STACK_NAVIGATOR',
    title: 'my_shortlist',
    page: 'Shortlist',
  },
  MY_SAVED_SEARCHES_SCREEN: {
    // Can lie straight on TABS_WRAPPER_STACK or inside the settings, so what back leads to depends
    // on where it was opened.
    load: () => import('@zv/screens/saved/searches/MySavedSearchesScreen').then(file => file.loadMySavedSearchesScreen()),
    in: ['TABS_WRAPPER_STACK', 'SETTINGS_STACK'],
    title: 'my_saved_searches',
    page: 'SavedSearch',
  },
  MY_WATCHLISTS_SCREEN: {
    load: () => import('@zv/screens/saved/watch-lists/MyWatchListsScreen').then(file => file.loadMyWatchListsScreen()),
    title: 'watch_lists',
    page: 'WatchLists',
  },
  HIDDEN_PROPERTIES: {
    load: () => import('@zv/screens/saved/hidden/HiddenProperties').then(file => file.loadHiddenProperties()),
    title: 'hidden_listings',
    page: 'ManageHiddenListings',
  },
  VALUE_EDIT_SCREEN: {load: () => import('@zv/screens/saved/ValueEditScreen').then(file => file.ValueEditScreen)},

  // Account
  LOGIN_STACK_NAVIGATOR: {
    // Gets its stack by calling loadLoginStack(), where the other stacks of this table hand over
    // an exported component. It hangs on ROOT, so a login lies beside the tabs' wrapper and not
    // within it.
    load: () => import('./stacks/LoginStackNavigator').then(file => file.loadLoginStack()),
    in: 'ROOT',
  },
  LOGIN: {
    load: () => import('@zv/screens/login/LoginScreen').then(file => file.LoginScreen),
    in: 'LOGIN_STACK_NAVIGATOR',
    screenName: 'Login',
  },
  SIGN_UP_SCREEN: {
    load: () => import('@zv/screens/login/SignUpScreen').then(file => file.SignUpScreen),
    in: 'LOGIN_STACK_NAVIGATOR',
    title: 'signup_for_new_account',
    screenName: 'Sign Up',
  },
  SET_PASSWORD_SCREEN: {
    load: () => import('@zv/screens/login/SetPasswordScreen').then(file => file.SetPasswordScreen),
    in: 'LOGIN_STACK_NAVIGATOR',
    title: 'your_account_is_ready',
  },
  LOGIN_WITH_PASSWORD_SCREEN: {
    load: () => import('@zv/screens/login/LoginWithPasswordScreen').then(file => file.LoginWithPasswordScreen),
    in: 'LOGIN_STACK_NAVIGATOR',
    title: 'login_with_password_header_title',
  },
  RESET_PASSWORD_SCREEN: {
    load: () => import('@zv/screens/login/ResetPasswordScreen').then(file => file.ResetPasswordScreen),
    in: 'LOGIN_STACK_NAVIGATOR',
    title: 'reset_password',
  },
  PRIVACY_POLICY_LOGIN: {
    // ViewPrivacyPolicyScreen goes by two names: this one on ROOT and in the login stack,
    // VIEW_PRIVACY_POLICY_SCREEN in help and in an agent's profile. A key has one row and one set
    // of parents, so the name to open is the one that belongs to the stack the user is in.
    load: () => import('@zv/screens/web-pages/ViewPrivacyPolicyScreen').then(file => file.ViewPrivacyPolicyScreen),
    in: ['ROOT', 'LOGIN_STACK_NAVIGATOR'],
    title: 'privacy_policy',
  },
  TERMS_OF_SERVICE_LOGIN: {
    // Also one component under two names; TERMS_OF_SERVICE_SCREEN is its name in the help stack.
    // Outside the login it hangs on TABS_WRAPPER_STACK, where the privacy policy hangs on ROOT.
    load: () => import('@zv/screens/web-pages/TermsOfServiceScreen').then(file => file.TermsOfServiceScreen),
    in: ['TABS_WRAPPER_STACK', 'LOGIN_STACK_NAVIGATOR'],
    title: 'terms_of_service',
  },
  PROFILE: {
    load: () => import('@zv/screens/web-pages/ProfileScreen').then(file => file.ProfileScreen),
    title: 'my_profile',
    page: 'Profile',
  },
  SETTINGS_STACK: {load: () => import('./stacks/SettingsStackNavigator').then(file => file.SettingsStackNavigator)},
  SETTINGS_SCREEN: {
    load: () => import('@zv/screens/account/settings/SettingsScreen').then(file => file.SettingsScreen),
    in: 'SETTINGS_STACK',
    title: 'settings',
    screenName: 'Settings',
  },
  DELETE_ACCOUNT_SCREEN: {
    load: () => import('@zv/screens/account/settings/DeleteAccountScreen').then(file => file.loadDeleteAccountScreen()),
    in: 'SETTINGS_STACK',
    title: 'delete_account',
  },
  LANGUAGE_PREFERENCES_SCREEN: {
    load: () => import('@zv/screens/account/settings/LanguagePreferencesScreen').then(file => file.loadLanguagePreferencesScreen()),
    in: 'SETTINGS_STACK',
    title: 'language_preferences',
  },
  ENQUIRY_PREFERENCES_SCREEN: {
    load: () => import('@zv/screens/account/settings/EnquiryPreferencesScreen').then(file => file.loadEnquiryPreferencesScreen()),
    in: 'SETTINGS_STACK',
    title: 'enquiry_preferences',
    page: 'EnquiryPreference',
  },
  EMAIL_PREFERENCES_SCREEN: {
    load: () => import('@zv/screens/web-pages/EmailPreferencesScreen').then(file => file.EmailPreferencesScreen),
    in: 'SETTINGS_STACK',
    title: 'email_preferences',
  },
  NOTIFICATIONS_SCREEN: {
    // isForDevelopers is set on this row and the next, and on no other.
    load: () => import('./developer/NotificationsList').then(file => file.NotificationsList),
    in: ['TABS_WRAPPER_STACK', 'SETTINGS_STACK'],
    title: 'content_cards_origin',
    isForDevelopers: true,
  },
  DEVELOPER_OPTIONS: {
    load: () => import('./developer/DeveloperScreen').then(file => file.DeveloperScreen),
    in: ['TABS_WRAPPER_STACK', 'SETTINGS_STACK'],
    title: 'developer_options',
    isForDevelopers: true,
    address: 'developer',
    // The test expects '#/developer' to lead here and back to the same address, and a link brings
    // no params, so the page must be able to start without them. After a reload it gets its plain
    // ones again.
    reopen: ({params}) => withoutObjects(params),
  },

  // Help
  HELP_AND_SUPPORT_STACK_NAVIGATOR: {
    load: () => import('./stacks/HelpAndSupportStackNavigator').then(file => file.HelpAndSupportStackNavigator),
  },
  HELP_AND_SUPPORT_SCREEN: {
    load: () => import('@zv/screens/help/HelpAndSupportScreen').then(file => file.loadHelpAndSupportScreen()),
    in: 'HELP_AND_SUPPORT_STACK_NAVIGATOR',
    title: 'help_support',
    screenName: 'Help and Support',
  },
  TERMS_OF_SERVICE_SCREEN: {
    load: () => import('@zv/screens/web-pages/TermsOfServiceScreen').then(file => file.TermsOfServiceScreen),
    in: 'HELP_AND_SUPPORT_STACK_NAVIGATOR',
    title: 'terms_of_service',
  },
  ABOUT_US_SCREEN: {
    load: () => import('@zv/screens/web-pages/AboutUsScreen').then(file => file.AboutUsScreen),
    in: 'HELP_AND_SUPPORT_STACK_NAVIGATOR',
    title: 'about_us',
  },
  PROPERTY_GUIDES_SCREEN: {
    // Isn't in the help stack, unlike its neighbours. It names no parent, just like
    // MAP_SEARCH_SCREEN, which the test has directly in TABS_WRAPPER_STACK.
    load: () => import('@zv/screens/web-pages/PropertyGuidesScreen').then(file => file.PropertyGuidesScreen),
    title: 'property_guides',
  },
  FEEDBACK_SCREEN: {
    load: () => import('@zv/screens/web-pages/FeedbackScreen').then(file => file.FeedbackScreen),
    in: 'HELP_AND_SUPPORT_STACK_NAVIGATOR',
    title: 'feedback',
  },
  VIEW_PRIVACY_POLICY_SCREEN: {
    load: () => import('@zv/screens/web-pages/ViewPrivacyPolicyScreen').then(file => file.ViewPrivacyPolicyScreen),
    in: ['HELP_AND_SUPPORT_STACK_NAVIGATOR', 'AGENT_DETAILS_HOME_STACK'],
    title: 'privacy_policy',
  },
  CLOURFLARE_ERROR_SCREEN: {
    // Has a screenName and no page, as LOGIN and SETTINGS_SCREEN do; MY_ACTIVITIES_TAB is the one
    // row with both.
    load: () => import('./bot-protection/CloudFlareErrorScreen').then(file => file.CloudFlareErrorScreen),
    screenName: 'Blocked',
  },

  // Selling, values and money
  HOME_SELLER_SCREEN: {
    load: () => import('@zv/screens/web-pages/HomeSellerScreen').then(file => file.HomeSellerScreen),
    title: 'home_seller',
    page: ['HomeSeller', 'SellerEngagement'],
  },
  HOME_VALUE_TOOL_SCREEN: {
    load: () => import('@zv/screens/web-pages/HomeValueToolScreen').then(file => file.HomeValueToolScreen),
    title: 'home_value',
    page: ['HomeValue', 'HomeOwnerEngagement'],
  },
  SELLER_PROPERTY_SEARCH_SCREEN: {
    // A second export from the file of HOME_SELLER_SCREEN, under the same title. The first name in
    // page tells the two apart, and 'SellerEngagement' is common to them.
    load: () => import('@zv/screens/web-pages/HomeSellerScreen').then(file => file.SellerPropertySearchScreen),
    title: 'home_seller',
    page: ['SellerPropertySearch', 'SellerEngagement'],
  },
  // The same form, opened from elsewhere than a listing.
  FINANCIAL_DETAILS_SCREEN: {
    load: () => import('@/feature/ldp').then(file => file.loadFinanceFormScreen()),
    page: 'FinancialDetails',
  },
  LOAN_RESULTS_SCREEN: {
    // The one loan page with an address. The address has no id, so a link brings nothing along,
    // and the page has to start without params. The other rows titled 'compare_loans' can't be
    // reached that way.
    load: () => import('@zv/screens/finance/loans/results/LoanResultsScreen').then(file => file.loadLoanResultsScreen()),
    title: 'compare_loans',
    page: ['LoanResults', 'MortgageEngagement'],
    address: 'loans',
  },
  LOAN_DETAILS_SCREEN: {
    load: () => import('@zv/screens/finance/loans/LoanDetailsScreen').then(file => file.loadLoanDetailsScreen()),
    title: 'compare_loans',
    page: ['LoanDetails', 'MortgageEngagement'],
  },
  LOAN_RESULTS_ENQUIRY_SCREEN: {
    load: () => import('@zv/screens/finance/loans/LoanResultsEnquiryScreen').then(file => file.loadLoanResultsEnquiryScreen()),
    title: 'compare_loans',
    page: ['LoanEnquiry', 'MortgageEngagement'],
  },
  LOAN_RESULTS_FILTER_SCREEN: {
    load: () => import('@zv/screens/finance/loans/filter/LoanResultsFilterScreen').then(file => file.loadLoanResultsFilterScreen()),
    title: 'compare_loans',
    page: ['LoanFilter', 'MortgageEngagement'],
  },
  HOME_FINANCE_SCREEN: {
    load: () => import('@zv/screens/web-pages/HomeFinanceScreen').then(file => file.HomeFinanceScreen),
    title: 'home_finance',
    page: ['HomeFinance', 'MortgageEngagement'],
  },
  AFFORDABILITY_CALCULATOR_SCREEN: {
    load: () => import('@zv/screens/web-pages/AffordabilityCalculatorScreen').then(file => file.AffordabilityCalculatorScreen),
    title: 'affordability_calculator',
    page: ['AffordabilityCalculator', 'MortgageEngagement'],
  },
  REFINANCING_TOOL_SCREEN: {
    load: () => import('@zv/screens/web-pages/RefinancingToolScreen').then(file => file.RefinancingToolScreen),
    title: 'refinancing_tool',
    page: ['RefinancingTool', 'MortgageEngagement'],
  },
  MORTGAGE_BENEFITS_SCREEN: {
    // Can be reached by its address, without an id. The four approval rows that follow have the
    // same title but no address, so a link leads here and not to one of them.
    load: () => import('@zv/screens/finance/approval/MortgageBenefitsScreen').then(file => file.loadMortgageBenefitsScreen()),
    title: 'loan_approval',
    page: ['MortgageBenefits', 'MortgageEngagement'],
    address: 'mortgage',
  },
  IN_PRINCIPLE_APPROVAL_LANDING_SCREEN: {
    // The table knows no order among the approval pages. That one leads to the next is up to the
    // screens.
    load: () =>
      import('@zv/screens/finance/approval/InPrincipleApprovalLandingScreen').then(file => file.loadInPrincipleApprovalLandingScreen()),
    title: 'loan_approval',
    page: ['LoanApprovalLanding', 'MortgageEngagement'],
  },
  IN_PRINCIPLE_APPROVAL_ON_BOARDING_SCREEN: {
    load: () =>
      import('@zv/screens/finance/approval/InPrincipleApprovalOnBoardingScreen').then(file =>
        file.loadInPrincipleApprovalOnBoardingScreen(),
      ),
    title: 'loan_approval',
    page: ['LoanApprovalOnBoarding', 'MortgageEngagement'],
  },
  IN_PRINCIPLE_APPROVAL_ENQUIRY_SCREEN: {
    load: () =>
      import('@zv/screens/finance/approval/InPrincipleApprovalEnquiryScreen').then(file => file.loadInPrincipleApprovalEnquiryScreen()),
    title: 'loan_approval',
    page: ['LoanApprovalEnquiry', 'MortgageEngagement'],
  },
  IN_PRINCIPLE_APPROVAL_RESULT_SCREEN: {
    load: () =>
      import('@zv/screens/finance/approval/InPrincipleApprovalResultScreen').then(file => file.loadInPrincipleApprovalResultScreen()),
    title: 'loan_approval',
    page: ['LoanApprovalResult', 'MortgageEngagement'],
  },
  ELIGIBILITY_TOOL_SCREEN: {
    load: () => import('@zv/screens/web-pages/EligibilityToolScreen').then(file => file.EligibilityToolScreen),
    title: 'mortgages',
    page: ['EligibilityTool', 'MortgageEngagement'],
  },
  PRE_QUALIFICATION_TOOL_SCREEN: {
    // From LOAN_RESULTS_SCREEN to here the rows name no parent and have 'MortgageEngagement'
    // second in page; a new page of this group needs both to match.
    load: () => import('@zv/screens/web-pages/PreQualificationToolScreen').then(file => file.PreQualificationToolScreen),
    title: 'pre_qualification_tool',
    page: ['PreQualificationTool', 'MortgageEngagement'],
  },
}
