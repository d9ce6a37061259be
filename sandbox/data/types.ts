import type {PriceType} from '../../core/market-data/codes.ts'
import type {LocalName, Market, Point} from '../../core/market-data/types.ts'

/** A building, estate or street that homes are offered in. Prices are per square foot, in Thailand per square metre. */
export interface Project {
  name: LocalName
  group: string
  type: string
  district: string
  area?: string
  estate?: string
  /** Stands around here; without it around the middle of its area. */
  near?: Point
  /** The place is in a small town. */
  isRemote?: boolean
  street: LocalName
  postalCode: string
  completed: number
  tenure: string
  floors: number
  units?: number
  salePerArea: number
  /** A month's rent. */
  rentPerArea: number
  developer?: LocalName
  isNew?: boolean
  /** Offered as a whole by its developer, who tells a range of prices, the lowest, or none. */
  launch?: {prices: PriceType; isFilmed?: boolean}
}

export interface PlacedProject extends Project, Point {
  /** The id is its place in the table as well, so ids stay when projects are added at the end. */
  id: number
  legacyId: number
  market: Market
  commercial: boolean
}

export interface Agency {
  id: number
  name: string
  license: string
}

export interface Agent {
  id: number
  name: LocalName
  /** Empty for one who takes no calls. */
  mobile: string
  lineId?: string
  license: string
  agency?: Agency
  isVerified: boolean
  academy?: string
  isDeveloper?: boolean
  isCorporate?: boolean
  /** Wants no page of their own. */
  hidesProfile?: boolean
  withoutPhoto?: boolean
  /** How much they have filled in of their page. */
  tells: 'everything' | 'usual' | 'nothing'
  rating: number
  reviews: number
  /** The look of the drawn portrait; a company has its front desk. */
  look: 'long' | 'short' | 'bun' | 'scarf' | 'desk'
}

export interface UnitType {
  id: number
  unitTypeId: number
  active: boolean
  name: string
  bedrooms: number
  bathrooms: number
  /** How its price is told, where it isn't as in the rest of the project. */
  prices?: PriceType
  minArea: number
  maxArea: number
  minPrice: number
  maxPrice: number
}

export type VideoKind = 'file' | 'embed' | 'tour'

export interface Listing {
  id: number
  market: Market
  intent: 'SALE' | 'RENT'
  subType: 'PROJ' | 'AUC' | null
  project: PlacedProject
  agent: Agent
  /** -1 is a room, 0 a studio; commercial property and land have none. */
  bedrooms?: number
  bathrooms?: number
  extraRooms?: number
  floorArea?: number
  landArea?: number
  price: number
  /** Shown instead of a price. */
  priceOnRequest?: boolean
  floor?: number
  block?: string
  unit?: string
  floorLevel?: string
  furnishing: string
  features: string[]
  /** The days since it was posted, with the part of a day. */
  postedDaysAgo: number
  availableInDays?: number
  leaseYears?: number
  tenantedForDays?: number
  auctionInDays?: number
  room?: {
    type: string
    maxTenants: number
    gender: string
    cooking: string
    ownerStays: boolean
    wifi: boolean
    utilities: boolean
    visitors: boolean
  }
  petFriendly: boolean
  diversityFriendly: boolean
  parking: number
  verified: boolean
  maskAddress?: boolean
  withoutPoint?: boolean
  pictures: number
  floorPlans: number
  videos: VideoKind[]
  /** Its film opens the new launches. */
  isHero?: boolean
  promoted?: 'Type 1' | 'Type 3' | 'project' | 'featured'
  specialist?: boolean
  explainer?: LocalName
  unitTypes?: UnitType[]
  /** Texts of its own instead of the composed ones. */
  headline?: LocalName
}
