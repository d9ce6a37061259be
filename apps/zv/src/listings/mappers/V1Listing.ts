/*
 * Describes what the older listings service answers, from a page of results down to pictures and
 * unit types. The mappers read these shapes and turn them into listing records. Nearly everything
 * is optional, and some parts may be null, so readers have to check before they go deeper. These
 * are types only: nothing tests at run time that an answer fits them.
 */
import type {AnswerStation} from '@/core/listing/ListingAnswer'
import type {AgentAccount, AgentEntitlements} from '@/core/listing/ListingFacts'
import type {ShortListingAnswer} from '@/core/listing/readShortListing'
import type {ListingRecord} from '../ListingRecord'

/**
 * Makes every part required and not null. The fields below that borrow a part add their own
 * question mark, and can join it with further fields without null getting in the way.
 */
type Short = {[Part in keyof ShortListingAnswer]-?: NonNullable<ShortListingAnswer[Part]>}

/**
 * A listing as the older listings service answers it. The parts below are shaped by the service, some as in its short lists. What needs no
 * conversion carries the names of the listing record.
 */
export interface V1Listing extends Omit<Partial<ListingRecord>, 'id' | 'agent' | 'unitTypes' | 'mrtStationList' | 'pricePerArea'> {
  /**
   * Apart from price, the only field that has to be there.
   */
  id: number
  /**
   * reference names the key of the listing's pricePerArea that holds the main prices: 'floorArea'
   * points to pricePerArea.floorArea.
   */
  price: {value?: number; pretty?: string; type?: {pretty?: string}; currency?: string; pricePerArea?: {reference?: string}}
  /**
   * Partial makes the compiler treat a lookup by key as possibly undefined, as the service needn't
   * send a list for each area.
   */
  pricePerArea?: Partial<Record<string, V1PricePerArea[]>>
  /**
   * Joins the short form of sizes with full lists for floor and land, which the list mapper turns
   * into the record's areas.
   */
  sizes?: Short['sizes'] & Partial<Record<'floorArea' | 'landArea', V1Size[]>>
  property?: Short['property'] & {newProject?: boolean}
  propertyUnit?: Short['propertyUnit']
  location?: Short['location'] & {maskLocation?: boolean}
  lcv3Fields?: Short['lcv3Fields']
  _user?: {shortlisted?: boolean}
  pointOfInterest?: {mrt?: AnswerStation[]} | null
  /**
   * May be null, unlike in the listing record, which is why the field is omitted from the
   * inherited ones and declared anew.
   */
  unitTypes?: V1UnitType[] | null
  agent?: V1Agent | null
  agency?: {id?: number; name?: string; ceaLicenseNumber?: string; licenseId?: string | number} | null
  media?: V1Media
}

export interface V1PricePerArea {
  unit?: string
  value?: number | string
  text?: string
}

export interface V1Size {
  unit?: string
  value?: number | string
  text?: string
}

interface V1UnitType {
  id: number
  unitTypeId: number
  statusCode?: string
  localizedHeadline?: string
  name?: string
  priceType?: {code?: string; description?: string}
  minPrice?: {text?: string; value?: number}
  maxPrice?: {text?: string}
  bedroom?: number
  bathroom?: number
  minFloorArea?: {text?: string}[]
  maxFloorArea?: {text?: string}[]
  minPricePerArea?: {text?: string}[]
  maxPricePerArea?: {text?: string}[]
  amenities?: {code?: string}[]
  propertyType?: {code?: string; description?: string}
}

interface V1Agent {
  id?: number
  name?: string
  mobile?: string
  showProfile?: boolean
  licenseNumber?: string
  alternativeCeaRegistrationNo?: string
  /**
   * academy is unknown because the mapper hands it on unread as the agent's badge. Of verification
   * only the code is used there.
   */
  badges?: {academy?: unknown; verification?: {code?: string}} | null
  lineId?: string
  entitlements?: AgentEntitlements
  isVerified?: boolean
  account?: AgentAccount
}

export interface V1Picture {
  id?: number | string
  V550?: string
  caption?: string
}

export interface V1Video {
  id?: number | string
  isConverted?: boolean
  convertedVideoUrls?: string[]
  thumb?: string
  caption?: string
  isCover?: boolean
  embed_html?: string
  file?: string
  type?: string
  generatedBy?: string | null
}

interface V1UnitTypePlans {
  unitTypeId: number
  floorPlans?: V1Picture[]
}

export interface V1Media {
  cover?: V1Picture
  listing?: V1Picture[]
  property?: V1Picture[]
  propertyFloorplans?: V1Picture[]
  listingFloorplans?: V1Picture[]
  coverVideo?: V1Video
  listingVideos?: V1Video[]
  listingHeroVideo?: V1Video[]
  listingVirtualTours?: V1Video[]
  unitTypes?: {listing?: V1UnitTypePlans[]; property?: V1UnitTypePlans[]}
  /**
   * The address of the agent's picture as plain text, while the logos below are lists whose
   * entries may be null.
   */
  agent?: string
  agentLogo?: ({V120?: string} | null)[]
  developerLogo?: ({V120?: string} | null)[]
}

/**
 * The mappers fill in what is missing: no listings, totals of 0 and page 1.
 */
export interface V1SearchAnswer {
  listings?: V1Listing[]
  total?: number
  totalPages?: number
  page?: number
}
