import {ANY_CODE} from '@/core/market-data/codes'
import {getStateDataFromAutoSuggestionItem, type SuggestionFields} from './AutoSuggestionItem'
import {TypeCode} from './config/filterCodes'
import type {SearchQuery} from './searchParams'
import {SuggestionObjectType} from './SuggestionObjectType'

interface Radius {
  distance?: number | string
  place: string
  station: string
}

/** Where to search, in the query's words, for a chosen suggestion. */
export function locationQueryOf(item: SuggestionFields | undefined, radius: Radius): SearchQuery {
  if (!item) return {}
  const id = String(item.objectId)
  switch (item.objectType) {
    case SuggestionObjectType.Location:
    case SuggestionObjectType.School:
      return around(item, radius.distance ?? radius.place)
    case SuggestionObjectType.Transportation:
      return around(item, radius.distance ?? radius.station)
    case SuggestionObjectType.MrtStation:
      return {...around(item, radius.distance ?? radius.station), mrt_stations: stationCodes(id)}
    case SuggestionObjectType.OstrelMrtStation:
      return {mrt_stations: stationCodes(id)}
    case SuggestionObjectType.FreeText:
      return {freetext: item.displayText}
    case SuggestionObjectType.FreeTextWithDistrict:
      return {freetext: item.displayText, ...districtQuery(id)}
    case SuggestionObjectType.Street:
      return {freetext: item.displayText, STREET: item.objectId}
    case SuggestionObjectType.District:
      return districtQuery(id, ', ')
    case SuggestionObjectType.OstrelDistrict:
      return districtQuery(id, ',')
    case SuggestionObjectType.PopularSearchDistrict:
      return districtQuery(id)
    case SuggestionObjectType.Region:
      return {region_code: item.objectId}
    case SuggestionObjectType.Area:
      return {area_code: id.split(',')}
    case SuggestionObjectType.State:
      return stateQuery(item)
    case SuggestionObjectType.HdbEstate:
      return {hdb_estate: id.split(',')}
    case SuggestionObjectType.OstrelHdbEstate:
      return {hdb_estate: item.extraValues?.split(', ')}
    case SuggestionObjectType.OstrelZone:
      return {zone_ids: zoneCodes(item, TypeCode.Neighborhood), sub_zone_ids: zoneCodes(item, TypeCode.SubNeighborhood)}
    case SuggestionObjectType.Neighborhood:
      return {zone_ids: id.split(',')}
    case SuggestionObjectType.SubNeighborhood:
      return {sub_zone_ids: id.split(',')}
    case SuggestionObjectType.Property:
      return {property_id: item.objectId}
    default:
      return {}
  }
}

/** "All districts" may have been kept among them. It is no district. Some searches also name theirs in one text. */
function districtQuery(id: string, trackedWith?: string): SearchQuery {
  const codes = id.split(', ').filter(code => code !== ANY_CODE)
  return codes.length ? {district_code: codes, ...(trackedWith && {tracker: codes.join(trackedWith)})} : {}
}

function around({latitude, longitude}: SuggestionFields, distance: number | string): SearchQuery {
  if (latitude == null || longitude == null) return {}
  return {center_lat: latitude, center_long: longitude, distance: String(distance)}
}

function stationCodes(id: string) {
  return id.replace(/\/|[, ]+/g, ',')
}

function stateQuery(item: SuggestionFields): SearchQuery {
  const {state, district, areas} = getStateDataFromAutoSuggestionItem(item)
  return {
    region_code: state.code,
    district_code: district.code ? [district.code] : undefined,
    area_code: areas.length ? areas.map(({code}) => code) : undefined,
  }
}

function zoneCodes({objectData = []}: SuggestionFields, typeCode: string) {
  return objectData.filter(zone => zone.typeCode === typeCode).map(({code}) => code)
}
