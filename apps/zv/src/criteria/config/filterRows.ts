import type {FilterId} from '../filterFields'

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
  /** Translation keys. */
  title: string
  subtitle?: string
  allSelectedTitle?: string
  prefix?: string
  suffix?: string
  viewAttributes: {isShow?: boolean; isExpand?: boolean; isShowNewLabel?: boolean}
  /** Written when the first filter has no value; empty for none. */
  defaultSelectedCode: string
  childFilters?: FilterRow[]
  /** Filters whose change can show or hide this row. */
  relevantIds?: FilterId[]
  conditionKey?: ConditionKey
}

export interface VisibilityCondition {
  id: ConditionKey
  condition: {leftOperand: string; operation: 'contains' | 'equals' | 'not_null'; rightOperand: string; isVisible: boolean}[]
  checkAllConditions: boolean
}

export type ConditionKey = 'beds' | 'room' | 'land'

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

function row(type: FilterFieldType, id: FilterId[], title: string, more: Partial<FilterRow> = {}): FilterRow {
  return {id, type, title, viewAttributes: {}, defaultSelectedCode: '', ...more}
}

// The first of these is gone while a room or bare land is searched. The second is there only for a room, the third only for types with land
// of their own.
const home: Partial<FilterRow> = {conditionKey: 'beds', relevantIds: ['beds', 'rentalType', 'property_type']}
const room: Partial<FilterRow> = {conditionKey: 'room', relevantIds: ['beds', 'rentalType'], viewAttributes: {isShow: false}}
const land: Partial<FilterRow> = {conditionKey: 'land', relevantIds: ['property_type'], viewAttributes: {isShow: false}}

/** Every row that a market can show, with its currency and units. */
export function filterRows({currency, areaUnit, landUnit}: {currency: string; areaUnit: string; landUnit: string}) {
  return {
    location: row('search-bar', ['location'], 'location'),
    propertyType: row('multi-options', ['property_type', 'property_type_code'], 'property_type'),
    price: row('range', ['minprice', 'maxprice'], 'price', {prefix: currency, viewAttributes: {isExpand: true}}),
    pricePerArea: row('range', ['minPricePerArea', 'maxPricePerArea'], 'price_per_area', {prefix: currency}),
    beds: row('multi-chip', ['beds'], 'bedrooms', {allSelectedTitle: 'filter_any', viewAttributes: {isExpand: true}}),
    rentalType: row('single-chip', ['rentalType'], 'rental_type', {
      defaultSelectedCode: 'all',
      viewAttributes: {isExpand: true},
      childFilters: [row('multi-chip', ['beds'], 'bedrooms', {allSelectedTitle: 'filter_any'})],
    }),
    roomType: row('multi-chip', ['roomType'], 'room_type', room),
    maxTenants: row('multi-chip', ['maxTenants'], 'max_tenants', room),
    tenantGender: row('multi-chip', ['tenantGender'], 'tenant_gender', room),
    tenancyConditions: row('checkbox', ['tenancyConditions'], 'tenancy_conditions', room),
    cookingType: row('multi-chip', ['cookingType'], 'cooking_rules', room),
    baths: row('multi-chip', ['baths'], 'bathrooms', home),
    floorSize: row('range', ['minsize', 'maxsize'], 'floor_size', {suffix: areaUnit}),
    landSize: row('range', ['minsize_land', 'maxsize_land'], 'land_size', {suffix: landUnit, ...land}),
    carPark: row('multi-chip', ['carPark'], 'car_park'),
    tenure: row('checkbox', ['tenure'], 'tenure'),
    builtYear: row('range', ['mintop', 'maxtop'], 'built_year'),
    completionYear: row('multi-chip', ['completionYear'], 'completion_year'),
    furnishing: row('checkbox', ['furnishing'], 'furnishing'),
    floorLevel: row('checkbox', ['floor_level'], 'floor_level'),
    leaseTerm: row('checkbox', ['lease_term'], 'lease_term'),
    availability: row('checkbox', ['availability'], 'availability'),
    distanceToMrt: row('radio', ['distanceToMRT'], 'distance_to_mrt'),
    unitFeatures: row('checkbox', ['unitFeatures'], 'unit_features'),
    facilities: row('checkbox', ['projectFeatures'], 'facilities'),
    listingFeatures: row('checkbox', ['listingFeatures'], 'listing_features'),
    listedOn: row('radio', ['listing_posted'], 'listed_on'),
    unitType: row('radio', ['propertyUnitType'], 'property_unit_type'),
    keyword: row('input', ['keyword'], 'keyword'),
    newProject: row('switch', ['newProject'], 'new_project'),
    auction: row('switch', ['auctionProperties'], 'auction_properties'),
    verifiedListing: row('switch', ['isVerifiedListing'], 'verified_listing'),
    diversityFriendly: row('switch', ['isDiversityFriendly'], 'diversity_friendly'),
    onlyOnZorvani: row('multi-switch', ['onlyOnZorvani'], 'only_on_zorvani'),

    allFilters: row('button', ['filter'], 'filters'),
    saveSearch: row('save-search', ['saveSearch'], 'save_search'),
  } satisfies Record<string, FilterRow>
}
