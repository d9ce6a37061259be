/*
 * Translates a search into the parameters that the service keeps, and back into a search that can
 * be run. Both ways pass through the form of a saved search and read the same table, `names`, one
 * forwards and the other backwards, so an entry there works for both. Availability, the mark of a
 * street and the type of place aren't in that table and are worked out separately. `watchKeyOf`
 * makes a text of the parameters, under which the view model remembers what is watched.
 */
import type {WebSearchParameters} from '@zv/criteria/criteriaOfWebSearch'
import {filterFields} from '@zv/criteria/filterFields'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {SuggestionObjectType as Type} from '@zv/criteria/SuggestionObjectType'
import {mapAvailability} from '@zv/criteria/valueMappers'
import {savedTypes} from '../savedPlace'
import {criteriaOfSaved, savedParamsOf} from '../savedSearch'

type Value = string | number | boolean
/**
 * Null is allowed as well as a missing name, and both mean that nothing is set.
 */
export type WatchedParams = Partial<Record<string, Value | null>>

/** A search that the agents' service watches. */
export interface WatchList {
  watchlistId: string
  watchlistName: string
  /**
   * A list without criteria still opens, as a search with nothing set.
   */
  selectionCriteria?: WatchedParams
  /** The criteria in words. */
  selectionCriteriaText?: string
  /**
   * Sent when the list is made, and used again as the name of the place when it is opened.
   */
  locationDisplayText?: string
  createdOn?: string | number
  notifyOn?: {listingAddition?: boolean; listingPriceChange?: boolean}
  /**
   * Read and unread together. The view model compares it with the total at the last reading to
   * find what is new.
   */
  totalNotificationsCount?: number
  /**
   * A missing count is taken as zero.
   */
  unreadNotificationsCount?: number
}

/** What its service doesn't know. All other filters are watched. */
const unwatched = [
  'sort',
  'freetext_placeholder',
  'minsize',
  'maxsize',
  'completionYear',
  'rentalType',
  'onlyOnZorvani',
  'isVerifiedAgent',
  'listingFeatures',
  'availability',
  'roomType',
  'maxTenants',
  'tenantGender',
  'tenancyConditions',
  'cookingType',
]
/**
 * A filter added to `filterFields` is watched under its own id unless it is listed above. If the
 * service calls it something else, it needs an entry in `names`, where the later entries override
 * these.
 */
const filters = Object.keys(filterFields).filter(id => !unwatched.includes(id))

/** What is watched, by its name in a saved search. */
const names: Record<string, string> = {
  ...Object.fromEntries(filters.map(id => [id, id])),
  market: 'market',
  listing_type: 'listingType',
  region_code: 'regionCode',
  area_code: 'areaCode',
  district_code: 'districtCode',
  property_id: 'propertyId',
  center_lat: 'centerLatitude',
  center_long: 'centerLongitude',
  mrt_stations: 'mrtStations',
  zone_ids: 'zoneIds',
  sub_zone_ids: 'subZoneIds',
  hdb_estate: 'hdbEstate',
  beds: 'bedrooms',
  baths: 'bathrooms',
  maxprice: 'maxPrice',
  minprice: 'minPrice',
  property_type: 'propertyTypeGroup',
  property_type_code: 'propertyTypeCode',
  floor_level: 'floorLevel',
  lease_term: 'leaseTerm',
  minsize_land: 'minLandSize',
  maxsize_land: 'maxLandSize',
  maxtop: 'maxTopYear',
  mintop: 'minTopYear',
  tenure: 'tenureCode',
  agent: 'agentIds',
  listing_posted: 'lastPosted',
  isVerifiedListing: 'isVerified',
  with_stream: 'with_stream',
  isLiveTourAvailable: 'isLiveTourAvailable',
  with_floorplans: 'with_floorplans',
}

/**
 * For these it counts that there is a value: whatever isn't null or undefined is sent as true.
 */
const flags = ['newProject', 'auctionProperties']
/** Saved searches have texts there. */
const numbers = ['property_id', 'center_lat', 'center_long']

export function watchedParamsOf(criteria: SearchCriteria): WatchedParams {
  const saved = savedParamsOf(criteria)
  const watched = Object.entries(names).flatMap(([from, to]) => {
    const value = saved[from]
    // Compared with null and not just tested for truth, so that a 0 is kept.
    if (value == null) return []
    if (flags.includes(from)) return [[to, true]]
    if (numbers.includes(from)) return [[to, Number(value)]]
    // Pieces may hold several values already: ['1,2', '3'] becomes '1,2,3'.
    return [[to, Array.isArray(value) ? value.join(',') : value]]
  })
  // With a keyword the search isn't marked as one for a street. A keyword of mere spaces doesn't
  // count.
  const isStreet = saved.STREET != null && !criteria.keyword?.trim()
  // Availability is taken from the criteria themselves, because it is kept out of `names` and goes
  // to the service as a range.
  return {...Object.fromEntries(watched), ...(isStreet && {searchType: 'street'}), ...mapAvailability(criteria.availability)}
}

/** The same for two searches that the service can't tell apart. */
export const watchKeyOf = (criteria: SearchCriteria) =>
  Object.entries(watchedParamsOf(criteria))
    .map(([name, value]) => `${name}=${String(value).split(',').sort().join()}`)
    .sort()
    .join('&')

/** What kind of place a search is about, by the first of its codes that it has. */
const placeTypes: [name: string, type: string][] = [
  ['centerLatitude', Type.Location],
  ['mrtStations', Type.OstrelMrtStation],
  ['zoneIds', Type.OstrelZone],
  ['subZoneIds', Type.OstrelZone],
  ['hdbEstate', Type.OstrelHdbEstate],
  ['propertyId', Type.Property],
  ['regionCode', Type.State],
  ['areaCode', Type.Area],
  // A street is only known by its name.
  ['freetext', Type.FreeText],
  ['districtCode', Type.OstrelDistrict],
]

/** The search of a watch list, to run again. */
export function criteriaOfWatchList({selectionCriteria: watched = {}, locationDisplayText: locationLabel}: WatchList): SearchCriteria {
  // The table is read backwards, so `to` is the name in a saved search: `beds` gets what stands
  // under `bedrooms`.
  const params: WebSearchParameters = Object.fromEntries(Object.entries(names).map(([to, from]) => [to, watched[from]]))
  const {minAvailabilityFrom, maxAvailabilityTo} = watched
  // A station with a centre is tried first, since `centerLatitude` heads the table and would make
  // it a mere location. After that the order of `placeTypes` decides: 'sea view' within D01 has
  // both `freetext` and `districtCode`, and is free text because that comes first.
  const type = watched.mrtStations && watched.centerLatitude ? Type.MrtStation : placeTypes.find(([name]) => watched[name])?.[1]
  return criteriaOfSaved({
    saveSearchId: '',
    status: 'ACT',
    searchParams: {
      ...params,
      property_type_code: listed(watched.propertyTypeCode),
      minAvailabilityFrom,
      maxAvailabilityTo,
    },
    mobileParams: {locationLabel, locationType: type && (savedTypes[type] ?? type)},
  })
}

/**
 * 'CONDO,APT' becomes ['CONDO', 'APT']. A missing value stays undefined, as String would make a
 * code of the word itself.
 */
const listed = (codes?: Value | null) => (codes == null ? undefined : String(codes).split(','))
