import {FIVE_OR_MORE} from '../../core/market-data/codes.ts'
import {BadRequest, list, wholeNumber} from '../http/checks.ts'

const names: Partial<Record<string, string>> = {
  listing_type: 'listingType',
  property_type: 'propertyTypeGroup',
  property_type_code: 'propertyTypeCode',
  property_id: 'propertyId',
  listing_id: 'listingId',
  region_code: 'regionCode',
  district_code: 'districtCode',
  area_code: 'areaCode',
  zone_ids: 'zoneIds',
  sub_zone_ids: 'subZoneIds',
  hdb_estate: 'hdbEstate',
  mrt_stations: 'mrtStations',
  STREET: 'street',
  distance: 'distanceFromCentre',
  minprice: 'minPrice',
  maxprice: 'maxPrice',
  minsize: 'minSize',
  maxsize: 'maxSize',
  minsize_land: 'minSizeLand',
  maxsize_land: 'maxSizeLand',
  mintop: 'minTopYear',
  maxtop: 'maxTopYear',
  tenure: 'tenureCode',
  floor_level: 'floorLevel',
  status_code: 'statusCode',
  with_stream: 'withStream',
  with_floorplans: 'withFloorplans',
}

const MOST_ROOMS = 11

/** The highest choice means that many and more. */
export function rooms(value: unknown, name: string) {
  const most = Number(FIVE_OR_MORE)
  return list(wholeNumber)(value, name).flatMap(count =>
    count === most ? Array.from({length: MOST_ROOMS - most + 1}, (_, more) => most + more) : count,
  )
}

/** What means something else in the newer words, or nothing at all. */
const meanings: Partial<Record<string, (value: unknown, name: string) => object>> = {
  market: value => ({isCommercial: value === 'commercial'}),
  newProject: () => ({listingSubType: 'PROJ'}),
  auctionProperties: () => ({listingSubType: 'AUC'}),
  beds: (value, name) => ({bedrooms: rooms(value, name)}),
  baths: (value, name) => ({bathrooms: rooms(value, name)}),
  maxbed: value => (value === FIVE_OR_MORE ? {} : {maxbed: value}),
  include_featured: () => ({}),
  check_spotlight: () => ({}),
  check_premium: () => ({}),
}

/** The older search never learned these. */
const newer = new Set([...Object.values(names), 'isCommercial', 'listingSubType', 'bedrooms', 'bathrooms', 'brand'])

/** The parameters of a search as the newer search takes them. A street comes with its name, and is found by its number. */
export function inNewerWords({freetext, ...query}: Record<string, unknown>): Record<string, unknown> {
  const unknown = Object.keys(query).find(name => newer.has(name))
  if (unknown) throw new BadRequest(`"${unknown}" is not known here: this search has the older words`)
  const others = Object.entries(query).map(([name, value]) => meanings[name]?.(value, name) ?? {[names[name] ?? name]: value})
  return Object.assign(query.STREET ? {} : {freetext}, ...others)
}
