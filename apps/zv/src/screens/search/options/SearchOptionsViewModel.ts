import {makeAutoObservable, observableRef, runInAction} from 'mobx'
import type {AppState} from '@/core/older/AppState'
import {FetchInfo} from '@/core/older/FetchInfo'
import {captureException} from '@/core/report/captureException'
import {buildConfig} from '@/platform/build-config'
import type {SuggestionFields} from '@zv/criteria/AutoSuggestionItem'
import {FilterTypeCode} from '@zv/criteria/config/filterCodes'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {MapsRepository} from '@zv/listings/maps/MapsRepository'
import type {MRTDataService} from '@zv/listings/stations/MRTDataService'
import type {SearchOptionsRepository} from './SearchOptionsRepository'
import {type SuggestionIcon, suggestionIconOf} from './suggestionIcons'
import {getSearchOptionsRequestType, SUGGESTION_DISPLAY_TYPE_MAPPER, SUGGESTION_TYPE_LIST_WITH_ADDRESS} from './suggestionTypes'
import {TabKeys} from './TabKeys'

export interface Suggestion extends SuggestionFields {
  icon: SuggestionIcon
}

interface Dependencies {
  searchOptionsRepository: SearchOptionsRepository
  appState: Pick<AppState, 'country'>
  mapsRepository: Pick<MapsRepository, 'getCurrentLocation'>
  mrtDataService: Pick<MRTDataService, 'poiIdToStationIdMap' | 'ready'>
}

const shortTypeOf = (type = '') => SUGGESTION_DISPLAY_TYPE_MAPPER[type] ?? type

/** The search entry screen: what is typed, what is suggested for it, and whether to buy or to rent. */
export class SearchOptionsViewModel {
  readonly fetchInfo = new FetchInfo()
  suggestions: Suggestion[] = []
  /** The text that the suggestions were found for. */
  suggestedText = ''
  /** The last request that ended had no answer. Said until one has, so that it doesn't come and go while someone types. */
  hasSuggestionsFailed = false
  filterOption: FilterTypeCode = FilterTypeCode.Buy
  /** What is typed no longer names the place that the search has. Only starting a search writes into it: until then its results go on. */
  isTextEdited = false
  /** The user has chosen a tab; the screen no longer chooses one. */
  isTabSwitched = false
  private tab: TabKeys = TabKeys.Recent
  private criteria: SearchCriteria | undefined = undefined
  private typedText = ''
  private isSearchOptionsVisible = true
  private request: AbortController | undefined = undefined
  private page?: object
  private readonly repository: SearchOptionsRepository
  private readonly appState: Dependencies['appState']
  private readonly mapsRepository: Dependencies['mapsRepository']
  private readonly mrtDataService: Dependencies['mrtDataService']

  constructor({searchOptionsRepository, appState, mapsRepository, mrtDataService}: Dependencies) {
    this.repository = searchOptionsRepository
    this.appState = appState
    this.mapsRepository = mapsRepository
    this.mrtDataService = mrtDataService
    makeAutoObservable<this, 'criteria' | 'request' | 'page' | 'repository' | 'appState' | 'mapsRepository' | 'mrtDataService'>(this, {
      suggestions: observableRef,
      criteria: observableRef,
      request: false,
      page: false,
      repository: false,
      appState: false,
      mapsRepository: false,
      mrtDataService: false,
    })
  }

  get text() {
    return this.typedText
  }

  /** Every text has its suggestions fetched at once; a running request for an older one is given up. */
  set text(text: string) {
    if (text === this.typedText) return
    this.isTextEdited = true
    this.typedText = text
    if (text.trim()) void this.fetchSearchSuggestions({text})
    else this.showSearchOptions()
  }

  /** The search that the screen was opened for. */
  get searchCriteria() {
    return this.criteria
  }
  set searchCriteria(criteria: SearchCriteria | undefined) {
    this.criteria = criteria
  }

  get selectedTab() {
    return this.tab
  }
  set selectedTab(tab: TabKeys) {
    this.tab = tab
  }

  async fetchSearchSuggestions({text}: {text: string}) {
    this.request?.abort()
    const abortController = new AbortController()
    this.request = abortController
    this.fetchInfo.startLoading()
    try {
      const result = await this.repository.fetchSearchSuggestions({
        text: text.trim(),
        requestType: getSearchOptionsRequestType(this.searchCriteria),
        requestOptions: {abortController},
      })
      if (abortController !== this.request) return
      runInAction(() => {
        if (result.isSuccessful) this.setData(result.data, text)
        this.endLoading(result.isSuccessful ? null : (result.data.message ?? ''))
      })
    } catch (error) {
      captureException(error, {extras: {keyword: text}})
      if (abortController === this.request) this.endLoading(error)
    }
  }

  setData(list: SuggestionFields[] = [], text = this.typedText) {
    const withAddress: readonly string[] = SUGGESTION_TYPE_LIST_WITH_ADDRESS[buildConfig.COUNTRY]
    this.suggestedText = text
    this.suggestions = list.map(row => ({
      ...row,
      displayDescription: withAddress.includes(row.objectType) ? row.displayDescription : '',
      displayType: shortTypeOf(row.displayType?.trim()),
      icon: suggestionIconOf(row.objectType, row.displayType),
    }))
  }

  endLoading(error: unknown) {
    this.fetchInfo.endLoading(error)
    this.hasSuggestionsFailed = error !== null
    this.isSearchOptionsVisible = false
  }

  get error() {
    return this.fetchInfo.error
  }
  get isSuggestionsVisible() {
    return this.typedText.length > 0
  }
  /** False while the list still shows what was found for an older text: its first row is not what was typed. */
  get areSuggestionsCurrent() {
    return this.suggestedText === this.typedText
  }
  get isNoResultsVisible() {
    return !this.isSearchOptionsVisible && this.isSuggestionsVisible && this.suggestions.length === 0
  }

  /** Shows a place that is already chosen, among those with similar names. */
  extractAutoSuggestionItem(item: SuggestionFields) {
    this.text = item.displayText
    this.isTextEdited = false
  }

  setSelectedTab(tab: TabKeys) {
    this.selectedTab = tab
    this.isTabSwitched = true
  }

  setFilterOption(option: FilterTypeCode) {
    this.filterOption = option
  }

  updateFilterOption(listingType?: string) {
    this.filterOption = listingType === SearchCriteria.LISTING_TYPE_RENT ? FilterTypeCode.Rent : FilterTypeCode.Buy
  }

  /** Who wants to sell looks at what is for sale. */
  get selectedListingType() {
    return this.filterOption === FilterTypeCode.Rent ? SearchCriteria.LISTING_TYPE_RENT : SearchCriteria.LISTING_TYPE_SALE
  }

  getRecentSearches(market: string = SearchCriteria.MARKET_RESIDENTIAL, listingType: string = SearchCriteria.LISTING_TYPE_SALE) {
    const result = this.repository.getRecentSearches(market, listingType)
    return result.isSuccessful ? result.data : []
  }

  loadFromSearchCriteria(target?: SearchCriteria, source?: SearchCriteria) {
    if (!target || !source || target.getListingType() !== source.getListingType()) return
    target.cloneAnotherSearchCriteria(source, this.appState.country)
  }

  async getStationNameFromPoiId(poiId: string): Promise<string | undefined> {
    await this.mrtDataService.ready
    return this.mrtDataService.poiIdToStationIdMap[poiId]
  }

  getCurrentLocation(withAddress = true) {
    return this.mapsRepository.getCurrentLocation(withAddress)
  }

  /** Of a page, as it opens. What it gets back leaves alone what the next page has, which may open while this one slides away. */
  open(criteria?: SearchCriteria) {
    const page = (this.page = {})
    this.reset()
    this.searchCriteria = criteria
    return () => {
      if (page === this.page) this.reset()
    }
  }

  reset() {
    this.typedText = ''
    this.isTextEdited = false
    this.searchCriteria = undefined
    this.showSearchOptions()
  }

  private showSearchOptions() {
    this.request?.abort()
    this.request = undefined
    this.fetchInfo.reset()
    this.hasSuggestionsFailed = false
    this.setData()
    this.isSearchOptionsVisible = true
  }
}
