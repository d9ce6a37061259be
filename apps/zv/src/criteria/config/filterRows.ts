import type {TextKey} from '@/core/i18n/older/TextKey'
import {SortField} from '@/core/market-data/codes'
import type {FilterId} from '../filterFields'
import {mapSortReversed} from '../valueMappers'

export type FilterFieldType =
  | 'switch'
  | 'multi-chip'
  | 'single-chip'
  | 'segmented-multi-chip'
  | 'multi-options'
  | 'range'
  | 'input'
  | 'search-bar'
  | 'slider'
  | 'button'
  | 'radio'
  | 'save-search'
  | 'checkbox'
  | 'multi-switch'

/** One row of the filter screen or one pill of the quick-filter bar. */
export interface FilterRow {
  /** The filters that the row edits; the first one names it. */
  id: FilterId[]
  type: FilterFieldType
  title: TextKey
  /** Stands in a field that is empty. */
  subtitle?: TextKey
  /** What the pill says once everything is chosen. */
  allSelectedTitle?: TextKey
  /** A currency, before each value. */
  prefix?: TextKey
  /** A unit, after each value. */
  suffix?: TextKey
  viewAttributes: {isShow?: boolean; isExpand?: boolean; isShowNewLabel?: boolean}
  /** Written when the first filter has no value; empty for none. */
  defaultSelectedCode: string
  childFilters?: FilterRow[]
  conditionKey?: ConditionKey
}

export interface VisibilityCondition {
  id: ConditionKey
  condition: {leftOperand: string; operation: 'contains' | 'equals' | 'not_null'; rightOperand: string; isVisible: boolean}[]
  checkAllConditions: boolean
}

export type ConditionKey = 'beds' | 'room' | 'building' | 'land' | 'point'

interface Rows {
  values: FilterRow[]
}

type RowsByMarket = Record<'residential' | 'commercial', Record<'sale' | 'rent', Rows>>

export interface CountryFilterConfig {
  /** The filter screen. */
  FILTER: RowsByMarket & {new_launches: Rows}
  /** The bar above the results. */
  QUICK_FILTER: RowsByMarket & {new_launches_v2: Rows}
  CONDITION: VisibilityCondition[]
}

function row(type: FilterFieldType, id: FilterId[], title: TextKey, more: Partial<FilterRow> = {}): FilterRow {
  return {id, type, title, viewAttributes: {}, defaultSelectedCode: '', ...more}
}

// The first of these is gone while a room or bare land is searched, the second for bare land alone. The others are there only for a room, for
// types with land of their own, and around a point.
const home: Partial<FilterRow> = {conditionKey: 'beds'}
const building: Partial<FilterRow> = {conditionKey: 'building'}
const room: Partial<FilterRow> = {conditionKey: 'room', viewAttributes: {isShow: false}}
const land: Partial<FilterRow> = {conditionKey: 'land', viewAttributes: {isShow: false}}
const point: Partial<FilterRow> = {conditionKey: 'point', viewAttributes: {isShow: false}}

const open: Partial<FilterRow> = {viewAttributes: {isExpand: true}}

interface Units {
  areaUnit: TextKey
  landUnit: TextKey
}

/** Every row that a market can show, with its units. What people tap is chips, as long as the choices are short. */
export function filterRows({areaUnit, landUnit}: Units) {
  return {
    location: row('search-bar', ['location'], 'filter_location', {subtitle: 'default_location_title'}),
    distance: row('slider', ['distance'], 'filter_distance', {...point, viewAttributes: {isShow: false, isExpand: true}}),
    propertyType: row('multi-options', ['property_type', 'property_type_code'], 'filter_property_type'),
    price: row('range', ['minprice', 'maxprice'], 'filter_price', {prefix: 'currency_sign', ...open}),
    pricePerArea: row('range', ['minPricePerArea', 'maxPricePerArea'], 'filter_price_per_area', {prefix: 'currency_sign'}),
    beds: row('multi-chip', ['beds'], 'filter_beds', {...building, ...open}),
    roomOrBeds: row('segmented-multi-chip', ['beds'], 'filter_beds', {...building, ...open}),
    rentalType: row('single-chip', ['rentalType'], 'filter_rental_type', {
      defaultSelectedCode: 'all',
      ...building,
      ...open,
      childFilters: [row('multi-chip', ['beds'], 'filter_beds', home)],
    }),
    roomType: row('multi-chip', ['roomType'], 'filter_room_type', room),
    maxTenants: row('multi-chip', ['maxTenants'], 'filter_max_tenants', room),
    tenantGender: row('multi-chip', ['tenantGender'], 'filter_tenant_gender', room),
    tenancyConditions: row('checkbox', ['tenancyConditions'], 'filter_tenancy_conditions', room),
    cookingType: row('multi-chip', ['cookingType'], 'filter_cooking', room),
    baths: row('multi-chip', ['baths'], 'filter_baths', {...home, ...open}),
    floorSize: row('range', ['minsize', 'maxsize'], 'filter_floor_size', {suffix: areaUnit, ...building}),
    landSize: row('range', ['minsize_land', 'maxsize_land'], 'filter_land_size', {suffix: landUnit, ...land}),
    carPark: row('multi-chip', ['carPark'], 'filter_car_park', building),
    tenure: row('multi-chip', ['tenure'], 'filter_tenure'),
    builtYear: row('range', ['mintop', 'maxtop'], 'filter_build_year', building),
    completionYear: row('multi-chip', ['completionYear'], 'filter_completion_year'),
    furnishing: row('multi-chip', ['furnishing'], 'filter_furnishing', building),
    floorLevel: row('multi-chip', ['floor_level'], 'filter_floor_level'),
    leaseTerm: row('multi-chip', ['lease_term'], 'filter_lease_term'),
    availability: row('multi-chip', ['availability'], 'filter_availability'),
    distanceToMrt: row('single-chip', ['distanceToMRT'], 'filter_distance_to_mrt'),
    unitFeatures: row('multi-chip', ['unitFeatures'], 'filter_unit_features'),
    facilities: row('multi-chip', ['projectFeatures'], 'filter_facilities', building),
    listingFeatures: row('multi-chip', ['listingFeatures'], 'filter_listing_features'),
    listedOn: row('single-chip', ['listing_posted'], 'filter_listed_on'),
    unitType: row('single-chip', ['propertyUnitType'], 'filter_unit_type'),
    keyword: row('input', ['keyword'], 'filter_keyword', {subtitle: 'filter_keyword_hint'}),
    newProject: row('switch', ['newProject'], 'filter_new_project'),
    auction: row('switch', ['auctionProperties'], 'filter_auction'),
    verifiedListing: row('switch', ['isVerifiedListing'], 'filter_verified_listing'),
    diversityFriendly: row('switch', ['isDiversityFriendly'], 'filter_diversity_friendly'),
    onlyOnZorvani: row('multi-switch', ['onlyOnZorvani'], 'filter_only_on_zorvani'),

    sort: row('radio', ['sort'], 'sort', {defaultSelectedCode: mapSortReversed(SortField.Date, 'desc')}),
    allFilters: row('button', ['filter'], 'filters'),
    saveSearch: row('save-search', ['saveSearch'], 'save_search'),
  } satisfies Record<string, FilterRow>
}
