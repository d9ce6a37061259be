/*
 * Gives types for a listing answer and has no code that runs, so nothing here checks an answer at
 * run time. A reader starts at `V5SearchAnswer` or `V5Listing` and goes down through nested parts.
 * The project and the lister sit in a `ByType` wrapper: take `type` first, then look that key up
 * in `metaByType`. Many fields may be missing, and some may also be null, which are two separate
 * cases for whoever reads them. Small shapes such as `V5Code` and `V5Configuration` serve both the
 * listing itself and its unit types.
 */
import type {AgentEntitlements, PremiumActions} from '../ListingRecord'
import type {PromotedType} from '../listingConstants'

// A listing as the newer services answer it, in search results and details alike: what the mappers read of it.

export interface V5Listing {
  id: number
  statusCode?: string
  /**
   * For `subTypeCode`, null and missing are not the same: the flag of a developer's listing is
   * refused on null but given when the field is absent.
   */
  listingType: {code: string; text?: string; subTypeCode?: string | null}
  title?: Partial<Record<string, string>>
  headlines: {text: string}[]
  descriptions: {text: string}[]
  project: ByType<V5Project>
  unitDetails?: V5UnitDetails | null
  location: {
    address: {
      formatted?: string
      postalCode?: string
      floor?: string | null
      unit?: string
      block?: string
      maskLocation?: boolean
      maskUnit?: boolean
    }
    point?: {lat: number; lon: number} | null
    levels?: {level: string; id: string; value: string}[]
    hdbEstate?: {code?: string; text?: string} | null
    street?: string
  }
  price: {
    /**
     * Zero is a value of its own beside null and missing, so a plain truthiness test would mix up
     * the three.
     */
    min?: number | null
    formatted?: string
    type?: {text?: string}
    currency?: string
    maintenanceFee?: number | null
    perArea?: {floor?: V5PricePerArea[]; land?: V5PricePerArea[]}
  }
  /**
   * The auction's timestamp counts seconds: the row mapper multiplies it by 1000 before
   * formatting. An entry may be missing or null.
   */
  dates: Partial<Record<'lastPosted' | 'firstPosted' | 'available' | 'auction', {timestamp: number} | null>>
  urls: {listing: {desktop?: string; mobile?: string}}
  offerings: V5Offerings
  media?: V5Media
  /**
   * Two things can be absent here: the wrapper itself, and the entry that its `type` points to.
   */
  lister?: ByType<V5Lister> | null
  organization?: {id?: number; name?: string; license?: string; licenseId?: string | number} | null
  lease?: {text?: string; remaining?: string | number} | null
  verification?: {isVerified?: boolean} | null
  pointOfInterest?: {mrt?: V5Station[]} | null
  unitTypes?: V5UnitType[] | null
  /**
   * When these are present, their click link wins over `offerings.clickUrl`; when they are null,
   * the links of the offerings are used.
   */
  kevelActions?: PremiumActions | null
  dulmMeta?: {recsysScore?: number} | null
  explainerLabel?: string
}

/** One entry per type; `type` names the one that counts. */
export interface ByType<Entry> {
  type: string
  /**
   * A lookup may give undefined even though `type` is set. With `{type: 'agent', metaByType:
   * {agent: {…}}}` the entry is `metaByType.agent`.
   */
  metaByType: Partial<Record<string, Entry>>
}

export interface V5Code {
  code?: string
  description?: string
  text?: string
}

export interface V5Project {
  legacyId?: number
  projectId?: string | number
  name?: string
  categoryType?: V5Code
  property?: {type?: V5Code; subType?: V5Code | null}
  facilities?: V5Code[]
  developer?: unknown
  tenure?: V5Code | null
  completionYear?: number
  completionMonth?: number
  totalUnits?: number
  newProject?: boolean
}

export interface V5Configuration {
  bedrooms?: {value?: number; text?: string}
  bathrooms?: {value?: number}
  extrarooms?: {value?: number}
}

export interface V5Dimension {
  /**
   * `value` comes either as a number or wrapped in an object, so it must be unwrapped before any
   * arithmetic. The unit of an entry stands in its `uom`.
   */
  size?: {uom?: string; formatted?: string; value?: number | {value?: number}}[]
  length?: {formatted?: string}
  width?: {formatted?: string}
}

export interface V5PricePerArea {
  uom?: string
  /**
   * May be text, so convert it before calculating: `'900' + 1` gives `'9001'`.
   */
  min?: number | string
  text?: string
}

interface V5UnitDetails {
  configuration?: V5Configuration
  dimensions?: {floor?: V5Dimension; land?: V5Dimension}
  features?: V5Code[]
  condition?: V5Code | null
  furnishing?: V5Code | null
  tenancy?: {tenantedUntilDate?: {timestamp: number} | null} | null
  electricity?: {supply?: number | string; phase?: {code?: string | number}} | null
  floorLevel?: V5Code | null
  floorLoadingCategory?: V5Code | null
  hdbType?: V5Code | null
  titleType?: V5Code | null
  roomType?: V5Code | null
  rentalType?: V5Code | null
  cookingType?: V5Code | null
  direction?: V5Code | null
  isBumiLot?: boolean
  parkingSpots?: number
  parkingFee?: string | number
  ramp?: boolean
  isHighCeiling?: boolean
  lift?: {cargo?: number; totalPassenger?: number; capacity?: number} | null
  centralAircon?: unknown
  tenantGender?: string
  maxTenants?: number
  ownerStays?: boolean
  wifiIncluded?: boolean
  utilitiesIncluded?: boolean
  visitorsAllowed?: boolean
  petFriendly?: boolean
  tenantEligibility?: boolean
}

/**
 * The object is required on a listing but its marks are optional; the row mapper reads a missing
 * mark as false and a missing `tier` as 0.
 */
export interface V5Offerings {
  isPropertySpecialistListing?: boolean
  isFeaturedListing?: boolean
  isPromoted?: boolean
  isPremium?: boolean
  isPremiumProjectListing?: boolean
  isTurbo?: boolean
  isTurboPro?: boolean
  isRankedSpotlight?: boolean
  isBoosted?: boolean
  promotedType?: PromotedType
  tier?: number
  /**
   * Several marks in one string, joined by dashes: `dsl-type1` becomes `['dsl', 'type1']` in a
   * result row.
   */
  tracking?: {refType?: string}
  clickUrl?: string
  impressionUrl?: string
}

export interface V5Picture {
  id?: number | string
  caption?: string
  /** Holds `MediaViewTypeSlug` where the size belongs. */
  urlTemplate?: string
}

export interface V5Video {
  id?: number | string
  caption?: string
  isCover?: boolean
  thumbnailUrl?: string
  isConverted?: boolean
  converted?: string[]
  url?: string
  mimeType?: string
  embedHtml?: string
  generatedBy?: string | null
}

type V5PictureList =
  | 'cover'
  | 'listingImages'
  | 'project'
  | 'projectFloorPlans'
  | 'listingFloorPlans'
  | 'agent'
  | 'agencyLogos'
  | 'developerLogos'
  | 'projectLogos'
type V5VideoList = 'coverVideo' | 'listingVideos' | 'listingHeroVideos' | 'listingVirtualTours'

/**
 * The key decides the entry's type: names in `V5PictureList` lead to pictures, names in
 * `V5VideoList` to videos. A new list of either sort needs only its name added to the right union.
 */
export type V5Media = Partial<Record<V5PictureList, V5Picture[]>> &
  Partial<Record<V5VideoList, V5Video[]>> & {unitTypes?: {listing?: {floorPlans?: unknown[]}[]}}

export interface V5Lister {
  id?: number
  name?: string
  contacts?: {type: string; value: string}[]
  showProfile?: boolean
  license?: string
  alternativeLicense?: string
  badges?: {academy?: unknown; verification?: {code?: string}} | null
  isVerified?: boolean
  entitlements?: AgentEntitlements
  account?: {code?: string; subTypeCode?: string; accountType?: string; accountSubtype?: string} | null
}

export interface V5Station {
  id: string
  name?: string
  stationId?: string
  /**
   * Text, unlike `walkingDistanceKm`, which is a number and is the one compared with the walking
   * limit. A station without the latter is left out of the lines nearby.
   */
  distanceKm?: string
  walkingDistanceKm?: number
  walkingDurationMins?: number
  point?: {lat: number; lon: number}
}

export interface V5UnitType {
  id: number
  unitTypeId: number
  statusCode?: string
  headlines: Partial<Record<string, string>>
  name?: string
  priceType?: V5Code
  minPrice?: {text?: string; value?: number}
  maxPrice?: {text?: string}
  configuration?: V5Configuration
  dimensions?: {floor?: {min?: {formatted?: string}; max?: {formatted?: string}}[]}
  minPricePerArea?: {text?: string}[]
  maxPricePerArea?: {text?: string}[]
  features?: V5Code[]
  property?: {type?: V5Code; subType?: V5Code | null}
}

export interface V5SearchAnswer {
  listings?: V5Listing[]
  page?: number
  total?: number
  totalPages?: number
}
