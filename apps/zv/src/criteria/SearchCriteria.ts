import {computed, makeObservable, observableRef, runInAction} from 'mobx'
import type {Country, LocaleCode} from '@/core/config/markets'
import {
  ANY_CODE,
  FIVE_OR_MORE,
  ListingIntent,
  PROPERTY_TYPE_GROUP_ALL_COMMERCIAL,
  PROPERTY_TYPE_GROUP_ALL_RESIDENTIAL,
  SearchMarket,
} from '@/core/market-data/codes'
import {AutoSuggestionItem, type SuggestedListing, type SuggestionFields} from './AutoSuggestionItem'
import {BaseSearchCriteria} from './BaseSearchCriteria'
import {FILTER_CONFIG, filterRowsOf} from './config/filterConfig'
import type {CriteriaFields, ListingId} from './CriteriaFields'
import {criteriaOfLink, type WebSearchParameters} from './criteriaOfWebSearch'
import {fieldsOfIntent} from './fieldsOfIntent'
import * as filterCount from './filterCount'
import {filterFieldOf} from './filterFields'
import {locationQueryOf} from './locationQuery'
import {newSearches} from './newSearches'
import {transformListingToDulmSearchParams, type SearchParams, type SearchQuery} from './searchParams'
import {defaultSearchQuery, searchQueryOf, type QueryOptions} from './searchQuery'
import {SuggestionObjectType} from './SuggestionObjectType'
import {rentalTypeOf} from './valueMappers'

/** What a search for more like a listing needs of it. */
interface ComparedListing extends SuggestedListing {
  typeCode?: string
  isCommercial?: boolean
  isNewLaunch?: boolean
  bedsCount?: number
  unitTypes?: readonly {bedroom?: number}[]
}

/** A criteria written down: what recent searches keep. */
export type CriteriaRecord = Partial<CriteriaFields> & {_autoSuggestionItem?: SuggestionFields}

/**
 * One search: what is looked for, where and with which filters. Screens share it by reference and change it through its operations;
 * `toSearchCriteriaParam` puts it into the words of the search service.
 */
export class SearchCriteria extends BaseSearchCriteria {
  static readonly LISTING_TYPE_SALE = ListingIntent.Sale
  static readonly LISTING_TYPE_RENT = ListingIntent.Rent
  static readonly MARKET_RESIDENTIAL = SearchMarket.Residential
  static readonly MARKET_COMMERCIAL = SearchMarket.Commercial
  static readonly MARKET_ALL = SearchMarket.All
  static readonly PROPERTY_TYPE_GROUP_ALL_RESIDENTIAL = PROPERTY_TYPE_GROUP_ALL_RESIDENTIAL
  static readonly PROPERTY_TYPE_GROUP_ALL_COMMERCIAL = PROPERTY_TYPE_GROUP_ALL_COMMERCIAL
  static readonly EXCLUSION_FIELDS = filterCount.EXCLUSION_FIELDS
  static readonly NEW_LAUNCH_EXCLUSION_FIELDS = filterCount.NEW_LAUNCH_EXCLUSION_FIELDS
  static readonly MAP_SEARCH_EXCLUSION_FIELDS = filterCount.EXCLUSION_FIELDS
  static readonly NEW_LAUNCH_MAP_SEARCH_EXCLUSION_FIELDS = filterCount.NEW_LAUNCH_EXCLUSION_FIELDS
  static readonly FILTER_FIELD_COUNT_GROUPS = filterCount.FILTER_FIELD_COUNT_GROUPS

  _autoSuggestionItem?: SuggestionFields = undefined
  /** Kilometres around a chosen point, and around a station. */
  DEFAULT_DISTANCE_KM = '1'
  DEFAULT_DISTANCE_MRT_KM = '1'
  isMapSearch?: boolean = undefined
  poi_id?: string = undefined
  premiumProjectListingLimit?: number = undefined

  constructor(source?: CriteriaRecord) {
    super(source)
    this._autoSuggestionItem = source?._autoSuggestionItem
    makeObservable(this, {
      _autoSuggestionItem: observableRef,
      isMapSearch: observableRef,
      autoSuggestionItem: computed,
      isCommercial: computed,
      hasGeoSearchRange: computed,
      isPoiSearch: computed,
    })
  }

  get autoSuggestionItem() {
    return this._autoSuggestionItem
  }

  get isCommercial() {
    return this.market === SearchMarket.Commercial
  }

  get hasGeoSearchRange() {
    return Boolean(this._autoSuggestionItem?.latitude && this._autoSuggestionItem.longitude)
  }

  get isPoiSearch() {
    const type = this._autoSuggestionItem?.objectType
    return type === SuggestionObjectType.MrtStation || type === SuggestionObjectType.Street || this.hasGeoSearchRange
  }

  getIsMapSearch() {
    return this.isMapSearch
  }

  setIsMapSearch(isMapSearch?: boolean) {
    runInAction(() => (this.isMapSearch = isMapSearch))
  }

  /** A new suggestion is laid over the old one: a district chosen after a map point keeps the point. */
  setAutoSuggestionItem(item?: SuggestionFields) {
    runInAction(() => {
      this._autoSuggestionItem = item && this._autoSuggestionItem ? {...this._autoSuggestionItem, ...item} : item
    })
  }

  setAutoSuggestionItemAndResetRelatedFields(item?: SuggestionFields, names = ['listing_id']) {
    runInAction(() => {
      this.setAutoSuggestionItem(item)
      if (item && names.includes('listing_id')) this.listing_id = undefined
    })
  }

  /** Words that were searched for are kept as free text too. */
  removeAutoSuggestionItem() {
    runInAction(() => {
      if (this.isAutoSuggestItemFreeText()) this.freetext = undefined
      this.setAutoSuggestionItem(undefined)
    })
  }

  isAutoSuggestItemFreeText() {
    const type = this._autoSuggestionItem?.objectType
    return type === SuggestionObjectType.FreeText || type === SuggestionObjectType.FreeTextWithDistrict
  }

  /** Becomes the same search as another one, for everybody who holds it. */
  takeOver(other: SearchCriteria) {
    runInAction(() => Object.assign(this, {...other}))
  }

  getLocationLabel() {
    return this._autoSuggestionItem ? this._autoSuggestionItem.displayText : (this.freetext ?? '')
  }

  /** Takes over the filters that this search's own filter screen shows; intent, market, sort and place stay. */
  cloneAnotherSearchCriteria(source: SearchCriteria, country: Country) {
    const rows = this.isNewLaunchSearch
      ? FILTER_CONFIG[country].FILTER.new_launches.values
      : filterRowsOf(country, this.market, this.listing_type)
    const ids = rows.flatMap(({id, childFilters = []}) => [...childFilters.flatMap(child => child.id), ...id])
    runInAction(() => {
      this.property_type = source.property_type
      this.property_type_code = source.property_type_code
      this.property_id = source.property_id
      this.region_code = source.region_code
      this.include_featured = source.include_featured
      for (const id of ids) this.copyFilter(id, source)
    })
  }

  private copyFilter(id: string, source: SearchCriteria) {
    const filter = filterFieldOf(id)
    if (!filter || filter.stays) return
    if (id === 'beds' && this.listing_type === ListingIntent.Rent) this.rentalType = rentalTypeOf(source.beds)
    if (id === 'onlyOnZorvani') this.setOnlyOnZorvani(source.onlyOnZorvani)
    else Object.assign(this, {[filter.field]: source[filter.field]})
  }

  /** Between buying and renting, filters that the new side doesn't offer would go on working unseen. */
  changeListingTypeIfNeeded(listingType: string | undefined, apply: boolean) {
    if (this.isNewLaunchSearch || !apply || !listingType || listingType === this.listing_type) return
    runInAction(() => {
      this.copyFields(fieldsOfIntent(this.listing_type ?? ListingIntent.Sale, this.market), {})
      this.listing_type = listingType
      const homes = this.beds?.filter(code => code !== ANY_CODE)
      this.beds = homes?.length ? homes : undefined
    })
  }

  copyFields(fields: readonly (keyof CriteriaFields)[], source: CriteriaRecord) {
    runInAction(() => {
      for (const field of fields) Object.assign(this, {[field]: source[field]})
      if (fields.includes('onlyOnZorvani')) this.setOnlyOnZorvani(source.onlyOnZorvani)
    })
  }

  getSearchCriteriaParamFromAutoSuggestion(): SearchQuery {
    return locationQueryOf(this._autoSuggestionItem, {
      distance: this.distance,
      place: this.DEFAULT_DISTANCE_KM,
      station: this.DEFAULT_DISTANCE_MRT_KM,
    })
  }

  /** The query for "/v5/search", or in the older words when `transformSearchCriteria` is false. */
  toSearchCriteriaParam(options: QueryOptions & {transformSearchCriteria: false}): SearchQuery
  toSearchCriteriaParam(options: QueryOptions & {transformSearchCriteria?: true}): SearchParams
  toSearchCriteriaParam({transformSearchCriteria = true, ...options}: QueryOptions & {transformSearchCriteria?: boolean}) {
    const market = marketOfAllTypes[this.property_type ?? '']
    if (market && market !== this.market) this.setMarket(market)
    const query = searchQueryOf(this, options, transformSearchCriteria)
    return transformSearchCriteria ? transformListingToDulmSearchParams(query) : query
  }

  static newDefaultSearchCriteriaParam(transform = true) {
    return transform ? transformListingToDulmSearchParams(defaultSearchQuery) : {...defaultSearchQuery}
  }

  static newResidential() {
    return new SearchCriteria(newSearches.residential)
  }

  static newRentalResidential() {
    return new SearchCriteria(newSearches.residentialRental)
  }

  static forNewLaunches() {
    return new SearchCriteria(newSearches.newLaunches)
  }

  static newCommercial({locale}: {locale: LocaleCode}) {
    return new SearchCriteria(newSearches.commercial(locale))
  }

  static newSimilarListings({listingId}: {listingId: ListingId}) {
    return new SearchCriteria({similar_listing_id: listingId})
  }

  static newListingIds({listingId}: {listingId: ListingId | string[]}) {
    return new SearchCriteria({listing_id: listingId})
  }

  /** A search for more like this listing. */
  static fromListingDetails({listing, locale}: {listing: ComparedListing; locale: LocaleCode}) {
    const start = listing.isCommercial ? SearchCriteria.newCommercial({locale}) : SearchCriteria.newResidential()
    const counts = listing.isNewLaunch ? (listing.unitTypes ?? []).map(({bedroom}) => bedroom) : [listing.bedsCount]
    const beds = counts.filter(count => count != null).map(count => SearchCriteria.processBed(Math.min(count, 5)))
    return new SearchCriteria({
      ...start,
      beds: beds.length ? [...new Set(beds)] : undefined,
      listing_type: listing.typeCode?.toLowerCase(),
      newProject: listing.isNewLaunch || undefined,
      _autoSuggestionItem: AutoSuggestionItem.fromListing(listing),
    })
  }

  /** Makes a search from the parameters of one on the web site, as the deep-link service resolves them. */
  static fromDeeplinkParameters(params: WebSearchParameters) {
    return new SearchCriteria(criteriaOfLink(params))
  }

  static processBed(value: string | number) {
    return Number(value) === 5 ? FIVE_OR_MORE : String(value)
  }

  static processBath(value: string | number) {
    return Number(value) === 5 ? FIVE_OR_MORE : String(value)
  }
}

/** The two all-types groups aren't sent: they say which market is meant. */
const marketOfAllTypes: Partial<Record<string, string>> = {
  [PROPERTY_TYPE_GROUP_ALL_RESIDENTIAL]: SearchMarket.Residential,
  [PROPERTY_TYPE_GROUP_ALL_COMMERCIAL]: SearchMarket.Commercial,
}
