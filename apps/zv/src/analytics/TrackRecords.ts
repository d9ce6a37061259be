/*
 * Ties the name of a track function to the record that it accepts. It consists of types only and
 * leaves nothing at run time. Shapes that several events share stand first; TrackRecords then
 * combines them with intersections, or with Omit where an event needs a field in another form.
 * Strings with a fixed vocabulary come from the vocabulary modules, so a new value has to be added
 * there before a caller can send it.
 */
import type {RenterProfile} from '@/core/account/isRenterProfileEmpty'
import type {AnalyticOrigin, AppNavigationLabel, ClickMrtStationAction, MemberType} from '@/core/analytics/AnalyticOrigin'
import type {FinanceDetailsEvent, MortgageCalculation} from '@/core/analytics/FinanceEvents'
import type {Country} from '@/core/config/markets'
import type {LeadType} from '@/core/enquiry/enquiryTypes'
import type {MediaType} from '@/core/market-data/codes'
import type {ErrorRecord} from '@/core/older/network/errorRecords'
import type {LocationType} from '@/core/places/savedPlaceTypes'
import type {FilterTypeCode} from '@zv/criteria/config/filterCodes'
import type {NewLaunchVariant} from '@zv/criteria/NewLaunchVariant'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {SearchOrigin} from '@zv/criteria/searchOrigins'
import type {SearchParams} from '@zv/criteria/searchParams'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {Campaign} from './campaign/UTMProvider'
import type {TrackedEvent} from './client/trackedEvents'
import type {
  AgentRatingSummary,
  EventRecord,
  FromProduct,
  GalleryAction,
  GreenScore,
  Lead,
  LeadLocation,
  ListingAction,
  NudgeLocation,
  OnPage,
  PriceInsightSummary,
  StartMetrics,
  TrackedAgent,
  TrackedLinkAnswer,
  TransactionFilter,
  VerifiedLead,
} from './trackedTypes'
import type * as categories from './vocabulary/categories'
import type * as finance from './vocabulary/finance'
import type * as listingPage from './vocabulary/listingPage'
import type * as login from './vocabulary/login'
import type * as positions from './vocabulary/positions'

/**
 * Shared by the five events about hiding. useHideAction passes its whole place as such a record,
 * so a field made required here has to be in HidePlace too.
 */
interface Hiding extends ListingAction {
  location?: positions.HideEventLocation
}

/**
 * Agent and listing are both optional, and a record with neither still compiles. The caller has to
 * see to it that the contact can be recognised.
 */
interface ContactClick extends OnPage {
  searchId?: string
  agent?: TrackedAgent
  listing?: ListingRecord
}

/**
 * Says both what the profile holds and whether it is shared; neither is required, so an event can
 * be sent before there is a profile.
 */
interface RenterProfileAction extends OnPage {
  /** The home that they are told for, if any. */
  listing?: ListingRecord
  renterProfile?: RenterProfile
  shareProfile?: boolean
  /** Where the nudge to fill in the profile was shown. */
  viewSource?: NudgeLocation
}

/**
 * Applying, saving and a successful save take the same three required fields; only undoing
 * differs, in loc.
 */
interface SavedSearchAction {
  currentPage: AnalyticOrigin
  loc: positions.SaveSearchLocation
  param: SearchParams
}

/**
 * Base of the two events for a card coming into view. The second one drops the product fields and
 * adds its own place in the list.
 */
interface ResultCard extends FromProduct {
  currentPage: AnalyticOrigin
  /** Names one load of the results' screen. */
  screenLoadId: string
  param: SearchParams
  listing: ListingRecord
}

/**
 * Clicking and viewing a product take the same record, so a field added here is open to both.
 */
interface ProductView extends ListingAction {
  /** Place in the whole list that the listing was opened from, from 1. */
  absolutePosition?: number
  agentRating?: AgentRatingSummary
  resultCount?: number
  greenScore?: GreenScore
  hasRentalProfile?: boolean
  shareRentalProfile?: boolean
}

/**
 * The page is all that is required, since a review can be reached from a listing or from an agent.
 */
interface ReviewAction {
  currentPage: AnalyticOrigin
  agentRating?: AgentRatingSummary
  listing?: ListingRecord
  agent?: TrackedAgent
}

/**
 * Takes the type of the listing as a string and not the listing itself, unlike most events about a
 * home.
 */
interface GreenScoreClick {
  currentPage: AnalyticOrigin
  listingType?: string
  greenScore?: GreenScore
}

/**
 * Viewing and clicking share this record. That is why action is optional, and a click without one
 * compiles.
 */
interface ProjectInsightsAction {
  currentPage: AnalyticOrigin
  loc?: positions.Loc
  searchId?: string
  action?: listingPage.ClickActions
  tab?: listingPage.TabCategory
  dataCategory?: listingPage.DataCategory
  dataType?: listingPage.DataType
  url?: string
}

/** What each track function is told. A field that an event does not know does not compile. */
export interface TrackRecords {
  // Screens and navigation
  trackViewScreen: OnPage & {
    /**
     * Accepts the values of two vocabularies, those of screens and those of searches.
     */
    category?: categories.ViewScreenCategory | categories.SearchCategory
    label?: string
    searchCriteria?: SearchCriteria
    agent?: TrackedAgent
    agentRating?: AgentRatingSummary
    renterProfileVariant?: string
    hasRentalProfile?: boolean
    shareRentalProfile?: boolean
    viewSource?: NudgeLocation
  }
  trackClickBottomMenu: {currentPage: AnalyticOrigin; label: AppNavigationLabel}
  /** Entries of menus and tabs inside a page. */
  trackClickBottomMenu2: {currentPage: AnalyticOrigin; label: AppNavigationLabel}
  trackClickSideMenu: {currentPage: AnalyticOrigin; label: AppNavigationLabel}
  trackClickEvent: {currentPage: AnalyticOrigin; label: categories.ClickLabel}
  /**
   * Has no currentPage: the page is told by pageType, from the finance vocabulary, and all five
   * fields are required.
   */
  trackPageNavigation: {
    action: finance.NavigateAction
    label: finance.NavigateLabel
    category: finance.NavigateCategory
    intentType: finance.NavigateIntentType
    pageType: finance.NavigatePageType
  }
  trackTabNavigate: {currentPage: AnalyticOrigin; listing: ListingRecord; label: string; mediaType?: MediaType}
  trackScroll: {currentPage: AnalyticOrigin; listing: ListingRecord; position: listingPage.ScrollPosition}
  trackAppLoad: {metrics: StartMetrics}
  /**
   * Only message is picked from the error record, so a caller need not build a whole one. Status
   * and data may both be absent.
   */
  trackCityFetchFailure: {error: {status?: number; data?: Pick<ErrorRecord, 'message'>}}
  /**
   * Only the url is required, which lets one record serve links that were resolved and links that
   * failed. The error is unknown because a caught value can be anything.
   */
  trackDeeplink: {url: string; deeplinkResponse?: TrackedLinkAnswer; campaign?: Campaign; error?: unknown}

  // The user
  trackIdentify: {umstId: string; memberType: 'Agent' | 'Consumer'}
  /**
   * Takes no user id, unlike trackIdentify, but needs the country.
   */
  trackDisidentify: {country: Country; memberType: MemberType}
  trackLogin: {
    eventAction: login.LoginEventAction
    passwordType?: login.LoginPasswordType
    productSource?: login.LoginProductSource
    location?: string
  }
  trackRevokePermissions: {currentPage: AnalyticOrigin}

  // Searches and their results
  trackSearch: {
    /** The page that searched. */
    origin: AnalyticOrigin
    searchOrigin?: SearchOrigin
    /**
     * Required, so a search without results has to pass 0 and can't leave the number out.
     */
    resultCount: number
    searchId: string
    searchCriteria: SearchCriteria
    param: SearchParams
    loc?: positions.SearchEventLOC
  }
  trackViewSrpViews: {
    currentPage: AnalyticOrigin
    param: SearchParams
    searchId: string
    resultCount: number
    /**
     * Typed as unknown, so the compiler checks nothing of what is passed here.
     */
    productCards?: unknown
  }
  trackViewListingCard: ResultCard & {resultCount?: number}
  /**
   * Omit takes out the keys of FromProduct but keeps page, load, param and listing. The searchId
   * is then required.
   */
  trackViewSrpListingCard: Omit<ResultCard, keyof FromProduct> & {
    originPage?: AnalyticOrigin
    searchId: string
    /** Place in the whole list, from 0. */
    itemIndex: number
    includeListingProducts?: boolean
  }
  /**
   * One record covers several listings. With startPosition 20, the first of them has 20 before it
   * and is the 21st of the whole list; absolutePosition would call it 21, itemIndex 20.
   */
  trackProductImpression: FromProduct & {
    currentPage: AnalyticOrigin
    param: SearchParams
    listings: ListingRecord[]
    searchId?: string
    /** Number of listings in the list before these. */
    startPosition?: number
    resultCount?: number
  }
  /**
   * The page is called origin here and in trackSearch, not currentPage as in most records.
   */
  trackListingImpression: {origin: AnalyticOrigin; listing: ListingRecord}
  trackProductClicked: ProductView
  trackProductViewed: ProductView
  trackSeeMoreListing: {currentPage: AnalyticOrigin; listingType?: string; listingCount: number}
  trackClickToggleView: {label: NewLaunchVariant}
  trackClicksShowMapToggle: {currentPage: AnalyticOrigin; action: string; searchId?: string; listingType?: string}
  trackClicksMapNode: {currentPage: AnalyticOrigin; listingType?: string; clusterCount: number; loc: positions.ClicksMapNodeLOC}
  /**
   * Exactly one of station and line must be given. The never in each branch refuses a record with
   * both, and a record with neither matches no branch.
   */
  trackClickMrtStation: {action: ClickMrtStationAction} & ({mrtStation: string; mrtLine?: never} | {mrtLine: string; mrtStation?: never})
  trackApplySaveSearch: SavedSearchAction
  trackSaveSearch: SavedSearchAction
  trackSaveSearchSuccess: SavedSearchAction
  /**
   * The loc is omitted before it is typed anew. A plain intersection would allow only values found
   * in both vocabularies.
   */
  trackUndoSaveSearch: Omit<SavedSearchAction, 'loc'> & {loc: positions.UndoSaveSearchLocation}
  trackMarketWatchMainPage: {memberType: 'Agent' | 'Consumer'; userId: string}
  trackClickMarketWatch: {
    memberType: 'Agent' | 'Consumer'
    userId: string
    action: categories.MarketWatchAction
    /**
     * Each level is optional, but once eventPayload is given it must carry the watchlist_id.
     */
    eventData?: {eventPayload?: {watchlist_id: number | string}}
  }

  // Leads
  trackLead: Lead
  trackLeadVerified: VerifiedLead
  trackClickContactAgent: ContactClick
  trackClickContactDeveloper: ContactClick & {location?: LeadLocation}
  trackClickContactDeveloperSuccess: ContactClick & {location?: LeadLocation}
  /**
   * Accepts more locations than the developer events, as email enquiries have a vocabulary of
   * their own besides the lead locations.
   */
  trackClickEmailEnquiry: ContactClick & {location?: LeadLocation | positions.EmailEnquiryLocation; pagePosition?: string}
  /**
   * Clicking needs the kind of lead, while viewing the same screen does not.
   */
  trackClickNativeAdSuccessScreen: ListingAction & {leadType: LeadType}
  trackViewNativeAdSuccessScreen: ListingAction
  trackClickRemoveEnquiry: {listing: ListingRecord}
  trackAgentContactCardViewed: ContactClick
  trackClickReviewSummary: ReviewAction & {loc?: positions.AgentRatingLOC}
  trackViewReviewScrollPage: ReviewAction & {productSource?: positions.AgentReviewProductSource; totalReviews?: number}
  /**
   * The two nudge events name the nudge's place location; the success event keeps viewSource. Both
   * use the same NudgeLocation values.
   */
  trackClickRentProfileNudge: Omit<RenterProfileAction, 'viewSource'> & {location?: NudgeLocation}
  trackViewRentProfileNudge: Omit<RenterProfileAction, 'viewSource'> & {location?: NudgeLocation}
  trackViewRentProfileNudgeSuccess: RenterProfileAction
  /**
   * The new state is required on top of the shared fields, so turning the toggle off must be sent
   * as false.
   */
  trackClickShareProfileToggle: RenterProfileAction & {state: boolean}

  // What people do with a listing
  trackShortlist: ListingAction & {
    /**
     * One event covers both directions, and the flag says what the press asks for, not what was so
     * before. A home already on the shortlist sends false.
     */
    isShortlistAction: boolean
    /**
     * Joins the locations of adding and removing, but the type does not tie either set to the
     * flag.
     */
    location?: positions.ShortlistEventLocation | positions.UnShortlistEventLocation
  }
  /**
   * True comes from hiding and false from restoring, both under this one event.
   */
  trackListingHide: Hiding & {isHideAction: boolean}
  /**
   * One reason as a single string. The feedback event below takes an array, and spells freetext
   * without a capital.
   */
  trackListingHideReview: Hiding & {reason?: string; freeText?: string}
  trackListingHideAttemptReview: Hiding
  trackListingHideLimitWarning: Hiding
  trackListingHideOnBoarding: Hiding
  /**
   * Location is a plain string here, so the menu can pass its hide location along unchanged.
   */
  trackClickListingFeedback: ListingAction & {location?: string}
  trackSubmitListingFeedback: ListingAction & {location?: string; reasons?: string[]; freetext?: string}
  trackShare: {currentPage?: AnalyticOrigin; listing: ListingRecord; label?: string}
  trackReadMore: {currentPage: AnalyticOrigin; listing: ListingRecord}
  trackClickSeeMore: {currentPage: AnalyticOrigin; listing: ListingRecord; label?: string}
  trackClickViewProjectDetails: {currentPage: AnalyticOrigin; listing: ListingRecord; label?: string}
  trackClickGreenScore: GreenScoreClick
  trackClickLearnMore: GreenScoreClick

  // Galleries
  trackGallery: GalleryAction & {isOpen: boolean}
  trackGalleryView: GalleryAction
  trackGalleryClick: GalleryAction
  trackGalleryScroll: GalleryAction & {scrollDepth?: number; originAction?: string}
  /**
   * The duration is a string so that the two decimals survive: 12.5 seconds are sent as '12.50',
   * which a number could not keep.
   */
  trackGalleryPlay: GalleryAction & {
    /** Seconds with two decimals. */
    durationPlayed: string
    subPage?: AnalyticOrigin
  }
  trackPhotostackToggle: {currentPage: AnalyticOrigin; listing: ListingRecord; isExpanded: boolean}
  trackPhotostackImageTap: {currentPage: AnalyticOrigin; listing: ListingRecord; position?: number}

  // Maps and insights
  trackMapDetail: {
    currentPage: AnalyticOrigin
    subPage?: AnalyticOrigin
    listing?: ListingRecord
    /** A member of `MapDetailLabel`, or several of them and a number joined. */
    label?: string
    /**
     * Action has a fixed vocabulary, while label stays a plain string because joined labels can't
     * be listed in advance.
     */
    action?: listingPage.MapDetailAction
    poiCategory?: listingPage.MapPoiCategory
    locationNumber?: number
    locationType?: LocationType
    searchId?: string
    loc?: positions.Loc
    dataCategory?: listingPage.DataCategory
    dataType?: listingPage.DataType
  }
  trackPriceWidget: {
    currentPage: AnalyticOrigin
    label?: string
    filter?: TransactionFilter
    /**
     * Uses the same filter codes as intentType in trackPriceInsights, under another name.
     */
    currentTab?: FilterTypeCode
    filterMethod?: string
    url?: string
  }
  /**
   * The summary is intersected with the fields below, so a name that occurs in both has to satisfy
   * both types.
   */
  trackPriceInsights: PriceInsightSummary & {
    currentPage: AnalyticOrigin
    subPage?: AnalyticOrigin
    listing?: ListingRecord
    label?: listingPage.PriceInsightsLabel
    action?: listingPage.PriceInsightsAction
    searchId?: string
    loc?: positions.Loc
    bed?: number
    intentType?: FilterTypeCode
    filterType?: listingPage.FilterType
    dataCategory?: listingPage.DataCategory
    dataType?: listingPage.DataType
    info?: listingPage.PriceInsightsInfoType
  }
  trackViewProjectInsights: ProjectInsightsAction
  trackClickProjectInsights: ProjectInsightsAction

  // Money
  trackMortgageEvents: EventRecord & {
    /**
     * Action and category are required and limited to the onboarding vocabulary, whatever the
     * general EventRecord allows.
     */
    action: finance.IpaOnBoardingEventAction
    category: finance.IpaOnBoardingEventCategory
    label?: finance.IpaOnBoardingEventLabel
    metaData?: {pageType?: finance.IpaOnBoardingEventPageType}
  }
  trackLoanResultEvents: EventRecord & {
    action: finance.LoanResultEventAction
    /**
     * Shares its categories with the mortgage events; action, label and page type have their own
     * vocabulary.
     */
    category: finance.IpaOnBoardingEventCategory
    label?: finance.LoanResultEventLabel
    metaData?: {pageType?: finance.LoanResultPageType; intentType?: finance.LoanResultIntentType}
  }
  /**
   * The record is defined in core along with the other finance events, so a change to its fields
   * is made there.
   */
  trackFinanceCalculateMortgage: MortgageCalculation
  trackFinanceAddDetail: FinanceDetailsEvent

  // Offers of the app itself
  trackClickDiscoverMoreServices: {label: categories.ClickDiscoverMoreServicesLabel; category: categories.ClickCategory}
  /**
   * Only the view tells the variant; a click on the card is sent with its label alone.
   */
  trackViewCalloutCard: {label: string; variant?: string}
  trackClickCalloutCard: {label: string}
  trackViewVeravariduOnboarding: {currentPage: AnalyticOrigin}
  trackClickVeravariduOnboarding: {currentPage: AnalyticOrigin; label?: string}

  /** Anything else that has a name, with a record made ready. */
  createEvent: EventRecord & {event: TrackedEvent}
}
