import {ANY_CODE, ListingIntent, SearchMarket} from '@/core/market-data/codes'
import {propertyTypes as my} from '@/core/market-data/propertyTypes/my'
import {propertyTypes as sg} from '@/core/market-data/propertyTypes/sg'
import {propertyTypes as th} from '@/core/market-data/propertyTypes/th'
import {buildConfig} from '@/platform/build-config'
import {criteriaOfWebSearch, listOf, type WebSearchParameters} from '@zv/criteria/criteriaOfWebSearch'
import {filterFields} from '@zv/criteria/filterFields'
import {rentalTypeOf, SearchCriteria} from '@zv/criteria/SearchCriteria'
import {noGroup} from '@zv/criteria/searchQuery'
import {mapArray, mapBeds, mapFeatures, mapListingFeatures, reverseMapAvailability} from '@zv/criteria/valueMappers'
import {placeOfSaved, type SavedPlace, savedPlaceOf} from './savedPlace'

/** A search as its service keeps it, in words that the web site shares. */
export interface SavedSearch extends SavedPlace {
  saveSearchId: string
  /** May hold HTML entities. */
  alertName?: string
  /** With or without news of it by email. */
  status: 'ACT' | 'INACT'
  createdOn?: string | number
  searchParams?: WebSearchParameters | null
}

const propertyTypes = {sg, my, th}
const LISTING_FEATURES = ['with_stream', 'isLiveTourAvailable', 'with_floorplans']
const ALL_BEDS = ['0', '1', '2', '3', '4', '5'].map(code => ({code}))

const counts = (codes: string[] = []) => codes.map(Number).sort((a, b) => a - b)

/** What a search looks for. How its results are sorted doesn't make it another search. */
export function savedParamsOf(criteria: SearchCriteria): WebSearchParameters {
  const filters = Object.entries(filterFields).map(([id, {field}]) => [id, criteria[field]])
  const types = criteria.property_type_code ?? []
  const place = criteria.getSearchCriteriaParamFromAutoSuggestion()
  return withoutEmpty({
    ...Object.fromEntries(filters),
    sort: undefined,
    freetext_placeholder: undefined,
    rentalType: undefined,
    listingFeatures: undefined,
    ...mapListingFeatures(criteria.listingFeatures),
    market: criteria.market,
    property_type: noGroup.includes(criteria.property_type) ? undefined : criteria.property_type,
    property_type_code: types.length > 1 ? types.filter(code => code !== ANY_CODE) : types,
    beds: counts(mapBeds(criteria.rentalType, criteria.beds, ALL_BEDS)),
    baths: counts(mapArray(criteria.baths)),
    carPark: counts(criteria.carPark),
    newProject: criteria.newProject && 'true',
    auctionProperties: criteria.auctionProperties && 'true',
    unitFeatures: mapFeatures(criteria.unitFeatures),
    projectFeatures: mapFeatures(criteria.projectFeatures),
    agent: criteria.agent_id,
    ...place,
    center_lat: place.center_lat ? String(place.center_lat) : undefined,
    center_long: place.center_long ? String(place.center_long) : undefined,
    // Whatever the suggestion has between them.
    mrt_stations: listOf(place.mrt_stations as string | undefined).join(','),
    // Only around a point, whether it is "1" or "1.0" kilometres.
    distance: place.distance && String(Number(place.distance)),
  })
}

export function savedSearchOf(criteria: SearchCriteria): SavedSearch {
  return {saveSearchId: '', status: 'ACT', searchParams: savedParamsOf(criteria), ...savedPlaceOf(criteria)}
}

export function criteriaOfSaved({searchParams, ...place}: SavedSearch) {
  const known = withoutEmpty(searchParams ?? {})
  const params: WebSearchParameters = {market: marketOf(known), ...known}
  const found = criteriaOfWebSearch(params)
  const beds = roomsOf(params, 'bed')
  const listingFeatures = LISTING_FEATURES.filter(feature => params[feature])
  return new SearchCriteria({
    ...found,
    // One choice of the filter may stand for several types.
    property_type_code: params.property_type_code ? [params.property_type_code].flat().map(String) : undefined,
    beds,
    baths: roomsOf(params, 'bath'),
    rentalType: found.listing_type === ListingIntent.Rent ? rentalTypeOf(beds) : undefined,
    listingFeatures: listingFeatures.length ? listingFeatures : undefined,
    agent_id: listOf(params.agent)[0],
    ...(params.minAvailabilityFrom != null && {
      availability: reverseMapAvailability({
        minAvailabilityFrom: Number(params.minAvailabilityFrom),
        maxAvailabilityTo: Number(params.maxAvailabilityTo),
      }),
    }),
    // The web site keeps codes only.
    _autoSuggestionItem: placeOfSaved(params, place) ?? found._autoSuggestionItem,
  })
}

/** The web site once didn't say it. */
const marketOf = ({property_type: group}: WebSearchParameters) =>
  propertyTypes[buildConfig.COUNTRY].find(({code}) => code === group)?.commercial ? SearchMarket.Commercial : SearchMarket.Residential

/** The web site once kept the least and the most rooms; both are -1 for a room in a shared home, which has no baths of its own. */
function roomsOf(params: WebSearchParameters, room: 'bed' | 'bath') {
  const ends = [params[`min${room}`], params[`max${room}`]].map(Number).filter(Boolean)
  const range = ends.length ? Array.from({length: ends.at(-1)! - ends[0] + 1}, (_, index) => String(ends[0] + index)) : []
  const rooms = [...range, ...listOf(params[`${room}s`])].filter(count => room === 'bed' || count !== ANY_CODE)
  return rooms.length ? rooms : undefined
}

/** The same for two searches that look for the same, in whatever order it was chosen. */
export function searchKeyOf(criteria: SearchCriteria) {
  const params = Object.entries(savedParamsOf(criteria)).map(([name, value]) => `${name}=${[value].flat().map(String).sort().join()}`)
  return params.sort().join('&')
}

function withoutEmpty(params: Record<string, unknown>) {
  const isEmpty = (value: unknown) => value == null || value === '' || (Array.isArray(value) && value.length === 0)
  return Object.fromEntries(Object.entries(params).filter(([, value]) => !isEmpty(value))) as WebSearchParameters
}
