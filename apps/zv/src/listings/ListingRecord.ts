import type {AdActions} from '@/core/listing/ListingAnswer'
import type {ListingFacts} from '@/core/listing/ListingFacts'
import type {FlagType, PromotedType} from './listingConstants'

/**
 * One listing as the app's screens read it: its facts, and what results and lists add to them. A plain object: lists hold hundreds of them,
 * so only the marks that screens change are written here later, by replacing the record or inside an action.
 */
export interface ListingRecord extends ListingFacts {
  /** Differs for every mapped row, also of the same listing: the key of a row in a list. */
  listId?: string
  /** Details only. */
  propertyTypeGroupText?: string
  auctionDate?: string
  developerFloorPlanCount?: number

  // Products, promotion and tracking
  faInfo?: {isFeaturedAgent: boolean; code?: string; isPrioritized?: boolean}
  flagType?: FlagType
  tier?: number
  isPremium?: boolean
  isPremiumProjectListing?: boolean
  isRankedSpotlight?: boolean
  isTurbo?: boolean
  isTurboPro?: boolean
  isBoosted?: boolean
  isPromoted?: boolean
  isFeaturedListing?: boolean
  promotedType?: PromotedType
  promotedTypes?: PromotedType[]
  explainerLabel?: string
  trackingRefTypes?: string[]
  premiumActions?: AdActions
  /** Where the row stood in its answer, from 1. */
  analyticsInfo?: {page: number; rankingInPage: number; limit: number}
  recycsInfo?: {rankingScore?: number; relevanceScore?: number}

  // View state, set by the lists that show the record
  isViewed?: boolean
  isShortListed?: boolean
  shortlistId?: number | string
  isHidden?: boolean
  isHideFeedbackSubmitted?: boolean
  isHideListingSuccessful?: boolean
  hiddenDate?: string
  reportedOn?: string | number
  selectedUnitTypeId?: number | string
  /** The place of the unit type that a project's card speaks of: the first that was searched for. */
  leadingUnitType?: number
  isHeroVideoProjectListing?: boolean
}

export interface PaginatedListings<Item = ListingRecord> {
  totalPages: number
  totalItems: number
  items: Item[]
  page: number
  /** Picks only. */
  recsysVariant?: string
}
