/** How a chosen value is kept. A toggle is true or absent: false would count as a filter that is set. */
interface Kinds {
  text: string
  texts: string[]
  number: number
  numbers: number[]
  toggle: true
}

interface Row {
  /** Its name among the fields of a criteria. */
  field: string
  kind: keyof Kinds
  /** Means something else to buy and to rent. */
  perIntent?: true
  /** This is no filter that one search takes over from another. */
  stays?: true
}

/** The filters of a search, by the id that the filter rows, the filter screens and the search request share. */
export const filterFields = {
  /** A group of the market's property types, "-1" for any, or one of the two all-types groups. */
  property_type: {field: 'property_type', kind: 'text', stays: true},
  /** Types within the group; "-1" stands for any. */
  property_type_code: {field: 'property_type_code', kind: 'texts', stays: true},
  listing_type: {field: 'listing_type', kind: 'text', stays: true},
  /** A sort field, "_" and a direction in words, such as "price_low_to_high". */
  sort: {field: 'sort', kind: 'text', stays: true},
  freetext_placeholder: {field: 'freetext_placeholder', kind: 'text', stays: true},
  freetext: {field: 'freetext', kind: 'text'},
  keyword: {field: 'keyword', kind: 'text'},
  /** Kilometres around the point of the chosen suggestion. */
  distance: {field: 'distance', kind: 'text'},
  newProject: {field: 'newProject', kind: 'toggle'},
  auctionProperties: {field: 'auctionProperties', kind: 'toggle'},
  onlyOnZorvani: {field: 'onlyOnZorvani', kind: 'texts', perIntent: true},
  isVerifiedListing: {field: 'isVerifiedListing', kind: 'toggle'},
  isVerifiedAgent: {field: 'isVerifiedAgent', kind: 'toggle'},
  isDiversityFriendly: {field: 'isDiversityFriendly', kind: 'toggle'},
  minprice: {field: 'minprice', kind: 'number', perIntent: true},
  maxprice: {field: 'maxprice', kind: 'number', perIntent: true},
  minPricePerArea: {field: 'minPricePerArea', kind: 'number', perIntent: true},
  maxPricePerArea: {field: 'maxPricePerArea', kind: 'number', perIntent: true},
  minsize: {field: 'minsize', kind: 'number'},
  maxsize: {field: 'maxsize', kind: 'number'},
  minsize_land: {field: 'minsize_land', kind: 'number'},
  maxsize_land: {field: 'maxsize_land', kind: 'number'},
  mintop: {field: 'mintop', kind: 'number'},
  maxtop: {field: 'maxtop', kind: 'number'},
  /** Years, or "completed". */
  completionYear: {field: 'completionYear', kind: 'texts'},
  rentalType: {field: 'rentalType', kind: 'text'},
  /** Written as baths are; "0" is a studio and "-1" a room. */
  beds: {field: 'beds', kind: 'texts'},
  /** An entry may hold several counts joined by ",". */
  baths: {field: 'baths', kind: 'texts'},
  carPark: {field: 'carPark', kind: 'texts'},
  tenure: {field: 'tenure', kind: 'texts'},
  furnishing: {field: 'furnishing', kind: 'texts'},
  floor_level: {field: 'floorLevel', kind: 'texts'},
  lease_term: {field: 'lease_term', kind: 'texts'},
  availability: {field: 'availability', kind: 'texts'},
  distanceToMRT: {field: 'distanceToMRT', kind: 'number'},
  unitFeatures: {field: 'unitFeatures', kind: 'texts'},
  projectFeatures: {field: 'projectFeatures', kind: 'texts'},
  listingFeatures: {field: 'listingFeatures', kind: 'texts'},
  listing_posted: {field: 'listing_posted', kind: 'number'},
  propertyUnitType: {field: 'propertyUnitType', kind: 'text'},
  roomType: {field: 'roomType', kind: 'texts'},
  maxTenants: {field: 'maxTenants', kind: 'numbers'},
  tenantGender: {field: 'tenantGender', kind: 'texts'},
  tenancyConditions: {field: 'tenancyConditions', kind: 'texts'},
  cookingType: {field: 'cookingType', kind: 'texts'},
} as const satisfies Record<string, Row>

type Filters = typeof filterFields
export type FilterValues = {-readonly [Id in keyof Filters as Filters[Id]['field']]?: Kinds[Filters[Id]['kind']]}

export interface FilterField extends Row {
  field: keyof FilterValues
}

/** `location`, `autoSuggestion`, `filter` and `saveSearch` are rows without a field of their own. */
export type FilterId = keyof typeof filterFields | 'location' | 'autoSuggestion' | 'filter' | 'saveSearch'

export function filterFieldOf(id: string): FilterField | undefined {
  return Object.hasOwn(filterFields, id) ? filterFields[id as keyof typeof filterFields] : undefined
}
