/** A code with its text, which comes under either name. */
export interface AnswerCode {
  code?: string
  text?: string
  description?: string
}

interface ByType<Entry> {
  type?: string
  /** One entry per type; `type` names the one that counts. */
  metaByType?: Partial<Record<string, Entry>>
}

type Timestamp = {timestamp?: number} | null

export interface AnswerProject {
  projectId?: number | string
  legacyId?: number
  name?: string
  newProject?: boolean
  developer?: string | null
  totalUnits?: number | null
  completionYear?: number | null
  completionMonth?: number | null
  tenure?: AnswerCode | null
  categoryType?: {code?: string}
  property?: {type?: AnswerCode; subType?: AnswerCode | null}
  facilities?: AnswerCode[]
}

export interface AnswerSize {
  uom?: string
  formatted?: string
  value?: number | {value?: number}
}

export interface AnswerPricePerArea {
  uom?: string
  min?: number | string
  text?: string
}

interface Dimension {
  size?: AnswerSize[]
  length?: {formatted?: string} | null
  width?: {formatted?: string} | null
}

interface Configuration {
  bedrooms?: {value?: number; text?: string} | null
  bathrooms?: {value?: number} | null
  extrarooms?: {value?: number} | null
}

interface UnitDetails {
  configuration?: Configuration
  dimensions?: {floor?: Dimension; land?: Dimension}
  features?: AnswerCode[]
  furnishing?: AnswerCode | null
  condition?: AnswerCode | null
  hdbType?: AnswerCode | null
  floorLevel?: AnswerCode | null
  titleType?: AnswerCode | null
  direction?: AnswerCode | null
  floorLoadingCategory?: AnswerCode | null
  isBumiLot?: boolean | null
  parkingSpots?: number | null
  parkingFee?: string | number | null
  electricity?: {supply?: number | string; phase?: {code?: string | number}} | null
  lift?: {cargo?: number; totalPassenger?: number; capacity?: number} | null
  centralAircon?: boolean | null
  isHighCeiling?: boolean | null
  ramp?: boolean | null
  tenancy?: {tenantedUntilDate?: Timestamp} | null
  roomType?: AnswerCode | null
  rentalType?: AnswerCode | null
  cookingType?: AnswerCode | null
  maxTenants?: number | null
  tenantGender?: string | null
  tenantEligibility?: boolean | null
  ownerStays?: boolean | null
  petFriendly?: boolean | null
  wifiIncluded?: boolean | null
  utilitiesIncluded?: boolean | null
  visitorsAllowed?: boolean | null
}

export interface AnswerPicture {
  id: number | string
  caption?: string | null
  urlTemplate?: string | null
}

export interface AnswerVideo {
  id: number | string
  thumbnailUrl?: string | null
  isConverted?: boolean
  converted?: string[]
  embedHtml?: string | null
  url?: string | null
  type?: string | null
}

type PictureList = 'cover' | 'listingImages' | 'project' | 'projectFloorPlans' | 'listingFloorPlans' | 'agent' | 'agencyLogos'
export type AnswerMedia = Partial<Record<PictureList, AnswerPicture[]>> &
  Partial<Record<'listingVideos' | 'listingVirtualTours', AnswerVideo[]>>

export interface AnswerStation {
  id: string
  name: string
  stationId: string
  distanceKm?: string | number
  walkingDistanceKm?: number
  walkingDurationMins?: number
  point: {lat: number; lon: number}
}

interface Lister {
  id?: number
  name?: string
  license?: string
  contacts?: {type: string; value: string}[]
  showProfile?: boolean
  isVerified?: boolean
  badges?: {academy?: unknown; verification?: {code?: string | null} | null} | null
  account?: {accountType?: string | null; accountSubtype?: string | null} | null
}

export interface AnswerUnitType {
  statusCode?: string
  configuration?: Configuration
  priceType?: AnswerCode
  minPrice?: {text?: string}
  maxPrice?: {text?: string}
}

/** A listing as the service tells it. Any part of it may be missing. */
export interface ListingAnswer {
  id: number | string
  title?: Partial<Record<string, string>>
  headlines?: {text?: string}[]
  descriptions?: {text?: string}[]
  listingType?: AnswerCode & {subTypeCode?: string | null}
  price?: {
    min?: number | string | null
    max?: number | null
    formatted?: string | null
    maintenanceFee?: number | null
    type?: AnswerCode
    perArea?: {floor?: AnswerPricePerArea[]; land?: AnswerPricePerArea[]}
  }
  project?: ByType<AnswerProject>
  location?: {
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
    levels?: {level: string; id: string; value: string}[]
    hdbEstate?: AnswerCode | null
  }
  unitDetails?: UnitDetails | null
  unitTypes?: AnswerUnitType[] | null
  media?: AnswerMedia | null
  pointOfInterest?: {mrt?: AnswerStation[]; schools?: unknown[]} | null
  lister?: ByType<Lister> | null
  organization?: {name?: string; license?: string} | null
  urls?: {listing?: {desktop?: string; mobile?: string}}
  verification?: {isVerified?: boolean} | null
  dates?: Partial<Record<'lastPosted' | 'firstPosted' | 'available' | 'auction', Timestamp>>
  lease?: {text?: string | null; remaining?: number | string | null} | null
  offerings?: {
    isPropertySpecialistListing?: boolean
    isPromoted?: boolean
    isPremium?: boolean
    isPremiumProjectListing?: boolean
    isTurbo?: boolean
    isBoosted?: boolean
    tier?: number
  }
}

/** The entry that counts among those of all types. */
export const entryOf = <Entry>(entries?: ByType<Entry> | null): Entry | undefined => entries?.metaByType?.[entries.type ?? '']
