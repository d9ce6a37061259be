import type {MediaType} from '@/core/market-data/codes'
import type {UnitFacts} from './unit'

/**
 * What is known of a listing, under the names that every screen reads it by. `readListing` fills it from the services' answer; what nobody
 * told is missing.
 */
export interface ListingFacts extends UnitFacts {
  // Identity and kind
  id: number
  statusCode?: string
  /** "SALE" or "RENT". */
  typeCode?: string
  typeText?: string
  isSale?: boolean
  isRent?: boolean
  subTypeCode?: string | null
  isAuction?: boolean
  /** A developer's project with types of home on offer. */
  isDeveloperProject?: boolean
  isDeveloperUnitListing?: boolean
  isCorporateListing?: boolean
  accountSubTypeCode?: string
  isNewLaunch?: boolean
  isVerified?: boolean
  url?: string
  mobileUrl?: string

  // Texts and place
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
  mrtStationList?: Station[]

  // Property
  propertyId?: number
  projectId?: string
  propertyName?: string
  propertyTypeCode?: string
  propertyTypeText?: string
  propertyTypeGroup?: string
  isHdb?: boolean
  isCommercial?: boolean
  /** Has land of its own. */
  isLanded?: boolean
  /** Land without a building. */
  isLandOnly?: boolean
  propertyDeveloper?: unknown
  propertyTenure?: string
  propertyTenureCode?: string
  propertyTopYear?: number
  /** The month from 1 to 12. */
  propertyTopMonth?: number
  totalUnits?: number
  propertyAmenities?: CodedEntry[]
  propertyFeatures?: CodedEntry[]
  unitTypes?: UnitTypeRecord[]
  projectListingMedia?: ProjectListingMedia
  coverImageUrl?: string
  projectLogo?: string

  // Unit
  /** -1 for a room for rent, 0 for a studio. */
  bedsCount?: number
  bedsText?: string
  bathsCount?: number
  extraBedCount?: number
  floorArea?: SizeMap | null
  landArea?: SizeMap | null
  floorSizeDimension?: string
  landAreaDimension?: string
  /** Null: reserved or not is not said. Missing: the question does not arise. */
  isBumiLot?: boolean | null
  leaseTermText?: string
  leaseRemaining?: string | number

  // Price
  rawPrice?: string
  /** The price or, without one, why: "Price on request". */
  prettyPrice?: string | null
  priceType?: string
  currency?: string
  pricePerArea?: string
  maintenanceFee?: string

  // Times, in seconds since 1970
  auctionTimestamp?: number
  /** The day of an auction as the service words it, where it tells no time. */
  auctionDay?: string
  tenantedUntilDate?: number
  /** Null unless the listing is for rent. */
  availability?: number | null
  lastPosted?: number
  firstPosted?: number

  agent?: AgentRecord
}

/** A listing of either layer: their ids are of different kinds. */
export type AnyListing = Omit<ListingFacts, 'id'>

export interface CodedEntry {
  code: string
  description?: string
}

/** Sizes by unit of measure, as the answer names it: "sqft", "sqm", "thai". */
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
  alternativeCeaRegistrationNo?: string | null
  badge?: unknown
  lineId?: string
  entitlements?: AgentEntitlements
  verified?: boolean
  isVerified?: boolean
  account?: AgentAccount
  rating?: AgentRating
}

export interface AgentAccount {
  accountType?: string | null
  accountSubtype?: string | null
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
  caption?: string | null
  /** The same picture in other sizes, by key: "80X60" for thumbnails, "800" for cards and pages and "full" for the full screen in newer answers, "400x300" and "v800" in older ones. */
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
  caption?: string | null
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

export interface Station {
  id: string
  name?: string
  /** The station's code, which may join those of several lines: "DT37/TE31". */
  stationId?: string
  /** Whole kilometres. */
  distanceKm?: number
  walkingDistanceKm?: number
  walkingDurationMins?: number
  point?: {lat: number; lon: number}
  /** The station's code in the transit data, and the lines that stop there; only where they were asked for. */
  associatedMrtLines?: string
  lines?: TrainLine[]
}

export interface TrainLine {
  name: string
  color: string
}
