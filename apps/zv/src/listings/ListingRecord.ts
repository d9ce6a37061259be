import type {MediaType} from '@/core/market-data/codes'
import type {FlagType, PromotedType} from './listingConstants'

/**
 * One listing as the app's screens read it, from a result row or a details answer alike. A plain object: lists hold hundreds of them,
 * so only the marks that screens change are written here later, by replacing the record or inside an action.
 */
export interface ListingRecord {
  // Identity and kind
  id: number
  /** Differs for every mapped row, also of the same listing: the key of a row in a list. */
  listId?: string
  statusCode?: string
  typeCode?: string
  typeText?: string
  isSale?: boolean
  isRent?: boolean
  subTypeCode?: string | null
  isDeveloperProject?: boolean
  isDeveloperUnitListing?: boolean
  isCorporateListing?: boolean
  accountSubTypeCode?: string
  isNewLaunch?: boolean
  isVerified?: boolean
  isAuction?: boolean
  /** Seconds since 1970. */
  auctionTimestamp?: number
  auctionDate?: string
  url?: string
  mobileUrl?: string

  // Texts and location
  localizedTitle?: string
  localizedHeadline?: string
  localizedDescription?: string
  fullAddress?: string
  streetName1?: string
  postalCode?: string
  unit?: string
  block?: string
  floor?: number
  floorPosition?: number
  latitude?: number
  longitude?: number
  isMaskedLocation?: boolean
  maskUnit?: boolean
  regionCode?: string
  regionText?: string
  districtCode?: string
  districtText?: string
  areaCode?: string
  areaText?: string
  hdbEstateCode?: string
  hdbEstateText?: string
  mrtStationList?: MrtStationEntry[]
  /** Details only. */
  propertyTypeGroupText?: string

  // Property
  propertyId?: number
  projectId?: string
  propertyName?: string
  propertyTypeCode?: string
  propertyTypeText?: string
  propertyTypeGroup?: string
  isHdb?: boolean
  isCommercial?: boolean
  isLanded?: boolean
  isLandOnly?: boolean
  propertyDeveloper?: unknown
  propertyTenure?: string
  propertyTenureCode?: string
  propertyTopYear?: number
  propertyTopMonth?: number
  totalUnits?: number
  propertyAmenities?: CodedEntry[]
  propertyFeatures?: CodedEntry[]
  unitTypes?: UnitTypeRecord[]
  projectLogo?: string
  developerFloorPlanCount?: number
  projectListingMedia?: ProjectListingMedia
  coverImageUrl?: string

  // Unit
  bedsCount?: number
  bedsText?: string
  bathsCount?: number
  extraBedCount?: number
  floorArea?: SizeMap | null
  landArea?: SizeMap | null
  floorSizeDimension?: string
  landAreaDimension?: string
  furnishingCode?: string
  furnishingText?: string
  floorLevelCode?: string
  floorLevelText?: string
  hdbTypeCode?: string
  titleType?: string
  isBumiLot?: boolean
  /** Seconds since 1970. */
  tenantedUntilDate?: number
  leaseTermText?: string
  leaseRemaining?: string | number
  electricitySupply?: string
  electricityPhase?: number
  parkingSpaces?: number
  parkingFee?: string | number
  ramp?: boolean
  highCeiling?: boolean
  floorLoading?: string
  liftCargo?: number
  liftPassenger?: number
  liftCapacity?: number
  aircon?: 'INC'
  directionCode?: string
  roomType?: string
  rentalType?: string
  cookingType?: string
  tenantGender?: string
  maxTenants?: number
  ownerStays?: boolean
  wifiIncluded?: boolean
  utilitiesIncluded?: boolean
  visitorsAllowed?: boolean
  petFriendly?: boolean
  isDiversityFriendly?: boolean

  // Price
  rawPrice?: string
  prettyPrice?: string | null
  priceType?: string
  currency?: string
  pricePerArea?: string
  maintenanceFee?: string
  /** Seconds since 1970; null unless the listing is for rent. */
  availability?: number | null
  lastPosted?: number
  firstPosted?: number

  // Products, promotion and tracking
  agent?: AgentRecord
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
  premiumActions?: PremiumActions
  /** Where the row stood in its answer, from 1. */
  analyticsInfo?: {page: number; rankingInPage: number; limit: number}
  recycsInfo?: {rankingScore?: number; relevanceScore?: number}

  // View state, set by the lists that show the record
  isViewed?: boolean
  isShortListed?: boolean
  shortlistId?: number | string
  isHidden?: boolean
  shouldNotShowOnUi?: boolean
  isHideFeedbackSubmitted?: boolean
  isHideListingSuccessful?: boolean
  hiddenDate?: string | number
  reportedOn?: string | number
  selectedUnitTypeId?: number | string
  isHeroVideoProjectListing?: boolean
}

export interface CodedEntry {
  code: string
  description?: string
}

/** By unit of measure, as the answer names it: "sqft", "sqm", "thai". */
export type SizeMap = Record<string, SizeEntry>

export interface SizeEntry {
  area?: number | null
  prettyArea?: string
  pricePerArea?: number
  prettyPricePerArea?: string
}

export interface AgentRecord {
  id?: number
  name?: string
  mobileNumber?: string
  photoUrl?: string
  agentPhotoUrl?: string
  agencyId?: number
  agencyName?: string
  agencyLogo?: string
  developerLogo?: string
  shouldShowAgentProfile?: boolean
  licenseNumber?: string
  ceaLicenseNumber?: string
  agencyLicenseId?: string | number
  alternativeCeaRegistrationNo?: string
  badge?: unknown
  lineId?: string
  entitlements?: AgentEntitlements
  verified?: boolean
  isVerified?: boolean
  account?: AgentAccount
  rating?: AgentRating
}

export interface AgentAccount {
  accountType?: string
  accountSubtype?: string
  accountRuleCode?: string
  agentId?: string
}

/** What the lister's subscription shows on cards and pages; `srpCard` is read by the result cards. */
export interface AgentEntitlements {
  srpCard?: Record<string, unknown>
  [name: string]: unknown
}

export interface AgentRating {
  averageRating?: number
  reviewsReceived?: number
}

export interface UnitTypeRecord {
  id: number
  unitTypeId: number
  localizedHeadline?: string
  name?: string
  priceType?: string
  priceTypeText?: string
  minPrice?: string
  minRawPrice?: number
  maxPrice?: string
  bedroom?: number
  bathroom?: number
  minFloorArea?: string
  maxFloorArea?: string
  minPricePerArea?: string
  maxPricePerArea?: string
  amenities: CodedEntry[]
  propertyTypeCode?: string
  propertyTypeText?: string
}

export interface MediaItem {
  id?: number | string
  mediaClass: MediaType
  url: string
  caption?: string
  /** The same picture in other sizes, by key: "800" in newer answers, "400x300", "80X60" and "v800" in older ones. */
  resizeUrl?: Record<string, string>
  isUnitTypeMedia?: boolean
}

export interface VideoItem {
  id?: number | string
  mediaClass: MediaType
  /** A playable file when `isFile`, else the embedding HTML. */
  url: string
  isFile: boolean
  thumb?: string
  caption?: string
  isCover: boolean
  generatedBy?: string | null
}

export interface ProjectListingMedia {
  coverMedia: MediaItem | null
  coverVideoMedia?: VideoItem[]
  listingMedia: MediaItem[]
  propertyMedia: MediaItem[]
  floorPlanMedia: MediaItem[]
  videoMedia: VideoItem[]
  heroVideoMedia: VideoItem[]
  virtualTourMedia: VideoItem[]
  unitTypeFloorPlanMedia?: Record<string, MediaItem[]>
}

export interface MrtStationEntry {
  id: string
  name?: string
  stationId?: string
  /** Whole kilometres. */
  distanceKm?: number
  walkingDistanceKm?: number
  walkingDurationMins?: number
  point?: {lat: number; lon: number}
  /** Details only: the station's code in the transit data and the lines that stop there. */
  associatedMrtLines?: string
  lines?: TrainLine[]
}

export interface TrainLine {
  name: string
  color: string
}

/** Addresses that the ad server wants to hear of. */
export interface PremiumActions {
  impressionUrl?: string
  clickUrl?: string
  callUrl?: string
  whatsappUrl?: string
  emailUrl?: string
  ldpLeadUrl?: string
}

export interface PaginatedListings<Item = ListingRecord> {
  totalPages: number
  totalItems: number
  items: Item[]
  page: number
  /** Picks only. */
  recsysVariant?: string
}
