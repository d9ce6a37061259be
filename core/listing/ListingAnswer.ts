import type {AnswerUnit} from './unit'

/** A listing as the services tell it, in search results and on its own alike. Any part may be missing; `readListing` makes facts of it. */
export interface ListingAnswer {
  id: number
  statusCode?: string
  listingType?: AnswerCode & {subTypeCode?: string | null}
  /** The texts by language. */
  title?: Partial<Record<string, string>>
  headlines?: {text?: string}[]
  descriptions?: {text?: string}[]
  price?: AnswerPrice
  project?: ByType<AnswerProject>
  location?: AnswerLocation
  unitDetails?: AnswerUnit | null
  /** The types of home in a developer's project. */
  unitTypes?: AnswerUnitType[] | null
  media?: AnswerMedia | null
  pointOfInterest?: {mrt?: AnswerStation[] | null; schools?: unknown[]} | null
  lister?: ByType<AnswerLister> | null
  organization?: {id?: number; name?: string; license?: string; licenseId?: string | number} | null
  urls?: {listing?: {desktop?: string; mobile?: string}}
  verification?: {isVerified?: boolean} | null
  dates?: Partial<Record<'lastPosted' | 'firstPosted' | 'available' | 'auction', AnswerTime | null>>
  lease?: {text?: string | null; remaining?: string | number | null} | null
  offerings?: AnswerOfferings

  // Known in search results only.
  kevelActions?: AdActions | null
  dulmMeta?: {recsysScore?: number} | null
  explainerLabel?: string
}

/** A page of search results. */
export interface SearchAnswer {
  listings?: ListingAnswer[] | null
  page?: number
  total?: number
  totalPages?: number
}

/** A code with its text, which comes under either name. */
export interface AnswerCode {
  code?: string
  text?: string
  description?: string
}

/** One entry for each type; `type` names the one that counts. */
export interface ByType<Entry> {
  type?: string
  metaByType?: Partial<Record<string, Entry | null>>
}

/** The entry that counts. */
export const entryOf = <Entry>(entries?: ByType<Entry> | null): Entry | undefined => entries?.metaByType?.[entries.type ?? ''] ?? undefined

/** A time in seconds since 1970. */
export interface AnswerTime {
  timestamp?: number
}

interface AnswerPrice {
  min?: number | string | null
  max?: number | null
  formatted?: string | null
  currency?: string
  type?: AnswerCode
  maintenanceFee?: number | null
  perArea?: {floor?: AnswerPricePerArea[]; land?: AnswerPricePerArea[]}
}

export interface AnswerPricePerArea {
  uom?: string
  min?: number | string
  text?: string
}

export interface AnswerProject {
  projectId?: number | string
  legacyId?: number | null
  name?: string
  newProject?: boolean
  developer?: string | null
  totalUnits?: number | null
  completionYear?: number | null
  completionMonth?: number | null
  tenure?: AnswerCode | null
  categoryType?: AnswerCode
  property?: {type?: AnswerCode; subType?: AnswerCode | null}
  facilities?: AnswerCode[]
}

interface AnswerLocation {
  address?: {
    formatted?: string
    postalCode?: string | null
    block?: string | null
    floor?: string | null
    unit?: string | null
    maskLocation?: boolean
    maskUnit?: boolean
  }
  street?: string
  point?: {lat?: number; lon?: number} | null
  levels?: {level: string; id?: string; value: string}[]
  hdbEstate?: AnswerCode | null
}

export interface AnswerConfiguration {
  bedrooms?: {value?: number; text?: string} | null
  bathrooms?: {value?: number} | null
  extrarooms?: {value?: number} | null
}

export interface AnswerSize {
  uom?: string
  formatted?: string
  value?: number | {value?: number}
}

export interface AnswerDimension {
  size?: AnswerSize[]
  length?: {formatted?: string} | null
  width?: {formatted?: string} | null
}

export interface AnswerUnitType {
  id?: number
  unitTypeId?: number
  statusCode?: string
  /** The texts by language. */
  headlines?: Partial<Record<string, string>>
  name?: string
  priceType?: AnswerCode
  minPrice?: {text?: string; value?: number}
  maxPrice?: {text?: string}
  configuration?: AnswerConfiguration
  dimensions?: {floor?: {min?: {formatted?: string}; max?: {formatted?: string}}[]}
  minPricePerArea?: {text?: string}[]
  maxPricePerArea?: {text?: string}[]
  features?: AnswerCode[]
  property?: {type?: AnswerCode; subType?: AnswerCode | null}
}

export interface AnswerPicture {
  id?: number | string
  caption?: string | null
  /** Holds `MediaViewTypeSlug` where the size belongs. */
  urlTemplate?: string | null
}

export interface AnswerVideo {
  id?: number | string
  caption?: string | null
  isCover?: boolean
  /** A template, as pictures have. */
  thumbnailUrl?: string | null
  isConverted?: boolean
  converted?: string[]
  url?: string | null
  /** What the file is: its ending here, the whole type there. */
  type?: string | null
  mimeType?: string | null
  embedHtml?: string | null
  generatedBy?: string | null
}

type PictureList =
  | 'cover'
  | 'listingImages'
  | 'project'
  | 'projectFloorPlans'
  | 'listingFloorPlans'
  | 'agent'
  | 'agencyLogos'
  | 'developerLogos'
  | 'projectLogos'

/** The listing's own plans name a type by its `id`, those of the project by its `unitTypeId`. */
export interface AnswerTypePlans {
  unitTypeId?: number
  floorPlans?: AnswerPicture[]
}

type VideoList = 'coverVideo' | 'listingVideos' | 'listingHeroVideos' | 'listingVirtualTours'

export type AnswerMedia = Partial<Record<PictureList, AnswerPicture[]>> &
  Partial<Record<VideoList, AnswerVideo[]>> & {unitTypes?: {listing?: AnswerTypePlans[]; property?: AnswerTypePlans[]}}

export interface AnswerStation {
  id: string
  name?: string
  /** The station's code, which may join those of several lines: "DT37/TE31". */
  stationId?: string
  distanceKm?: string | number
  walkingDistanceKm?: number
  walkingDurationMins?: number
  point?: {lat: number; lon: number}
}

export interface AnswerLister {
  id?: number
  name?: string
  contacts?: {type: string; value: string}[]
  showProfile?: boolean
  license?: string
  alternativeLicense?: string | null
  badges?: {academy?: unknown; verification?: {code?: string | null} | null} | null
  isVerified?: boolean
  /** What the lister's subscription shows on cards and pages, by place. */
  entitlements?: Record<string, unknown>
  /** Its kind comes under either pair of names. */
  account?: {code?: string; subTypeCode?: string | null; accountType?: string | null; accountSubtype?: string | null} | null
}

/** What was paid for to have the listing seen. */
export interface AnswerOfferings {
  isPropertySpecialistListing?: boolean
  isFeaturedListing?: boolean
  isPromoted?: boolean
  isPremium?: boolean
  isPremiumProjectListing?: boolean
  isTurbo?: boolean
  isTurboPro?: boolean
  isRankedSpotlight?: boolean
  isBoosted?: boolean
  promotedType?: 'Type 1' | 'Type 3' | null
  tier?: number
  tracking?: {refType?: string}
  clickUrl?: string | null
  impressionUrl?: string | null
}

/** Addresses that the ad server wants to hear of. */
export interface AdActions {
  impressionUrl?: string
  clickUrl?: string
  callUrl?: string
  whatsappUrl?: string
  emailUrl?: string
  ldpLeadUrl?: string
}
