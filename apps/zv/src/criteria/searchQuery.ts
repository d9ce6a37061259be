import type {LocaleCode} from '@/core/config/markets'
import {DateService} from '@/core/dates/DateService'
import {ListingPromptBrand} from '@/core/listing/listingPrompts'
import {SEARCH_CONFIG} from '@/core/listing/units'
import {
  ANY_CODE,
  LISTING_TYPE_GROUP_HDB,
  ListingIntent,
  PROPERTY_TYPE_GROUP_ALL_COMMERCIAL,
  PROPERTY_TYPE_GROUP_ALL_RESIDENTIAL,
  SearchMarket,
  SortField,
} from '@/core/market-data/codes'
import {buildConfig} from '@/platform/build-config'
import {FILTER_REFERENCE} from './config/filterReference'
import type {ListingId} from './CriteriaFields'
import {filterFields} from './filterFields'
import type {SearchCriteria} from './SearchCriteria'
import type {SearchQuery} from './searchParams'
import {
  mapArray,
  mapAvailability,
  mapBeds,
  mapFeatures,
  mapHDBPropertyTypeCode,
  mapLeaseTerms,
  mapListingFeatures,
  mapSort,
  mapTenancyConditions,
  PREMIUM_PROJECT_LISTING_LIMITS,
} from './valueMappers'

export interface QueryOptions {
  locale: LocaleCode
  excludeListingIds?: ListingId[]
}

export const noGroup: (string | undefined)[] = [PROPERTY_TYPE_GROUP_ALL_RESIDENTIAL, PROPERTY_TYPE_GROUP_ALL_COMMERCIAL, ANY_CODE]

/** These go out under other names, below. */
const RENAMED = [
  'completionYear',
  'rentalType',
  'onlyOnZorvani',
  'isVerifiedListing',
  'isVerifiedAgent',
  'listingFeatures',
  'availability',
  'tenancyConditions',
  'keyword',
  'sort',
]
const plainFilters = Object.entries(filterFields).filter(([id]) => !RENAMED.includes(id))
const plainFiltersOf = (criteria: SearchCriteria) => Object.fromEntries(plainFilters.map(([id, {field}]) => [id, criteria[field]]))

/** The criteria in the older services' words. Absent values are left out; false, 0 and empty lists are values. */
export function searchQueryOf(criteria: SearchCriteria, {locale, excludeListingIds}: QueryOptions, forSearch: boolean): SearchQuery {
  const units = SEARCH_CONFIG[locale]
  const group = noGroup.includes(criteria.property_type) ? undefined : criteria.property_type
  const types = criteria.property_type_code?.filter(code => code !== ANY_CODE)
  const years = criteria.completionYear?.length ? getTopRange(criteria.completionYear) : {mintop: criteria.mintop, maxtop: criteria.maxtop}

  return withoutAbsent({
    ...plainFiltersOf(criteria),
    property_id: criteria.property_id,
    zone_ids: criteria.zone_ids,
    sub_zone_ids: criteria.sub_zone_ids,
    ...criteria.getSearchCriteriaParamFromAutoSuggestion(),
    _floorAreaUnits: units.FLOOR_AREA_UNIT,
    _landAreaUnits: units.LAND_AREA_UNIT,
    _floorLengthUnits: units.FLOOR_LENGTH_UNIT,
    _landLengthUnits: units.LAND_LENGTH_UNIT,
    market: criteria.market,
    property_type: group,
    _includePhotos: criteria._includePhotos ?? true,
    ...years,
    beds: mapBeds(criteria.rentalType, criteria.beds, FILTER_REFERENCE[locale].BEDROOM),
    baths: mapArray(criteria.baths),
    ...mapLeaseTerms(criteria.lease_term),
    isVerified: criteria.isVerifiedListing,
    isListerVerified: criteria.isVerifiedAgent,
    premiumProjectListingLimit:
      criteria.premiumProjectListingLimit ?? (criteria.isNewLaunchSearch ? PREMIUM_PROJECT_LISTING_LIMITS[buildConfig.COUNTRY] : undefined),
    property_type_code: group === LISTING_TYPE_GROUP_HDB ? undefined : types,
    ...mapHDBPropertyTypeCode(types, group),
    furnishing: unlessEmpty(criteria.furnishing),
    minbed: criteria.minBeds,
    maxbed: criteria.maxBeds,
    minbath: criteria.minBaths,
    isPoiSearch: criteria.isPoiSearch || undefined,
    ...mapSort(criteria.sort),
    exclude_listing_id: excludeListingIds,
    similar_listing_id: criteria.similar_listing_id,
    listing_id: criteria.listing_id,
    poi_id: criteria.poi_id,
    ...mapListingFeatures(criteria.listingFeatures),
    propertyUnitType: criteria.propertyUnitType || undefined,
    agent_id: criteria.agent_id,
    ...mapAvailability(criteria.availability),
    unitFeatures: mapFeatures(criteria.unitFeatures),
    projectFeatures: mapFeatures(criteria.projectFeatures),
    roomType: unlessEmpty(criteria.roomType),
    maxTenants: unlessEmpty(criteria.maxTenants),
    tenantGender: unlessEmpty(criteria.tenantGender),
    cookingType: unlessEmpty(criteria.cookingType),
    ...mapTenancyConditions(criteria.tenancyConditions),
    ...(forSearch
      ? {brand: buildConfig.COUNTRY === 'sg' && criteria.isCommercial ? ListingPromptBrand.Wdx : ListingPromptBrand.Zv}
      : {
          include_featured: criteria.include_featured ?? true,
          check_spotlight: criteria.check_spotlight ?? true,
          check_premium: criteria.check_premium ?? true,
        }),
    ...(criteria.keyword && {freetext: getFreetextSearchParam(criteria.freetext, criteria.keyword)}),
  })
}

export const defaultSearchQuery: SearchQuery = {
  _floorAreaUnits: 'sqft',
  _floorLengthUnits: 'ft',
  _landAreaUnits: 'sqft',
  _landLengthUnits: 'ft',
  include_featured: true,
  check_spotlight: true,
  listing_type: ListingIntent.Sale,
  market: SearchMarket.Residential,
  _includePhotos: true,
  property_type: PROPERTY_TYPE_GROUP_ALL_RESIDENTIAL,
  order: 'desc',
  sort: SortField.Date,
  check_premium: false,
  furnishing: [],
}

const COMPLETED = 'completed'

/** "completed" alone is everything up to last year; with years beside it, everything up to the latest of them. */
export function getTopRange(choices: string[]): {mintop?: number; maxtop?: number} {
  const years = choices.filter(choice => choice !== COMPLETED).map(Number)
  if (!years.length) return {maxtop: DateService.thisYear() - 1}
  const maxtop = Math.max(...years)
  return choices.includes(COMPLETED) ? {maxtop} : {mintop: Math.min(...years), maxtop}
}

function getFreetextSearchParam(freetext: string | undefined, keyword: string) {
  return freetext ? `${freetext} ${keyword}` : keyword
}

function unlessEmpty<T>(list?: T[]) {
  return list?.length ? list : undefined
}

function withoutAbsent(query: SearchQuery): SearchQuery {
  return Object.fromEntries(Object.entries(query).filter(([, value]) => value != null))
}
