import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import type {EnquiryType, LeadType} from '@/core/enquiry/enquiryTypes'
import type {FinanceFormParams, PoiAddSavedLocationParams} from '@/feature/ldp'
import type {LeadLocation} from '@zv/analytics/trackedTypes'
import type {LoginProductSource} from '@zv/analytics/vocabulary/login'
import type {CoreProductSource} from '@zv/analytics/vocabulary/positions'
import type {ROUTES, RouteKey, RouteParams} from '@zv/base/routes/routes'
import type {CriteriaRecord, SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {SearchOrigin} from '@zv/criteria/searchOrigins'
import type {Agent} from '@zv/listings/agents/Agent'
import type {ListingRecord} from '@zv/listings/ListingRecord'

/** What a changed listing's page tells the list it was opened from. */
export interface ListingHandlers {
  onBeforeClose?: (state: {activeImageIndex?: number; listing?: ListingRecord}) => void
  onClose?: () => void
}

export interface AnalyticsInfo {
  originPage?: AnalyticOrigin
  absolutePosition?: number
  productSource?: CoreProductSource
  recsysVariant?: string
}

/** What any route may carry. */
export interface CommonParams {
  /** Drawn inside a tab, above the floating tab bar. */
  isTabbedScreen?: boolean
  originPage?: AnalyticOrigin
  /** The answer to the link that opened the route. */
  deeplinkParameters?: Record<string, unknown>
  isFromDeeplink?: boolean
  campaignName?: string
  campaignSource?: string
  campaignMedium?: string
  campaignContent?: string
}

interface SearchOptionsParams {
  /** Edited in place. */
  searchCriteria?: SearchCriteria
  startNewSearch?: boolean
  selectedListingType?: string
  hideListingTypeFilter?: boolean
  isNHL?: boolean
}

/** The results add the list that they fill. */
export interface SearchResultParams {
  /** A search, or the plain parameters of one that a link brought. */
  searchCriteria?: SearchCriteria | Record<string, unknown>
  /** The fields of a search, from before a reload or from a page that doesn't have its code. */
  storedCriteria?: CriteriaRecord
  searchFilterViewModel?: object
  searchOrigin?: SearchOrigin
  alertMessage?: string
  headerTitle?: string
  hiddenFilters?: string[]
  hideQuickFilter?: boolean
  isAdsSupported?: boolean
  isNewLaunch?: boolean
  agent?: object
  handlers?: ListingHandlers
  shouldCreateViewModel?: boolean
  isRent?: boolean
  isCommercial?: boolean
  propertyId?: number | string
}

interface ShortlistParams {
  /** The building whose homes are to be listed, in place of all. */
  propertyId?: ListingRecord['propertyId']
}

interface ListingDetailsParams {
  /** A result's record, or as much of a listing as the opener knows. */
  listing: Partial<ListingRecord> & Pick<ListingRecord, 'id'>
  isDeveloperProject?: boolean
  analyticsInfo?: AnalyticsInfo
  viewModel?: object
  handlers?: ListingHandlers
  searchId?: string
  originPageNumber?: number
  rankInOriginPage?: number
  unitTypeIndex?: number
  initialImageIndex?: number
  isNewLaunch?: boolean
}

/** Listings travel as records from the app's screens, as JSON from the shared listing page. */
interface ListingOrJson {
  listing?: ListingRecord
  listingJson?: string
}

interface EnquiryParams extends ListingOrJson {
  agent?: object
  currentPage?: AnalyticOrigin
  location?: LeadLocation
  searchId?: string
  unitIndex?: number
  withRenterProfile?: boolean
  leadIntent?: EnquiryType
  isNewLaunch?: boolean
  /** `onExplorePress`: the enquiry is on its way, and they go on looking around. */
  handlers?: {onExplorePress?: () => void}
}

interface AgentParams {
  agentId: number | string
  /** As much as the opener knows. */
  agent?: Agent
  agentName?: string
  leadIntent?: string
}

/** Pages above an agent's profile. */
interface OfAgent {
  agentId?: number | string
}

interface Titled {
  title?: string
}

export type LoginMethod = 'facebook' | 'google' | 'apple' | 'otp' | 'password'

/** What the login is opened with. */
export interface LoginParams {
  /** In place of the usual instruction. */
  title?: string
  /** Who asks. */
  productSource?: LoginProductSource
  handlers?: {
    /** Called once somebody has signed in and is back. New users come without a method. */
    onSuccessLogin?: (method?: LoginMethod) => void
  }
  /** Somebody wants to reach an agent: new users go on without further questions. */
  isGatingLeadFlow?: boolean
  leadType?: LeadType
  /** A lead ends on a page of its own, which then calls `onSuccessLogin`. */
  showLeadSuccessScreen?: boolean
}

/** Routes that are opened with nothing of their own. */
type Plain =
  | 'TABS_WRAPPER_STACK'
  | 'ROOT_TAB_NAVIGATOR'
  | 'HOME_TAB'
  | 'SEARCH_TAB'
  | 'MY_SHORTLIST_TAB'
  | 'MY_ACTIVITIES_TAB'
  | 'MORE_TAB'
  | 'HOME'
  | 'SEARCH_OPTIONS_TAB_STACK'
  | 'MY_ENQUIRIES_SCREEN'
  | 'FIND_AGENT_STACK_NAVIGATOR'
  | 'FIND_AGENT_LANDING_SCREEN'
  | 'MY_SAVED_SEARCHES_SCREEN'
  | 'HIDDEN_PROPERTIES'
  | 'MY_WATCHLISTS_SCREEN'
  | 'PRIVACY_POLICY_LOGIN'
  | 'TERMS_OF_SERVICE_LOGIN'
  | 'PROFILE'
  | 'SETTINGS_STACK'
  | 'SETTINGS_SCREEN'
  | 'DELETE_ACCOUNT_SCREEN'
  | 'LANGUAGE_PREFERENCES_SCREEN'
  | 'ENQUIRY_PREFERENCES_SCREEN'
  | 'EMAIL_PREFERENCES_SCREEN'
  | 'NOTIFICATIONS_SCREEN'
  | 'HELP_AND_SUPPORT_STACK_NAVIGATOR'
  | 'HELP_AND_SUPPORT_SCREEN'
  | 'TERMS_OF_SERVICE_SCREEN'
  | 'ABOUT_US_SCREEN'
  | 'FEEDBACK_SCREEN'
  | 'PROPERTY_GUIDES_SCREEN'
  | 'VIEW_PRIVACY_POLICY_SCREEN'
  | 'HOME_SELLER_SCREEN'
  | 'HOME_VALUE_TOOL_SCREEN'
  | 'SELLER_PROPERTY_SEARCH_SCREEN'
  | 'LOAN_DETAILS_SCREEN'
  | 'LOAN_RESULTS_FILTER_SCREEN'
  | 'AFFORDABILITY_CALCULATOR_SCREEN'
  | 'REFINANCING_TOOL_SCREEN'
  | 'IN_PRINCIPLE_APPROVAL_LANDING_SCREEN'
  | 'IN_PRINCIPLE_APPROVAL_ENQUIRY_SCREEN'
  | 'IN_PRINCIPLE_APPROVAL_RESULT_SCREEN'
  | 'ELIGIBILITY_TOOL_SCREEN'
  | 'PRE_QUALIFICATION_TOOL_SCREEN'

declare module '@zv/base/routes/routes' {
  // Routes that several floors open. The others say beside their screens what they take.
  interface RouteParams extends Record<Plain, {}> {
    LOGIN_STACK_NAVIGATOR: LoginParams
    LEAD_OTP_SUCCESS_SCREEN: LoginParams

    SEARCH_OPTIONS_STACK: SearchOptionsParams
    SEARCH_OPTIONS_SCREEN: SearchOptionsParams
    SEARCH_BY_DISTRICT_SCREEN: SearchOptionsParams
    SEARCH_BY_AREA_SCREEN: SearchOptionsParams
    SEARCH_BY_HDB_ESTATE_SCREEN: SearchOptionsParams
    SEARCH_PICK_LOCATION: SearchOptionsParams
    SEARCH_BY_MRT: SearchOptionsParams
    SEARCH_BY_STATE: SearchOptionsParams
    SELECT_DISTRICTS: SearchOptionsParams & {state?: {code: string; description?: string}}

    SEARCH_RESULT_HOME_STACK: SearchResultParams
    SEARCH_RESULT: SearchResultParams

    LISTING_DETAILS_STACK: ListingDetailsParams
    LISTING_DETAILS_SCREEN: ListingDetailsParams & {hdbReferenceData?: object}
    MEDIA_GALLERY_SCREEN: ListingOrJson & {
      galleryIndex?: number
      handlers?: object
      analyticsInfo?: AnalyticsInfo
      originAction?: string
      listingDetailsViewModel?: object
      hideRightButton?: boolean
    }
    MEDIA_LISTING_SCREEN: ListingOrJson & {
      activeIndex?: number
      activeTab?: string
      handlers?: object
      analyticsInfo?: AnalyticsInfo
      originAction?: string
    }
    POI_ADD_SAVED_LOCATION_SCREEN: PoiAddSavedLocationParams
    FINANCE_FORM_SCREEN: FinanceFormParams
    MY_SHORTLIST_STACK_NAVIGATOR: ShortlistParams
    SHORTLIST: ShortlistParams
    VERAVARIDU_HOME_STACK: {viewModel?: object}
    VERAVARIDU_SCREEN: {viewModel?: object}

    ENQUIRY_STACK: EnquiryParams
    EMAIL_AGENT_SCREEN: EnquiryParams
    SEND_ENQUIRY_SCREEN: EnquiryParams

    AGENT_DETAILS_HOME_STACK: AgentParams
    AGENT_DETAILS_HOME_STACK_V2: AgentParams
    AGENT_DETAILS: AgentParams
    AGENT_PROFILE_SCREEN: AgentParams
    ACTIVE_LISTINGS_MAP_SCREEN: OfAgent
    AWARDS_SCREEN: OfAgent
    COVER_MEDIA_SCREEN: OfAgent & {index?: number}
    POST_SCREEN: OfAgent & {postId?: number | string}
    PROFILE_PHOTO_SCREEN: OfAgent
    TERMS_AND_CONDITIONS_SCREEN: OfAgent & Titled
    TRANSACTION_SCREEN: OfAgent & {headerTitle?: string; label?: string}

    FINANCIAL_DETAILS_SCREEN: FinanceFormParams
  }
}

type ParamsOfKey<Key extends RouteKey> = RouteParams[Key] & CommonParams

/** The navigators' table: parameters that every caller may leave out may be left out whole. */
export type ParamList = {
  [Key in RouteKey as (typeof ROUTES)[Key]]: {} extends ParamsOfKey<Key> ? ParamsOfKey<Key> | undefined : ParamsOfKey<Key>
}

/** The parameters of one route as its screen reads them. */
export type ParamsOf<Key extends RouteKey> = ParamsOfKey<Key>

declare global {
  namespace ReactNavigation {
    // Types every `useNavigation()`, also in the shared features.
    interface RootParamList extends ParamList {}
  }
}
