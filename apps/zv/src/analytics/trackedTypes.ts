import type {RenterProfile} from '@/core/account/isRenterProfileEmpty'
import type {NudgeTag} from '@/core/account/NudgeTag'
import type {AnalyticEnquireLocation, AnalyticEnquiryOrigins, AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import type {EnquiryType, LeadType, ProjectEnquiryType} from '@/core/enquiry/enquiryTypes'
import type {MediaType} from '@/core/market-data/codes'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type * as positions from './vocabulary/positions'

/** An agent as the agent pages know one. */
export interface TrackedAgent {
  agentId?: number | string
  isVerified?: boolean
}

export interface AgentRatingSummary {
  averageRating?: number
  totalRating?: number
}

export interface GreenScore {
  greenScore?: number | string
  greenScoreDesc?: string
}

export type ProductSource = positions.CoreProductSource | positions.StickyProductSource | positions.ListingFeedbackProductSource

/** A record that its caller has made ready to be sent. */
export interface EventRecord {
  action?: string
  category?: string
  label?: string | object
  eventData?: object
  metaData?: object
}

export interface OnPage {
  currentPage: AnalyticOrigin
  originPage?: AnalyticOrigin
}

export interface OnListing extends OnPage {
  listing: ListingRecord
  searchId?: string
}

export interface FromProduct {
  productSource?: ProductSource
  /** Variant of the recommender that brought the listing. */
  recsysVariant?: string
}

export interface ListingAction extends OnListing, FromProduct {}

export interface PriceInsightSummary {
  priceType?: PriceInsightsType
  /** How the listing compares, in a word: "+4%", "no data available". */
  similarListings?: string
  pastTransactions?: string
}

export type PriceInsightsType = 'price' | 'psf'

/** Where a lead or an enquiry was begun. */
export type LeadLocation = positions.LeadEventLocation | AnalyticEnquireLocation | AnalyticEnquiryOrigins

export interface VerifiedLead extends OnPage {
  leadType: LeadType
  listing?: ListingRecord
  agent?: TrackedAgent
  searchId?: string
  location?: LeadLocation
  isFromDeeplink?: boolean
  isNewLaunch?: boolean
  enquiryContent?: (EnquiryType | ProjectEnquiryType)[]
  subscribe?: boolean
  renterProfile?: RenterProfile
  shareProfile?: boolean
  shouldIncludeRenterProfile?: boolean
  refToken?: string
  leadIntent?: EnquiryType
  /** The name of the person who enquires. */
  name?: string
}

export interface Lead extends Omit<VerifiedLead, 'name'>, PriceInsightSummary {}

export type NudgeLocation = NudgeTag | AnalyticOrigin

export interface GalleryAction extends OnPage {
  listing: ListingRecord
  mediaType?: MediaType
  /** Counted from 1. */
  position?: number
  /** Number of media in the gallery. */
  limit?: number
  label?: string
}

/** Ranges and lists of a search among past transactions. */
export interface TransactionFilter {
  hdbFlatType?: string[]
  bedroom?: (number | string)[]
  minSize?: number | string
  maxSize?: number | string
  minLandSize?: number | string
  maxLandSize?: number | string
}

/** Milliseconds that parts of the start took. */
export interface StartMetrics {
  nativeApplicationLoad?: number
  appStoreInitialized?: number
  featuresLoaded?: number
  navigationLoaded?: number
  updateCheck?: number
  updateDownload?: number
  jsSplashDismiss?: number
}

/** The answer to a link into the app, as far as events tell of it. */
export interface TrackedLinkAnswer {
  redirectTo?: string
  alertMessage?: string
  rayId?: string
  listingDetails?: {id?: number | string}
  listingResults?: {searchCriteriaText?: string; searchParams?: object}
}
