import {runInAction} from 'mobx'
import type {Country, LocaleCode} from '@/core/config/markets'
import {
  ANY_CODE,
  ListingIntent,
  PROPERTY_TYPE_GROUP_ALL_COMMERCIAL,
  PROPERTY_TYPE_GROUP_ALL_RESIDENTIAL,
  SearchMarket,
} from '@/core/market-data/codes'
import type {AppState} from '@/core/older/AppState'
import type {ReferenceDataService} from '@/core/reference-data/ReferenceDataService'
import {asNumber, asNumberArray} from '@/core/text/numbers'
import {buildConfig} from '@/platform/build-config'
import type {SuggestionFields} from '../AutoSuggestionItem'
import type {FilterChoice, FilterReference} from '../config/filterReference'
import type {ConditionKey, CountryFilterConfig, FilterRow} from '../config/filterRows'
import {getFilterCount} from '../filterCount'
import {type FilterField, filterFieldOf, type FilterId} from '../filterFields'
import type {SearchCriteria} from '../SearchCriteria'
import {valueSetOf} from './valueSets'

interface Dependencies {
  filterReferenceSource: Record<LocaleCode, FilterReference>
  filterConfigSource: Record<Country, CountryFilterConfig>
  appState: Pick<
    AppState,
    | 'locale'
    | 'isNewRoomRentalVariant'
    | 'isVerifiedListingEnabled'
    | 'isVerifiedAgentFilterEnabled'
    | 'isDiversityFriendlyEnabled'
    | 'isAuctionFilterEnabled'
    | 'isCarParkFilterEnabled'
    | 'isPropertyUnitTypeFilterEnabled'
  >
  referenceDataService: Pick<ReferenceDataService, 'listingReferenceData'>
}

interface ValueSetRequest {
  id: FilterId
  searchCriteria?: SearchCriteria
  /** As it was before it was changed: what it has set can be chosen again. */
  opened?: SearchCriteria
  /** Taken in place of the criteria's own. */
  listingType?: string
  propertyType?: string
  market?: string
}

const ALL_GROUPS: readonly unknown[] = [PROPERTY_TYPE_GROUP_ALL_RESIDENTIAL, PROPERTY_TYPE_GROUP_ALL_COMMERCIAL]

/** Which filters a search offers, what each reads and writes in the search, and what it offers to choose from. */
export class FilterDataService {
  private readonly config: CountryFilterConfig
  private readonly dependencies: Dependencies

  constructor(dependencies: Dependencies) {
    this.dependencies = dependencies
    this.config = dependencies.filterConfigSource[buildConfig.COUNTRY]
  }

  /**
   * The rows of the filter screen. They are the configuration's own: who changes one copies it first. What `opened` has set shows also where it
   * is switched off, so that it can be changed and taken back.
   */
  getFilterComponent(
    criteria?: SearchCriteria,
    opened = criteria,
    listingType = criteria?.getListingType(),
    market = criteria?.getMarket(),
  ): FilterRow[] {
    if (criteria?.getIsNewLaunchSearch()) return this.config.FILTER.new_launches.values
    const missing = this.missingFilters(market === SearchMarket.Residential && listingType === ListingIntent.Rent, opened)
    return rowsOf(this.config.FILTER, market, listingType).filter(({id}) => !id.some(filter => missing.includes(filter)))
  }

  /** The pills above the results. */
  getQuickFilterComponent(criteria: SearchCriteria, listingType = criteria.getListingType()): FilterRow[] {
    if (criteria.getIsNewLaunchSearch()) return this.config.QUICK_FILTER.new_launches_v2.values
    return rowsOf(this.config.QUICK_FILTER, criteria.getMarket(), listingType)
  }

  private missingFilters(isHomeRental: boolean, set: Partial<SearchCriteria> = {}): FilterId[] {
    const {appState} = this.dependencies
    const missing: [FilterId, boolean][] = [
      ['isVerifiedListing', !appState.isVerifiedListingEnabled && !set.isVerifiedListing],
      // The rental type holds the bedrooms within.
      ['beds', isHomeRental && appState.isNewRoomRentalVariant],
      ['rentalType', isHomeRental && !appState.isNewRoomRentalVariant],
      ['isDiversityFriendly', !appState.isDiversityFriendlyEnabled && !set.isDiversityFriendly],
      ['auctionProperties', !appState.isAuctionFilterEnabled && !set.auctionProperties],
      ['carPark', !appState.isCarParkFilterEnabled && !set.carPark],
      ['propertyUnitType', !appState.isPropertyUnitTypeFilterEnabled && !set.propertyUnitType],
    ]
    return missing.filter(([, isMissing]) => isMissing).map(([id]) => id)
  }

  getConditionFor(id: ConditionKey) {
    return this.config.CONDITION.find(condition => condition.id === id)
  }

  getDefaultValue(criteria: SearchCriteria, id: FilterId): unknown {
    if (id === 'location') return criteria.autoSuggestionItem?.displayText
    if (id === 'filter') return getFilterCount(criteria)
    const filter = filterFieldOf(id)
    const value = filter && criteria[filter.field]
    return id === 'property_type' && ALL_GROUPS.includes(value) ? ANY_CODE : value
  }

  getValueSet({
    id,
    searchCriteria,
    opened = searchCriteria,
    listingType,
    propertyType,
    market,
  }: ValueSetRequest): FilterChoice[] | undefined {
    const {appState, filterReferenceSource, referenceDataService} = this.dependencies
    const search = {
      market: market ?? searchCriteria?.getMarket(),
      listingType: listingType ?? searchCriteria?.getListingType(),
      propertyType: propertyType ?? searchCriteria?.getPropertyType(),
      isNewLaunch: searchCriteria?.getIsNewLaunchSearch(),
      isVerifiedAgent: opened?.isVerifiedAgent,
    }
    const reference = filterReferenceSource[appState.locale]
    return valueSetOf(id, search, {reference, listingReference: referenceDataService.listingReferenceData, appState})
  }

  updateValue(criteria: SearchCriteria, value: unknown, id: FilterId) {
    runInAction(() => {
      const filter = filterFieldOf(id)
      if (filter) Object.assign(criteria, {[filter.field]: stored(value, filter.kind)})
      // Places are chosen elsewhere; the filter can but take them away.
      if (id === 'location' && !value) criteria.removeAutoSuggestionItem()
      if (id === 'autoSuggestion') criteria.setAutoSuggestionItemAndResetRelatedFields(value as SuggestionFields | undefined)
      if (id === 'property_type') criteria.setPropertyTypeCode([])
      // As a new search has it, or it would be another search.
      if (id === 'property_type' && (!value || value === ANY_CODE)) {
        criteria.setPropertyType(criteria.isCommercial ? PROPERTY_TYPE_GROUP_ALL_COMMERCIAL : PROPERTY_TYPE_GROUP_ALL_RESIDENTIAL)
      }
      // Where rooms are chosen among the bedrooms, these say whether it is to be a room. Another search may have said it before.
      if (id === 'beds' && !this.dependencies.appState.isNewRoomRentalVariant) criteria.setRentalType(undefined)
      if (id === 'onlyOnZorvani') criteria.setOnlyOnZorvani(criteria.onlyOnZorvani)
    })
  }
}

function rowsOf(config: CountryFilterConfig['FILTER' | 'QUICK_FILTER'], market?: string, listingType?: string): FilterRow[] {
  const byIntent = market === SearchMarket.Residential || market === SearchMarket.Commercial ? config[market] : undefined
  return listingType === ListingIntent.Sale || listingType === ListingIntent.Rent ? (byIntent?.[listingType].values ?? []) : []
}

/** No value is absent: false and the empty text would count as filters that are set. One code, as a row's default is, makes a list. */
function stored(value: unknown, kind: FilterField['kind']) {
  if (kind === 'number') return asNumber(value)
  if (!value) return undefined
  if (kind === 'toggle') return true
  if (kind === 'text') return value
  const codes = [value].flat()
  if (!codes.length) return undefined
  return kind === 'numbers' ? asNumberArray(codes) : codes
}
