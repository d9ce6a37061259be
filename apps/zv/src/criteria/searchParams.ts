import {FIVE_OR_MORE, SearchMarket, SubTypeCodes} from '@/core/market-data/codes'

export const PAGE_SIZE = 20
export const STATUS_CODE = 'ACT'

/** What a search may bring back. */
export const ListingProducts = {
  OrganicListing: 'ORGANIC_LISTING',
  FeaturedAgent: 'FEATURED_AGENT',
  FeaturedListing: 'FEATURED_LISTING',
  PromotedListing: 'PROMOTED_LISTING',
  ProjectListing: 'PROJECT_LISTING',
  FeaturedDeveloperListing: 'FEATURED_DEVELOPER_LISTING',
  FeaturedDeveloperListingVariant: 'FEATURED_DEVELOPER_LISTING_VARIANT',
} as const
export type ListingProduct = (typeof ListingProducts)[keyof typeof ListingProducts]

/** A search in the older services' words, close to the criteria's own fields. Filter rows decide by it whether they show. */
export type SearchQuery = Record<string, unknown>

/** A search in the words of "/v5/search". Keys without a newer name keep the older one. */
export interface SearchParams {
  listingType?: string
  isCommercial?: boolean
  listingSubType?: string
  propertyTypeGroup?: string
  propertyTypeCode?: string[]
  propertyId?: string | number
  listingId?: string | number | string[]
  districtCode?: string[]
  regionCode?: string
  areaCode?: string[]
  hdbEstate?: string[]
  mrtStations?: string
  zoneIds?: string[]
  subZoneIds?: string[]
  street?: string | number
  freetext?: string
  distanceFromCentre?: string | number
  minPrice?: number
  maxPrice?: number
  minSize?: number
  maxSize?: number
  minSizeLand?: number
  maxSizeLand?: number
  minTopYear?: number
  maxTopYear?: number
  tenureCode?: string[]
  floorLevel?: string[]
  bedrooms?: number[]
  bathrooms?: number[]
  withStream?: 1
  withFloorplans?: 1
  [name: string]: unknown
}

interface Mapping {
  newKey: string
  valueTransformer?: (value: never) => unknown
}

const searchParamMapping: Record<string, Mapping> = {
  listing_type: {newKey: 'listingType'},
  market: {newKey: 'isCommercial', valueTransformer: (market: string) => market === SearchMarket.Commercial},
  newProject: {newKey: 'listingSubType', valueTransformer: () => SubTypeCodes.Project},
  auctionProperties: {newKey: 'listingSubType', valueTransformer: () => SubTypeCodes.Auction},
  property_type: {newKey: 'propertyTypeGroup'},
  property_type_code: {newKey: 'propertyTypeCode'},
  property_id: {newKey: 'propertyId'},
  listing_id: {newKey: 'listingId'},
  district_code: {newKey: 'districtCode'},
  region_code: {newKey: 'regionCode'},
  area_code: {newKey: 'areaCode'},
  hdb_estate: {newKey: 'hdbEstate'},
  mrt_stations: {newKey: 'mrtStations'},
  zone_ids: {newKey: 'zoneIds'},
  sub_zone_ids: {newKey: 'subZoneIds'},
  STREET: {newKey: 'street'},
  freetext: {newKey: 'freetext'},
  distance: {newKey: 'distanceFromCentre'},
  minprice: {newKey: 'minPrice'},
  maxprice: {newKey: 'maxPrice'},
  minsize: {newKey: 'minSize'},
  maxsize: {newKey: 'maxSize'},
  minsize_land: {newKey: 'minSizeLand'},
  maxsize_land: {newKey: 'maxSizeLand'},
  mintop: {newKey: 'minTopYear'},
  maxtop: {newKey: 'maxTopYear'},
  tenure: {newKey: 'tenureCode'},
  floor_level: {newKey: 'floorLevel'},
  beds: {newKey: 'bedrooms', valueTransformer: roomCountTransformer},
  baths: {newKey: 'bathrooms', valueTransformer: roomCountTransformer},
  carPark: {newKey: 'carPark', valueTransformer: stringToNumArrayTransformer},
  with_stream: {newKey: 'withStream'},
  with_floorplans: {newKey: 'withFloorplans'},
  columns: {newKey: 'columns', valueTransformer: columnTransformer},
}

export function transformListingToDulmSearchParams(query: SearchQuery): SearchParams {
  return applyMapping(query, searchParamMapping)
}

export function applyMapping(query: SearchQuery, table: Record<string, Mapping>): Record<string, unknown> {
  const mapped: Record<string, unknown> = {}
  for (const [key, value] of Object.entries(query)) {
    const mapping = Object.hasOwn(table, key) ? table[key] : undefined
    if (!mapping) mapped[key] = value
    else if (mapping.valueTransformer) mapped[mapping.newKey] = mapping.valueTransformer(value as never)
    // A street is found by its id; its name would search the listings' texts as well.
    else if (!(key === 'freetext' && query.STREET)) mapped[mapping.newKey] = value
  }
  return mapped
}

export function stringToNumArrayTransformer(value?: string | string[]) {
  return wholeNumbers(value, 0)
}

/** Rooms count from -1, a rented room; the highest choice means that many and more. */
export function roomCountTransformer(value?: string | (string | number)[]) {
  const counts = wholeNumbers(value, -1)
  if (!counts?.includes(Number(FIVE_OR_MORE))) return counts
  return [...new Set(counts.flatMap(count => (count === Number(FIVE_OR_MORE) ? [5, 6, 7, 8, 9, 10, 11] : count)))]
}

function wholeNumbers(value: string | (string | number)[] | undefined, least: number) {
  if (!value?.length) return undefined
  const numbers = [value]
    .flat()
    .flatMap(entry => String(entry).split(','))
    .map(Number)
    .filter(number => Number.isSafeInteger(number) && number >= least)
  return numbers.length ? [...new Set(numbers)] : undefined
}

const columnNames: Record<string, string> = {
  typeCode: 'type.code',
  isCommercial: 'property.isCommercial',
  agent: 'listedBy',
  isFeaturedListing: 'products.isFeaturedListing',
  isRankedSpotlight: 'products.isRankedSpotlight',
  isPropertySpecialistListing: 'products.isPropertySpecialistListing',
  isMobilePropertySpotlightListing: 'products.isMobilePropertySpotlightListing',
  sizes: 'sizes,unitTypes',
}

/** Names of the answer's columns. */
export function columnTransformer(columns: string | string[]) {
  return [columns]
    .flat()
    .flatMap(column => column.split(','))
    .map(name => columnNames[name] ?? name)
    .join(',')
}
