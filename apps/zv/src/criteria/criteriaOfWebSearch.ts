import {
  ANY_CODE,
  BEDROOMS_ROOM_RENTAL,
  FIVE_OR_MORE,
  ListingIntent,
  PROPERTY_TYPE_GROUP_ALL_COMMERCIAL,
  PROPERTY_TYPE_GROUP_ALL_RESIDENTIAL,
  SearchMarket,
} from '@/core/market-data/codes'
import {buildConfig} from '@/platform/build-config'
import {AutoSuggestionItem, type SuggestionFields} from './AutoSuggestionItem'
import {TypeCode} from './config/filterCodes'
import {filterRowsOf} from './config/filterConfig'
import {propertyTypes} from './config/filterReference'
import type {CriteriaFields} from './CriteriaFields'
import {filterFields, type FilterField} from './filterFields'
import {SuggestionObjectType} from './SuggestionObjectType'
import {mapSortReversed, rentalTypeOf, reverseMapAvailability} from './valueMappers'

type Value = string | number | boolean | null | (string | number)[]

/** Filter ids and places with their codes, and the web site's own words for rooms and features. A list may come as one text with commas. */
export type WebSearchParameters = Partial<Record<string, Value>>

/** What links and the search service call by another name. */
const otherNames: Partial<Record<string, string>> = {
  listingType: 'listing_type',
  propertyType: 'property_type',
  propertySubType: 'property_type_code',
  hdb_type: 'property_type_code',
  region: 'region_code',
  district: 'district_code',
  area: 'area_code',
  agent: 'agent_id',
  isVerified: 'isVerifiedListing',
}

const LISTING_FEATURES = ['with_stream', 'isLiveTourAvailable', 'with_floorplans']
const MARKS = ['isVerifiedListing', 'isDiversityFriendly', 'isVerifiedAgent'] as const
/** In the search bar, and among the filters of new launches: whether a link leads there is known only later. */
const SHOWN_ELSEWHERE = ['freetext', 'completionYear']

export function criteriaOfWebSearch(named: WebSearchParameters): Partial<CriteriaFields> & {_autoSuggestionItem?: SuggestionFields} {
  const params: WebSearchParameters = Object.fromEntries(Object.entries(named).map(([name, value]) => [otherNames[name] ?? name, value]))
  const isCommercial = params.market ? params.market === SearchMarket.Commercial : isCommercialGroup(params.property_type)
  const market = isCommercial ? SearchMarket.Commercial : SearchMarket.Residential
  const filters = Object.entries<FilterField>(filterFields).flatMap(([id, {field, kind}]) => {
    const value = params[id]
    return value == null || value === '' ? [] : [[field, convert(value, kind)]]
  })
  const beds = roomsOf(params, 'bed')
  const listingFeatures = LISTING_FEATURES.filter(feature => convert(params[feature] ?? null, 'toggle'))
  const marks = MARKS.filter(mark => convert(params[mark] ?? null, 'toggle'))
  const haveOneRow = filterRowsOf(buildConfig.COUNTRY, market, textOf(params.listing_type)).some(({id}) => id.includes('onlyOnZorvani'))
  return {
    property_type: isCommercial ? PROPERTY_TYPE_GROUP_ALL_COMMERCIAL : PROPERTY_TYPE_GROUP_ALL_RESIDENTIAL,
    market,
    listing_type: ListingIntent.Sale,
    include_featured: true,
    ...Object.fromEntries(filters),
    // Where each mark has a row of its own, nobody could take this back.
    onlyOnZorvani: haveOneRow && marks.length ? marks : undefined,
    beds,
    baths: roomsOf(params, 'bath'),
    rentalType: params.listing_type === ListingIntent.Rent ? rentalTypeOf(beds) : undefined,
    ...(listingFeatures.length && {listingFeatures}),
    ...(params.minAvailabilityFrom != null && {
      availability: reverseMapAvailability({
        minAvailabilityFrom: Number(params.minAvailabilityFrom),
        maxAvailabilityTo: Number(params.maxAvailabilityTo),
      }),
    }),
    ...(params.sort && params.order && {sort: mapSortReversed(String(params.sort), String(params.order))}),
    agent_id: listOf(params.agent_id)[0],
    listing_id: params.listing_id == null ? undefined : listOf(params.listing_id),
    _autoSuggestionItem: placeOf(params),
  }
}

/** Some links ask for what the filters for such homes don't have: nobody could see it there, or take it back. */
export function criteriaOfLink(params: WebSearchParameters) {
  const criteria = criteriaOfWebSearch(params)
  const rows: string[] = filterRowsOf(buildConfig.COUNTRY, criteria.market, criteria.listing_type).flatMap(({id}) => id)
  const isRental = criteria.listing_type === ListingIntent.Rent
  if (rows.includes('onlyOnZorvani')) rows.push(...MARKS.filter(mark => isRental || mark !== 'isDiversityFriendly'))
  const missing = Object.entries<FilterField>(filterFields).filter(([id, {stays}]) => !stays && ![...rows, ...SHOWN_ELSEWHERE].includes(id))
  const onlyOnZorvani = criteria.onlyOnZorvani?.filter(mark => rows.includes(mark))
  return {...criteria, ...Object.fromEntries(missing.map(([, {field}]) => [field, undefined])), onlyOnZorvani}
}

/** The web site doesn't always say it. */
const isCommercialGroup = (group?: Value) => propertyTypes[buildConfig.COUNTRY].some(({code, commercial}) => commercial && code === group)

/** The web site may name the least and the most rooms; both are -1 for a room in a shared home, which has no baths of its own. */
function roomsOf(params: WebSearchParameters, room: 'bed' | 'bath') {
  // It may know more of them than anybody can choose.
  const ends = [params[`min${room}`], params[`max${room}`]]
    .map(count => Math.min(Number(count), Number(FIVE_OR_MORE)))
    .filter(count => count > 0 || count === BEDROOMS_ROOM_RENTAL)
  const range = ends.length ? Array.from({length: ends.at(-1)! - ends[0] + 1}, (_, index) => String(ends[0] + index)) : []
  const rooms = [...range, ...listOf(params[`${room}s`])].filter(count => room === 'bed' || count !== ANY_CODE)
  return rooms.length ? rooms : undefined
}

function convert(value: Value, kind: FilterField['kind']) {
  if (kind === 'toggle') return value === true || value === 'true' || Number(value) === 1 || undefined
  if (kind === 'texts') return listOf(value)
  if (kind === 'numbers') return listOf(value).map(Number)
  if (kind === 'number') return Number.isFinite(Number(value)) ? Number(value) : undefined
  return String(value)
}

/** The place that the link names most closely. */
function placeOf(params: WebSearchParameters): SuggestionFields | undefined {
  const text = textOf(params.location_display_text) ?? ''
  const names = text.split(', ')
  const named = (codes: string[]) => codes.map((code, index) => ({code, description: names[index] || code}))

  const zones = listOf(params.zone_ids)
  const allZones = [...zones, ...listOf(params.sub_zone_ids)]
  if (allZones.length) {
    return AutoSuggestionItem.fromZones(
      named(allZones).map(zone => ({...zone, typeCode: zones.includes(zone.code) ? TypeCode.Neighborhood : TypeCode.SubNeighborhood})),
    )
  }
  const stations = listOf(params.mrt_stations)
  if (stations.length) return AutoSuggestionItem.fromMRT(stations, text || undefined)
  const estates = listOf(params.hdb_estate)
  if (estates.length) return AutoSuggestionItem.fromHDBEstates(named(estates))
  const propertyId = textOf(params.property_id)
  if (propertyId) return AutoSuggestionItem.fromProperty(propertyId, text)

  const areas = listOf(params.area_code)
  const districts = listOf(params.district_code)
  const region = textOf(params.region_code)
  // A state without the district has no room for its areas.
  if (areas.length && !(region && districts.length))
    return AutoSuggestionItem.fromPlace(areas.join(','), text || areas.join(', '), SuggestionObjectType.Area)
  if (region) {
    const parts = named([...areas, ...districts.slice(0, 1), region])
    return AutoSuggestionItem.fromState(parts.at(-1)!, districts.length ? parts.at(-2) : undefined, parts.slice(0, areas.length))
  }
  // They are named by their codes as it is.
  if (districts.length) return AutoSuggestionItem.fromDistricts(districts.map((code, index) => ({code, description: names[index] ?? ''})))

  const [latitude, longitude] = [params.center_lat, params.center_long].map(Number)
  if (latitude && longitude) return AutoSuggestionItem.fromLocation(text, latitude, longitude)
  const freetext = textOf(params.freetext)
  return freetext ? AutoSuggestionItem.fromFreeText(freetext) : undefined
}

export function listOf(value?: Value): string[] {
  if (value == null) return []
  return [value]
    .flat()
    .flatMap(entry => String(entry).split(','))
    .map(entry => entry.trim())
    .filter(Boolean)
}

function textOf(value?: Value) {
  return listOf(value).join(', ') || undefined
}
