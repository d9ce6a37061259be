/*
 * Sorts routes for the counting of screen views. Two tables turn a route into the name that events
 * use, two lists pick out the routes that are counted with a listing or report themselves, and one
 * more table gathers routes under a category. All of them take their routes from ROUTES, so a
 * changed value there follows along, while a new route is absent until somebody adds it. A route
 * may stand in several: AGENT_PROFILE_SCREEN has an origin, reports itself and falls under
 * AgentEngagement.
 */
import type {AnalyticOrigin} from '@/core/constants/analytics'
import {ROUTES, type RouteName} from '@zv/base/routes/routes'
import type {SearchCategory, ViewScreenCategory} from '@zv/analytics/vocabulary/categories'

/**
 * With Partial, looking up a route that has no row is typed as possibly undefined, so the compiler
 * makes readers deal with that case. Readonly holds at compile time only; the objects are not
 * frozen.
 */
type ByRoute<Value> = Readonly<Partial<Record<RouteName, Value>>>

/** Screens that are counted by name only. */
export const NAVIGATION_ROUTE_NAME_TO_ANALYTICS_SCREEN_MAP: ByRoute<string> = {
  [ROUTES.MY_ACTIVITIES_TAB]: 'My Activities',
  [ROUTES.LOGIN]: 'Login',
  [ROUTES.SIGN_UP_SCREEN]: 'Sign Up',
  [ROUTES.SETTINGS_SCREEN]: 'Settings',
  [ROUTES.HELP_AND_SUPPORT_SCREEN]: 'Help and Support',
  [ROUTES.CLOURFLARE_ERROR_SCREEN]: 'Blocked',
}

/** A stack shows up before its first screen and counts as that one, or the screen would not know where the user came from. */
export const NAVIGATION_ROUTE_NAME_TO_ANALYTICS_ORIGIN_MAP: ByRoute<AnalyticOrigin> = {
  [ROUTES.HOME_TAB]: 'HomePage',
  [ROUTES.HOME]: 'HomePage',
  [ROUTES.MY_ACTIVITIES_TAB]: 'MyActivities',
  [ROUTES.MORE_TAB]: 'More',
  [ROUTES.PROFILE]: 'Profile',

  [ROUTES.SEARCH_TAB]: 'SearchOptions',
  [ROUTES.SEARCH_OPTIONS_STACK]: 'SearchOptions',
  [ROUTES.SEARCH_OPTIONS_TAB_STACK]: 'SearchOptions',
  [ROUTES.SEARCH_OPTIONS_SCREEN]: 'SearchOptions',
  [ROUTES.FILTER]: 'MoreFilters',
  [ROUTES.MAP_SEARCH_SCREEN]: 'MapSearch',
  [ROUTES.NEW_HOMES_SCREEN]: 'NewLaunches',
  [ROUTES.VERAVARIDU_HOME_STACK]: 'VeravAridu',
  [ROUTES.VERAVARIDU_SCREEN]: 'VeravAridu',

  [ROUTES.MEDIA_GALLERY_SCREEN]: 'ImmersiveGallery',
  [ROUTES.MEDIA_LISTING_SCREEN]: 'GridGallery',
  [ROUTES.AMENITIES_SCREEN]: 'FullScreenMap',
  [ROUTES.NEARBY_POI_SCREEN]: 'MapPoi',
  [ROUTES.PRICE_INSIGHTS_SCREEN]: 'PriceInsights',
  [ROUTES.PROJECT_INSIGHT_SCREEN]: 'ProjectInsights',
  [ROUTES.FINANCE_FORM_SCREEN]: 'FinancialDetails',
  [ROUTES.FINANCIAL_DETAILS_SCREEN]: 'FinancialDetails',

  [ROUTES.MY_SHORTLIST_TAB]: 'Shortlist',
  [ROUTES.MY_SHORTLIST_STACK_NAVIGATOR]: 'Shortlist',
  [ROUTES.SHORTLIST]: 'Shortlist',
  [ROUTES.MY_SAVED_SEARCHES_SCREEN]: 'SavedSearch',
  [ROUTES.MY_WATCHLISTS_SCREEN]: 'WatchLists',
  [ROUTES.MY_ENQUIRIES_SCREEN]: 'MyEnquiry',
  [ROUTES.HIDDEN_PROPERTIES]: 'ManageHiddenListings',
  [ROUTES.RENTER_PROFILE_SCREEN]: 'UserRenterProfile',
  [ROUTES.ENQUIRY_PREFERENCES_SCREEN]: 'EnquiryPreference',

  [ROUTES.AGENT_SEARCH_RESULTS_SCREEN]: 'AgentSearchResult',
  [ROUTES.AGENT_DETAILS]: 'AgentDirectoryDetail',
  [ROUTES.AGENT_DETAILS_HOME_STACK]: 'AgentDirectoryDetail',
  [ROUTES.AGENT_DETAILS_HOME_STACK_V2]: 'AgentDirectoryDetail',
  [ROUTES.AGENT_PROFILE_SCREEN]: 'AgentDirectoryDetail',
}

/** They open from a listing's page and are counted with it. */
export const LISTING_DETAILS_SCREENS: readonly RouteName[] = [
  ROUTES.MEDIA_GALLERY_SCREEN,
  ROUTES.MEDIA_LISTING_SCREEN,
  ROUTES.AMENITIES_SCREEN,
  ROUTES.NEARBY_POI_SCREEN,
  ROUTES.ADD_SAVED_LOCATION_SCREEN,
  ROUTES.POI_ADD_SAVED_LOCATION_SCREEN,
  ROUTES.PRICE_INSIGHTS_SCREEN,
  ROUTES.PROJECT_INSIGHT_SCREEN,
  ROUTES.FINANCE_FORM_SCREEN,
]

/** Their screens report themselves, with what only they know. */
export const ACCUSTOMED_VIEW_SCREEN_TRACKING_LIST: readonly RouteName[] = [
  ROUTES.MY_ACTIVITIES_TAB,
  ROUTES.AGENT_DETAILS,
  ROUTES.AGENT_DETAILS_HOME_STACK,
  ROUTES.AGENT_PROFILE_SCREEN,
  ROUTES.RENTER_PROFILE_SCREEN,
]

/**
 * Written by category, so that a new screen is one more item in a list. No key of ROUTES stands in
 * two lists. If one did, a search that stops at the first match would give it the category that
 * stands higher up. A route in none of them, such as MY_ACTIVITIES_TAB, has no category here.
 */
const categories: Partial<Record<ViewScreenCategory | SearchCategory, readonly RouteName[]>> = {
  AgentEngagement: [
    ROUTES.AGENT_PROFILE_SCREEN,
    ROUTES.FIND_AGENT_LANDING_SCREEN,
    ROUTES.AGENT_SUBCATEGORY_SCREEN,
    ROUTES.AGENT_SEARCH_RESULTS_SCREEN,
    ROUTES.AGENT_VIDEO_SCREEN,
    ROUTES.ABOUT_AGENT_SCREEN,
    ROUTES.AGENT_OPERATES_DETAILS_SCREEN,
    ROUTES.AGENT_REVIEWS_SCREEN,
    ROUTES.SEND_ENQUIRY_SCREEN,
    ROUTES.EMAIL_AGENT_SCREEN,
  ],
  MortgageEngagement: [
    ROUTES.AFFORDABILITY_CALCULATOR_SCREEN,
    ROUTES.REFINANCING_TOOL_SCREEN,
    ROUTES.MORTGAGE_BENEFITS_SCREEN,
    ROUTES.IN_PRINCIPLE_APPROVAL_ON_BOARDING_SCREEN,
    ROUTES.IN_PRINCIPLE_APPROVAL_RESULT_SCREEN,
    ROUTES.IN_PRINCIPLE_APPROVAL_ENQUIRY_SCREEN,
    ROUTES.IN_PRINCIPLE_APPROVAL_LANDING_SCREEN,
    ROUTES.LOAN_RESULTS_SCREEN,
    ROUTES.LOAN_DETAILS_SCREEN,
    ROUTES.LOAN_RESULTS_ENQUIRY_SCREEN,
    ROUTES.LOAN_RESULTS_FILTER_SCREEN,
    ROUTES.ELIGIBILITY_TOOL_SCREEN,
    ROUTES.PRE_QUALIFICATION_TOOL_SCREEN,
  ],
  HomeOwnerEngagement: [ROUTES.HOME_VALUE_TOOL_SCREEN],
  NewHomeCore: [ROUTES.NEW_HOMES_SCREEN],
  SellerEngagement: [ROUTES.HOME_SELLER_SCREEN, ROUTES.SELLER_PROPERTY_SEARCH_SCREEN],
}

/**
 * Object.entries types its keys as plain strings, and the cast gives them back their category
 * names. The pairs keep the order from above: the first is AgentEngagement with its ten routes,
 * the last SellerEngagement with two. To find the category of a route, search for the pair whose
 * list includes it: HOME_VALUE_TOOL_SCREEN leads to HomeOwnerEngagement.
 */
export const CATEGORIES_BY_ROUTE = Object.entries(categories) as [ViewScreenCategory | SearchCategory, readonly RouteName[]][]
