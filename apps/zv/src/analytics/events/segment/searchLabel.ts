/*
 * Turns the parameters of a search into the label object of the search event. What was not asked
 * for becomes undefined and is left out by putNonNull; to that end flags end in || undefined and
 * lists pass through unlessEmpty. Places are collected apart and put in last, under location,
 * because the origin of the search decides whether they are told.
 */
import {type Fields, putNonNull} from '@/core/analytics/putNonNull'
import {SubTypeCodes} from '@/core/market-data/codes'
import {asNumber} from '@/core/text/numbers'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {SearchParams} from '@zv/criteria/searchParams'
import {SuggestionObjectType} from '@zv/criteria/SuggestionObjectType'
import {reverseMapFeatures} from '@zv/criteria/valueMappers'
import {mapAvailabilityCodesToDescription, mapBedBathCarPark, mapMaxTenants} from '../../mapping/searches'
import type {IntentType} from '../../vocabulary/categories'
import type {SearchEventLOC} from '../../vocabulary/positions'

interface Search {
  param: SearchParams
  searchCriteria: Pick<SearchCriteria, 'autoSuggestionItem' | 'getAvailability'>
  loc?: SearchEventLOC
  intent: IntentType
  resultCount: number
  searchId: string
}

/** Everything that was asked for. */
export function searchLabel({param, searchCriteria, loc, ...search}: Search): Fields {
  const suggestion = searchCriteria.autoSuggestionItem
  const availability = searchCriteria.getAvailability()
  // minFloor and maxFloor carry minSize and maxSize, while floorLevel has a key of its own.
  // newProject and auctionProperties are true or left out, never false.
  const label = putNonNull({} as Fields, {
    ...search,
    distanceRange: param.distanceFromCentre,
    bed: mapBedBathCarPark(param, 'bedrooms'),
    bath: mapBedBathCarPark(param, 'bathrooms'),
    carPark: mapBedBathCarPark(param, 'carPark'),
    floorLevel: param.floorLevel,
    freeText: param.freetext,
    maxConstructed: param.maxTopYear,
    minConstructed: param.minTopYear,
    maxLand: param.maxSizeLand,
    minLand: param.minSizeLand,
    maxPSF: param.maxPricePerArea,
    minPSF: param.minPricePerArea,
    maxPrice: param.maxPrice,
    minPrice: param.minPrice,
    newProject: param.listingSubType === SubTypeCodes.Project || undefined,
    auctionProperties: param.listingSubType === SubTypeCodes.Auction || undefined,
    propertyUnitType: param.propertyUnitType,
    tenure: param.tenureCode,
    minFloor: param.minSize,
    maxFloor: param.maxSize,
    availability: availability && mapAvailabilityCodesToDescription(availability),
    distanceToMRT: typeof param.distanceToMRT === 'number' ? [`${param.distanceToMRT}_km`] : undefined,
    roomType: param.roomType,
    maxTenants: mapMaxTenants(param.maxTenants as number[] | undefined),
    tenantGender: param.tenantGender,
    cookingType: param.cookingType,
    displayText: suggestion?.displayText ?? param.freetext ?? '',
    tenancyConditions: unlessEmpty(tenancyConditionsOf(param)),
    listingFeatures: unlessEmpty([param.withStream === 1 && 'video_virtualtour', param.withFloorplans === 1 && 'floorplan']),
    unitFeatures: reverseMapFeatures(param.unitFeatures as string | undefined),
    facilities: reverseMapFeatures(param.projectFeatures as string | undefined),
    showVerified: param.isVerified ? 'true' : undefined,
    everyoneWelcome: param.isDiversityFriendly ? 'true' : undefined,
    propertyType: propertyTypesOf(param),
    furnishing: unlessEmpty((param.furnishing ?? []) as string[]),
  })

  const place = placeOf(param)
  // Has to run before the keys are counted, so that a school alone is enough to give a location.
  if (suggestion?.objectType === SuggestionObjectType.School) putNonNull(place, {school: asNumber(suggestion.objectId)})
  // A cluster of the map stands for its homes, not for a place that somebody asked for.
  if (Object.keys(place).length) label.location = loc === 'Cluster' ? {} : place
  return label
}

function tenancyConditionsOf(param: SearchParams) {
  // ownerStays is told only when it is exactly false, since undefined means that nothing was
  // chosen. Conditions that do not hold leave falsy entries for unlessEmpty to drop.
  return [
    param.hasAircon && 'hasAircon',
    param.ownerStays === false && 'noOwnerStays',
    param.allowPets && 'allowPets',
    param.hasUtilities && 'hasUtilities',
    param.hasWifi && 'hasWifi',
    param.allowVisitors && 'allowVisitors',
  ]
}

function propertyTypesOf({propertyTypeCode, propertyTypeGroup}: SearchParams) {
  // The group is used only when no codes narrow it down: codes ['A'] win over group 'B', and []
  // with group 'B' gives ['B'].
  return propertyTypeGroup && !propertyTypeCode?.length ? [propertyTypeGroup] : propertyTypeCode
}

function placeOf(param: SearchParams): Fields {
  // Zones and sub-zones share one list: zoneIds [1] and subZoneIds [7] give zone [1, 7]. A search
  // without a place gives {}, and searchLabel then writes no location unless a school is added.
  return putNonNull({} as Fields, {
    district: param.districtCode,
    hdbEstate: param.hdbEstate,
    mrtBtsStation: param.mrtStations,
    region: listOf(param.regionCode),
    area: param.areaCode,
    zone: unlessEmpty([...(param.zoneIds ?? []), ...(param.subZoneIds ?? [])]),
    property: asNumber(param.propertyId),
    street: asNumber(param.street),
  })
}

/**
 * Drops every falsy entry, 0 included: [false, 'floorplan'] gives ['floorplan'], and [false,
 * false] gives undefined.
 */
function unlessEmpty(list: unknown[]) {
  const present = list.filter(Boolean)
  return present.length ? present : undefined
}

function listOf(value: unknown) {
  // 'A,B' becomes ['A', 'B']; a value that is not a string, undefined included, is returned as it
  // is.
  return typeof value === 'string' ? value.split(',') : value
}
