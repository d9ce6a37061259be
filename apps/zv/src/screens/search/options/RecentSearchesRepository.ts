import {action, makeObservable, observableRef} from 'mobx'
import type {LocaleCode} from '@/core/config/markets'
import {ListingIntent, SearchMarket} from '@/core/market-data/codes'
import type {Market} from '@/core/market-data/types'
import {persist} from '@/core/older/persist'
import {asyncStorage} from '@/platform/async-storage'
import {buildConfig} from '@/platform/build-config'
import {RentalType} from '@zv/criteria/config/filterCodes'
import {FILTER_REFERENCE} from '@zv/criteria/config/filterReference'
import type {CriteriaFields} from '@zv/criteria/CriteriaFields'
import {type CriteriaRecord, SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {SearchIntent} from '@zv/criteria/SearchIntent'

interface SearchHistoryConfig {
  /** Searches that the market no longer offers; a list names the values of which one is enough. */
  INVALID_FILTER_SETS: Partial<Record<keyof CriteriaFields, string | string[]>>[]
}

export const SEARCH_HISTORY_CONFIG: Record<Market, SearchHistoryConfig> = {
  my: {
    INVALID_FILTER_SETS: [
      {property_type: 'N', property_type_code: ['DUPLX', 'PENT', 'STDIO', 'TOWNC']},
      {property_type: 'B', property_type_code: ['TWINC']},
      {property_type: 'Z', property_type_code: ['HTLRT']},
    ],
  },
  sg: {INVALID_FILTER_SETS: []},
  th: {INVALID_FILTER_SETS: []},
}

/** Searches of one market, oldest first. */
type History = Partial<Record<string, CriteriaRecord[]>>

interface Dependencies {
  appState: {readonly locale: LocaleCode}
  searchIntent: Pick<SearchIntent, 'choose'>
  searchHistoryConfigSource: Record<Market, SearchHistoryConfig>
}

const KEPT_OF_SAME_INTENT = 5
const KEPT_OF_OTHER_INTENT = 3

/** The user's last searches, by language and market. */
export class RecentSearchesRepository {
  searchHistoryWithLocale: Partial<Record<LocaleCode, History>> = {}
  private readonly appState: Dependencies['appState']
  private readonly searchIntent: Dependencies['searchIntent']
  private readonly config: SearchHistoryConfig
  private readonly persisted = persist<RecentSearchesRepository>(
    this,
    'recent-searches',
    ['searchHistoryWithLocale'],
    [],
    // What is searched for in another tab stays, too.
    asyncStorage.replacementsInAllTabs,
  )

  constructor({appState, searchIntent, searchHistoryConfigSource}: Dependencies) {
    this.appState = appState
    this.searchIntent = searchIntent
    this.config = searchHistoryConfigSource[buildConfig.COUNTRY]
    makeObservable<this, 'keep'>(this, {
      searchHistoryWithLocale: observableRef,
      addRecentSearches: action,
      keep: action,
      clear: action,
    })
  }

  hydrateStore() {
    return this.persisted.hydrateStore()
  }

  get locale() {
    return this.appState.locale
  }

  get currentSearchHistory(): History {
    return this.searchHistoryWithLocale[this.locale] ?? {}
  }

  /** A list that can't be read is none. */
  private recordsOf(market: string): CriteriaRecord[] {
    const list: unknown = this.currentSearchHistory[market]
    return Array.isArray(list) ? list : []
  }

  getRecentSearches(market: string, intent?: string): SearchCriteria[] {
    return this.recordsOf(market)
      .map(record => new SearchCriteria(record))
      .filter(criteria => this.isValidSearchHistory(criteria) && (!intent || intent === (criteria.listing_type ?? ListingIntent.Sale)))
      .map(criteria => {
        // A whole unit with any number of bedrooms is kept without them, and shows them all.
        if (criteria.rentalType === RentalType.EntireUnit && !criteria.beds?.length) {
          criteria.setBeds(FILTER_REFERENCE[this.locale].BEDROOM.map(({code}) => code))
        }
        return criteria
      })
  }

  addRecentSearches(criteria: SearchCriteria) {
    // New launches are only for sale: a look at them is no choice.
    if (criteria.listing_type && !criteria.isNewLaunchSearch) this.searchIntent.choose(criteria.listing_type)
    const market = criteria.market ?? SearchMarket.Residential
    const added = recordOf(criteria)
    const list = this.recordsOf(market)
    const kept = list.length
      ? [ListingIntent.Sale, ListingIntent.Rent].flatMap(intent => [
          ...this.getIntentRecentSearches(list, intent, criteria),
          ...(criteria.listing_type === intent ? [added] : []),
        ])
      : [added]
    this.keep(market, kept)
  }

  private keep(market: string, records: CriteriaRecord[]) {
    this.searchHistoryWithLocale = {...this.searchHistoryWithLocale, [this.locale]: {...this.currentSearchHistory, [market]: records}}
  }

  /** What stays of one intent when a search is added. The same place searched again takes the place of the older search. */
  getIntentRecentSearches(list: CriteriaRecord[], intent: string, criteria: SearchCriteria): CriteriaRecord[] {
    const records = list.filter(record => record.listing_type === intent)
    if (criteria.listing_type !== intent) return records.slice(-KEPT_OF_OTHER_INTENT)
    const place = criteria.autoSuggestionItem?.objectId
    return records.filter(record => record._autoSuggestionItem?.objectId !== place).slice(1 - KEPT_OF_SAME_INTENT)
  }

  isValidSearchHistory(criteria: SearchCriteria) {
    return !this.config.INVALID_FILTER_SETS.some(filters =>
      Object.entries(filters).every(([name, value]) => {
        const chosen = criteria[name as keyof CriteriaFields]
        return Array.isArray(value) ? [chosen].flat().some(code => value.includes(String(code))) : chosen === value
      }),
    )
  }

  /** Of one intent and place there is but one search. Gives the way to have it back where it was. */
  remove(criteria: SearchCriteria) {
    const market = criteria.market ?? SearchMarket.Residential
    const place = criteria.autoSuggestionItem?.objectId
    const before = this.recordsOf(market)
    const isOther = (record: CriteriaRecord) =>
      record.listing_type !== criteria.listing_type || record._autoSuggestionItem?.objectId !== place
    this.keep(market, before.filter(isOther))
    return () => this.keep(market, [...before, ...this.recordsOf(market).filter(record => !before.includes(record) && isOther(record))])
  }

  /** Clears it in every language: a search history that is cleared is gone. */
  clear() {
    this.searchHistoryWithLocale = {}
  }
}

/** Where the device is now means nothing later. */
function recordOf(criteria: SearchCriteria): CriteriaRecord {
  const {_autoSuggestionItem: item, ...fields} = criteria
  return {...fields, _autoSuggestionItem: item && {...item, usesCurrentLocation: false}}
}
