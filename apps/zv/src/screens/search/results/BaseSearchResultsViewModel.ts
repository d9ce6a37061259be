import {action, makeObservable, observable, observableRef, runInAction} from 'mobx'
import {screenNeeds} from '@/core/first-screen/firstScreen'
import type {AppState} from '@/core/older/AppState'
import type {Result} from '@/core/older/network/OlderResult'
import {randomUuid} from '@/platform/random'
import {type MarkedListDependencies, MarkedListViewModel} from '@zv/actions/marks/MarkedListViewModel'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {SearchParams} from '@zv/criteria/searchParams'
import {SuggestionObjectType} from '@zv/criteria/SuggestionObjectType'
import {agentIdsOf, ratedBy, ratingsOf} from '@zv/listings/agents/ratings'
import type {ListingRecord, PaginatedListings} from '@zv/listings/ListingRecord'
import type {ListingsRepository} from '@zv/listings/ListingsRepository'
import type {RecentSearchesRepository} from '../options/RecentSearchesRepository'
import {markPromotions} from './promotionMarks'

export interface ResultsDependencies<State = Pick<AppState, 'locale' | 'country'>> extends MarkedListDependencies {
  appState: State
  listingsRepository: ListingsRepository
  recentSearchRepository: Pick<RecentSearchesRepository, 'addRecentSearches'>
}

/** The results of a search, page by page. */
export abstract class BaseSearchResultsViewModel extends MarkedListViewModel {
  /** Cards may say how far the station is. */
  readonly isWalkingDistanceAvailable = true
  isFocused = false
  /** Changes with every search, and once more when its first page has come. */
  searchId = ''
  /** The last one that analytics have heard of. */
  reportedSearchId = ''
  recsysVariant = ''
  viewableListingIds: number[] = []
  seenItems: ListingRecord[] = []

  protected searchCriteria = new SearchCriteria()
  protected readonly listingsRepository: ListingsRepository
  private readonly appState: ResultsDependencies['appState']
  private readonly recentSearchRepository: ResultsDependencies['recentSearchRepository']
  /** What the list on screen was asked for. Its next pages ask for the same, whatever has become of the criteria. */
  private searchParam: SearchParams = {}
  /** Whether the cards say how agents are rated. Asked for once, it holds for whatever is loaded later. */
  private withRatings = false
  private readonly preloadedListingIds = new Set<number>()

  constructor(dependencies: ResultsDependencies) {
    super(dependencies)
    this.appState = dependencies.appState
    this.listingsRepository = dependencies.listingsRepository
    this.recentSearchRepository = dependencies.recentSearchRepository
    makeObservable<this, 'searchCriteria'>(this, {
      isFocused: observable,
      searchId: observable,
      recsysVariant: observable,
      viewableListingIds: observableRef,
      seenItems: observableRef,
      searchCriteria: observableRef,
      loadSearchCriteria: action,
      addSeenItem: action,
      clearSeenItems: action,
      setViewableListingIds: action,
      setIsFocused: action,
    })
  }

  protected abstract requestPage(pageNumber: number, searchCriteriaParam: SearchParams): Promise<Result<PaginatedListings>>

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

  override loadFirst(withRatings = this.withRatings) {
    this.withRatings = withRatings
    return screenNeeds(super.loadFirst())
  }

  protected async fetchPage(pageNumber: number, {signal}: AbortController) {
    if (pageNumber > 1) return this.requestPage(pageNumber, this.searchParam)
    runInAction(() => (this.searchId = randomUuid()))
    this.recentSearchRepository.addRecentSearches(this.searchCriteria)
    const isHiddenKnown = this.listingHideRepository.ready()
    const param = await this.firstSearchParam()
    const [result] = await Promise.all([this.requestPage(pageNumber, param), isHiddenKnown])
    if (result.isSuccessful && !signal.aborted) this.searchParam = param
    return result
  }

  protected async firstSearchParam(): Promise<SearchParams> {
    return this.getSearchCriteriaParam()
  }

  protected override takePage(answer: PaginatedListings, pageNumber: number) {
    const page =
      answer.totalItems === 0
        ? []
        : answer.items.map(listing => ({...listing, leadingUnitType: leadingUnitTypeOf(listing, this.searchParam)}))
    markPromotions(page, pageNumber === 1 ? undefined : this.data.at(-1))
    super.takePage({...answer, items: page}, pageNumber)
    this.recsysVariant = answer.recsysVariant ?? ''
    this.nameProject(page)
    if (pageNumber === 1) this.searchId = randomUuid()
    if (this.withRatings) void this.loadRatingsAndReviews(agentIdsOf(page))
  }

  /** Links know it by its number alone, its homes by what it is called. */
  private nameProject(homes: ListingRecord[]) {
    const place = this.searchCriteria.autoSuggestionItem
    if (place?.objectType !== SuggestionObjectType.Property || place.displayText) return
    const displayText = homes.find(({propertyId}) => String(propertyId) === String(place.objectId))?.propertyName
    if (!displayText) return
    this.searchCriteria.setAutoSuggestionItem({...place, displayText})
    // Who has left may have turned from buying to renting since.
    if (this.isFocused) this.recentSearchRepository.addRecentSearches(this.searchCriteria)
  }

  async loadRatingsAndReviews(agentIds: number[]) {
    this.markAll(ratedBy(await ratingsOf(this.listingsRepository, agentIds)))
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

  override reset() {
    super.reset()
    this.clearSeenItems()
    this.searchCriteria = new SearchCriteria()
    this.searchId = ''
    this.viewableListingIds = []
    this.isFocused = false
  }
}

function leadingUnitTypeOf({unitTypes = []}: ListingRecord, {bedrooms}: SearchParams) {
  const place = bedrooms?.length ? unitTypes.findIndex(({bedroom}) => bedrooms.includes(Number(bedroom))) : -1
  return place > 0 ? place : undefined
}
