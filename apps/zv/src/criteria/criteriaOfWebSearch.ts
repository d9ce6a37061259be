import {
  ListingIntent,
  PROPERTY_TYPE_GROUP_ALL_COMMERCIAL,
  PROPERTY_TYPE_GROUP_ALL_RESIDENTIAL,
  SearchMarket,
} from '@/core/market-data/codes'
import {AutoSuggestionItem, type SuggestionFields} from './AutoSuggestionItem'
import {TypeCode} from './config/filterCodes'
import type {CriteriaFields} from './CriteriaFields'
import {filterFields, type FilterField} from './filterFields'

type Value = string | number | boolean | null | (string | number)[]

/** Filter ids and places with their codes; a list may come as one text with commas. */
export type WebSearchParameters = Partial<Record<string, Value>>

export function criteriaOfWebSearch(params: WebSearchParameters): Partial<CriteriaFields> & {_autoSuggestionItem?: SuggestionFields} {
  const isCommercial = params.market === SearchMarket.Commercial
  const filters = Object.entries<FilterField>(filterFields).flatMap(([id, {field, kind}]) => {
    const value = params[id]
    return value == null || value === '' ? [] : [[field, convert(value, kind)]]
  })
  return {
    property_type: isCommercial ? PROPERTY_TYPE_GROUP_ALL_COMMERCIAL : PROPERTY_TYPE_GROUP_ALL_RESIDENTIAL,
    market: isCommercial ? SearchMarket.Commercial : SearchMarket.Residential,
    listing_type: ListingIntent.Sale,
    include_featured: true,
    ...Object.fromEntries(filters),
    agent_id: textOf(params.agent_id),
    listing_id: params.listing_id == null ? undefined : listOf(params.listing_id),
    _autoSuggestionItem: placeOf(params),
  }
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
  const named = (codes: string[]) => codes.map((code, index) => ({code, description: names[index] ?? ''}))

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
  if (region) {
    const parts = named([...areas, ...districts.slice(0, 1), region])
    return AutoSuggestionItem.fromState(parts.at(-1)!, districts.length ? parts.at(-2) : undefined, parts.slice(0, areas.length))
  }
  if (districts.length) return AutoSuggestionItem.fromDistricts(named(districts))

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
