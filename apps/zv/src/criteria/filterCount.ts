import {SEARCH_CONFIG} from '@/core/listing/units'
import {ANY_CODE, PROPERTY_TYPE_GROUP_ALL_RESIDENTIAL} from '@/core/market-data/codes'
import {RentalType} from './config/filterCodes'
import type {CriteriaFields} from './CriteriaFields'

/** Fields of a criteria that are set in every search or say where to look: no filters, so the badge doesn't count them. */
export const EXCLUSION_FIELDS = [
  'market',
  'listing_type',
  'include_featured',
  'check_spotlight',
  'check_premium',
  '_includePhotos',
  'mIsMoreOptions',
  'order',
  'sort',
  'filterOrigin',
  'isNewLaunchSearch',
  'isMapSearch',
  'DEFAULT_DISTANCE_KM',
  'DEFAULT_DISTANCE_MRT_KM',
  'premiumProjectListingLimit',
  '_autoSuggestionItem',
  'freetext',
  'freetext_placeholder',
  'distance',
  'region_code',
  'district_code',
  'area_code',
  'zone_ids',
  'sub_zone_ids',
  'street',
  'property_id',
  'listing_id',
  'similar_listing_id',
  'agent_id',
  'poi_id',
]

/** Every new launch is a new project. */
export const NEW_LAUNCH_EXCLUSION_FIELDS = [...EXCLUSION_FIELDS, 'newProject']

/** Fields that one row of the filter screen edits count once. */
export const FILTER_FIELD_COUNT_GROUPS = [
  ['property_type', 'property_type_code'],
  ['minprice', 'maxprice'],
  ['minsize', 'maxsize'],
  ['minsize_land', 'maxsize_land'],
  ['mintop', 'maxtop'],
  ['minPricePerArea', 'maxPricePerArea'],
  ['rentalType', 'beds'],
  ['onlyOnZorvani', 'isVerifiedListing', 'isDiversityFriendly', 'isVerifiedAgent'],
]

/** What a criteria holds without any filter being set. */
const UNSET: Readonly<Record<string, readonly unknown[]>> = {
  rentalType: [RentalType.All],
  property_type: [
    ANY_CODE,
    PROPERTY_TYPE_GROUP_ALL_RESIDENTIAL,
    ...Object.values(SEARCH_CONFIG).map(market => market.SEARCHFILTER_DEFAULT_COMMERCIAL_TYPE),
  ],
}

/** The number on the filter button. */
export function getFilterCount(criteria: CriteriaFields) {
  const excluded = criteria.isNewLaunchSearch ? NEW_LAUNCH_EXCLUSION_FIELDS : EXCLUSION_FIELDS
  const set = Object.entries(criteria).filter(([name, value]) => !excluded.includes(name) && holds(value) && !UNSET[name]?.includes(value))
  return new Set(set.map(([name]) => FILTER_FIELD_COUNT_GROUPS.find(group => group.includes(name)) ?? name)).size
}

function holds(value: unknown) {
  return typeof value === 'number' || (typeof value === 'object' && value ? Object.keys(value).length > 0 : Boolean(value))
}
