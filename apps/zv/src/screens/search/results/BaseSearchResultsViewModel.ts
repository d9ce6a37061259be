import {action, computed, makeObservable, observable, observableRef, runInAction} from 'mobx'
import type {AppState} from '@/core/older/AppState'
import {FetchInfo} from '@/core/older/FetchInfo'
import {UNKNOWN_ERROR_MESSAGE} from '@/core/older/network/errorRecords'
import type {Result} from '@/core/older/network/OlderResult'
import {captureException} from '@/core/report/captureException'
import {randomUuid} from '@/platform/random'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {SearchParams} from '@zv/criteria/searchParams'
import type {ListingRecord, PaginatedListings} from '@zv/listings/ListingRecord'
import type {ListingsRepository} from '@zv/listings/ListingsRepository'
import type {RecentSearchesRepository} from '../options/RecentSearchesRepository'
import {type MarkedListDependencies, MarkedListViewModel} from '@zv/home-actions/marks/MarkedListViewModel'
import {markPromotions} from './promotionMarks'

export interface ResultsDependencies<State = Pick<AppState, 'locale' | 'country'>> extends MarkedListDependencies {
  appState: State
  listingsRepository: ListingsRepository
  hiddenPropertiesViewModel: {readonly isLoadNeeded: boolean}
  recentSearchRepository: Pick<RecentSearchesRepository, 'addRecentSearches'>
}

export type OnAnswer = (answer: PaginatedListings) => void

/** The results of a search, page by page. */
export abstract class BaseSearchResultsViewModel extends MarkedListViewModel {
  readonly fetchInfo = new FetchInfo()
  /** Cards may say how far the station is. */
  readonly isWalkingDistanceAvailable = true
  /** The next page to ask for. */
  pageNumber = 1
  totalPages = 0
  itemCount = 0
  isRefreshing = false
  isFocused = false
  /** Changes with every search, and once more when its first page has come. */
  searchId = ''
  recsysVariant = ''
  viewableListingIds: number[] = []
  seenItems: ListingRecord[] = []
  protected searchCriteria = new SearchCriteria()
  protected readonly listingsRepository: ListingsRepository
  /** Done once it is known what the user has hidden and shortlisted. */
  protected savedItemsLoaded: Promise<unknown> = Promise.resolve()
  private readonly appState: ResultsDependencies['appState']
  private readonly recentSearchRepository: ResultsDependencies['recentSearchRepository']
  /** Counts the searches: an answer to an earlier one is dropped. */
  private search = 0
  /** What the first page asked for. The next pages ask for the same, whatever has become of the criteria. */
  private searchParam: SearchParams | undefined
  /** Whether the cards say how agents are rated. Asked for once, it holds for whatever is loaded later. */
  private withRatings = false
  private readonly preloadedListingIds = new Set<number>()

  constructor(dependencies: ResultsDependencies) {
    super(dependencies)
    this.appState = dependencies.appState
    this.listingsRepository = dependencies.listingsRepository
    this.recentSearchRepository = dependencies.recentSearchRepository
    makeObservable<this, 'searchCriteria' | 'startSearch'>(this, {
      pageNumber: observable,
      totalPages: observable,
      itemCount: observable,
      isRefreshing: observable,
      isFocused: observable,
      searchId: observable,
      recsysVariant: observable,
      viewableListingIds: observableRef,
      seenItems: observableRef,
      searchCriteria: observableRef,
      hasReachedEnd: computed,
      isAbsoluteLoaderShown: computed,
      loadSearchCriteria: action,
      startSearch: action,
      setData: action,
      clearData: action,
      addSeenItem: action,
      clearSeenItems: action,
      setViewableListingIds: action,
      setIsFocused: action,
      reset: action,
    })
  }

  /** Asks for page `pageNumber` by way of `loadPage`. */
  abstract loadData(onAnswer?: OnAnswer): Promise<void>

  get isLoading() {
    return this.fetchInfo.isLoading
  }
  get isLoaded() {
    return this.fetchInfo.isLoaded
  }
  get error() {
    return this.fetchInfo.error
  }
  get isFinishedLoading() {
    return this.isLoaded && !this.isLoading
  }
  get hasReachedEnd() {
    return this.pageNumber > this.totalPages
  }
  get isAbsoluteLoaderShown() {
    return this.isLoading && !this.isRefreshing && this.data.length === 0
  }
  get country() {
    return this.appState.country
  }
  get locale() {
    return this.appState.locale
  }

  loadSearchCriteria(criteria: SearchCriteria) {
    this.searchCriteria = criteria
  }

  getSearchCriteria() {
    return this.searchCriteria
  }

  getSearchCriteriaParam(): SearchParams {
    return this.searchCriteria.toSearchCriteriaParam({locale: this.locale})
  }

  /** A new search: the list starts over. */
  async loadFirst(withRatings = this.withRatings) {
    this.withRatings = withRatings
    runInAction(() => {
      this.clearData()
      this.isRefreshing = false
    })
    await this.loadFirstPage()
  }

  /** The search again, with the old list on screen until the new one is there. If it doesn't come, the old list goes on. */
  async refresh() {
    const {pageNumber, searchParam} = this
    runInAction(() => (this.isRefreshing = true))
    const search = await this.loadFirstPage()
    if (search !== this.search || !this.isRefreshing) return
    runInAction(() => {
      this.isRefreshing = false
      this.pageNumber = pageNumber
      this.searchParam = searchParam
    })
  }

  async loadMore(withRatings = this.withRatings) {
    if (this.isLoading || this.hasReachedEnd) return
    await this.loadData(({items}) => void (withRatings && this.loadRatingsAndReviews(this.getAgentIds(items))))
  }

  private async loadFirstPage() {
    const search = this.startSearch()
    this.recentSearchRepository.addRecentSearches(this.searchCriteria)
    this.savedItemsLoaded = Promise.allSettled([this.fetchHiddenListings(), this.fetchShortListedListing()])
    await this.loadData(({items, totalPages, totalItems}) => {
      this.searchId = randomUuid()
      this.totalPages = totalPages
      this.itemCount = totalItems
      if (this.withRatings) void this.loadRatingsAndReviews(this.getAgentIds(items))
    })
    return search
  }

  private startSearch() {
    this.searchParam = undefined
    this.pageNumber = 1
    this.searchId = randomUuid()
    return ++this.search
  }

  /** Requests one page and appends it, unless a newer search has begun meanwhile. */
  protected async loadPage(request: (param: SearchParams) => Promise<Result<PaginatedListings>>, onAnswer?: OnAnswer) {
    const {search} = this
    this.fetchInfo.startLoading()
    try {
      const param = this.searchParam ?? (await this.firstSearchParam())
      if (search !== this.search) return
      this.searchParam = param
      const [result] = await Promise.all([request(param), this.savedItemsLoaded])
      if (search !== this.search) return
      runInAction(() => {
        if (result.isSuccessful) {
          onAnswer?.(result.data)
          this.setData(result.data.totalItems === 0 ? [] : result.data.items, result.data.recsysVariant)
        }
        this.fetchInfo.endLoading(result.isSuccessful ? null : result.data.message || UNKNOWN_ERROR_MESSAGE)
      })
    } catch (error) {
      captureException(error, {extras: {searchCriteria: this.searchParam}})
      if (search === this.search) this.fetchInfo.endLoading(error)
    }
  }

  protected async firstSearchParam(): Promise<SearchParams> {
    return this.getSearchCriteriaParam()
  }

  /** Appends a page. */
  setData(items: ListingRecord[], recsysVariant = '') {
    const shown = this.isRefreshing ? [] : this.data
    const page = items.map(listing => this.withMarks(listing))
    markPromotions(page, shown.at(-1))
    this.isRefreshing = false
    this.data = [...shown, ...page.filter(listing => !listing.shouldNotShowOnUi)]
    this.recsysVariant = recsysVariant
    this.pageNumber++
  }

  clearData() {
    this.data = []
  }

  getAgentIds(listings: ListingRecord[]) {
    return [...new Set(listings.flatMap(({agent}) => agent?.id ?? []))]
  }

  async loadRatingsAndReviews(agentIds: number[]) {
    if (!agentIds.length) return
    const result = await this.listingsRepository.getRatingsAndReviews(agentIds)
    if (!result.isSuccessful) return
    const ratings = result.data.data
    this.markAll(listing => {
      const rating = ratings[String(listing.agent?.id)]
      // A new record is a row that is drawn again.
      const isKnown = !rating || rating.averageRating === listing.agent?.rating?.averageRating
      return isKnown ? listing : {...listing, agent: {...listing.agent, rating}}
    })
  }

  addViewedListing(listing: ListingRecord) {
    this.mark(listing, {isViewed: true})
    return this.listingsRepository.addViewedListing(String(listing.id))
  }

  shareListing(listing: ListingRecord) {
    return this.listingsRepository.shareListing(listing)
  }

  /** Whether a card's pictures were fetched ahead. Whoever hears no fetches them, so from then on they count as fetched. */
  getIsListingPreloaded(id: number) {
    const isPreloaded = this.preloadedListingIds.has(id)
    this.preloadedListingIds.add(id)
    return isPreloaded
  }

  addSeenItem(item: ListingRecord) {
    this.seenItems = [...this.seenItems, item]
  }

  clearSeenItems() {
    this.seenItems = []
  }

  setViewableListingIds(ids: number[]) {
    this.viewableListingIds = ids
  }

  setIsFocused(isFocused: boolean) {
    this.isFocused = isFocused
  }

  reset() {
    this.startSearch()
    this.clearData()
    this.clearSeenItems()
    this.hideListingFetchInfo.reset()
    this.fetchInfo.reset()
    this.totalPages = 0
    this.itemCount = 0
    this.isRefreshing = false
    this.searchCriteria = new SearchCriteria()
    this.searchId = ''
    this.viewableListingIds = []
    this.isFocused = false
  }
}
