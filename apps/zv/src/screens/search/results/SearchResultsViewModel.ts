/*
 * Runs the results list of a search: it compares the criteria it gets with those of the last
 * search and, if they differ, starts the first page, the agent's profile and the project insights
 * side by side. None of the three is awaited, so they can finish in any order, and each fills
 * observable state of its own. The loaders read the current criteria from the base class, which is
 * why the criteria have to be set before they start. Flags for ads, labels and introductions live
 * in the shared app state, and the two about introductions are written back there.
 */
import {action, makeObservable, observable, observableRef, runInAction} from 'mobx'
import {Load} from '@/core/loading/Load'
import {succeededOr} from '@/core/network/Result'
import type {AppState} from '@/core/older/AppState'
import type {RequestOptions} from '@/core/older/network/NetworkService'
import type {Result} from '@/core/older/network/OlderResult'
import {captureException} from '@/core/report/captureException'
import {type Geolocation, geolocation} from '@/platform/location'
import {hasProfile} from '@zv/actions/agents/hasProfile'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {SearchParams} from '@zv/criteria/searchParams'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {ProjectInsightsData} from '../../insights/project/mapProjectInsights'
import {BaseSearchResultsViewModel, type ResultsDependencies} from './BaseSearchResultsViewModel'

/**
 * Narrowing the app state to these keys lets a caller hand over a small object, and the compiler
 * refuses any other key read through it.
 */
type ResultsState = Pick<
  AppState,
  | 'locale'
  | 'country'
  | 'isLegacyLeadFlowSupported'
  | 'isDslType1AdsEnabled'
  | 'isExplainerLabelAvailable'
  | 'isARREnabled'
  | 'isVerifiedListingIntroductionWidgetViewed'
  | 'isVerifiedAgentIntroductionWidgetViewed'
>

export interface AgentProfiles {
  getAgentProfileInfo(request: {agentId: number | string}): Promise<Result<{agentName?: string}>>
}

interface ProjectInsightsRequest {
  projectId: string
  intent?: string
  bedroom?: number
}

export interface ProjectInsights {
  fetchProjectInsights(request: ProjectInsightsRequest & {requestOptions?: RequestOptions}): Promise<Result<ProjectInsightsData>>
}

export interface SearchResultsDependencies extends ResultsDependencies<ResultsState> {
  /**
   * Without this or the insights repository, the matching loader returns at once and the list
   * works as before. A missing location service is replaced by the platform's own.
   */
  agentRepository?: AgentProfiles
  geolocationService?: Geolocation
  projectInsightsRepository?: ProjectInsights
}

/** The results screen of any search, also that of one agent's listings. */
export class SearchResultsViewModel extends BaseSearchResultsViewModel {
  agentProfile: {agentName?: string} | null = null
  /**
   * The function runs only on start, long after the constructor has set the repository. The
   * assertion relies on loadProjectInsights, which returns early when there is none, so a new
   * caller of start needs the same check.
   */
  readonly projectInsightsFetchInfo = new Load((project: ProjectInsightsRequest, abortController) =>
    this.projectInsightsRepository!.fetchProjectInsights({...project, requestOptions: {abortController}}),
  )
  /** Insight cards that were reported for the insights on screen. */
  readonly trackedSnippetCards = observable.array<string>()
  private readonly state: ResultsState
  private readonly agentRepository?: AgentProfiles
  private readonly geolocationService: Geolocation
  private readonly projectInsightsRepository?: ProjectInsights
  /**
   * Criteria object and serialised parameters of the last search. Both have to match for a search
   * to be skipped: the same object with changed parameters counts as new, and so does another
   * object with equal ones.
   */
  private searched: [SearchCriteria?, string?] = []

  constructor(dependencies: SearchResultsDependencies) {
    super(dependencies)
    this.state = dependencies.appState
    this.agentRepository = dependencies.agentRepository
    this.geolocationService = dependencies.geolocationService ?? geolocation
    this.projectInsightsRepository = dependencies.projectInsightsRepository
    // The profile is tracked by reference, so views react when the whole object is replaced, not
    // when a name inside it changes. The setter is an action because it is also called after an
    // await, where no other action is running.
    makeObservable(this, {
      agentProfile: observableRef,
      setAgentData: action,
    })
  }

  /** Fills the list with what a search finds, unless that is there or on its way. */
  search(criteria: SearchCriteria) {
    const search = JSON.stringify(criteria.toSearchCriteriaParam({locale: this.locale}))
    if (this.searched[0] === criteria && this.searched[1] === search) return
    this.searched = [criteria, search]
    // This has to come before the three loads, since they take the agent, the project and the beds
    // from the criteria set here. The pair above is stored first, so a repeated call during
    // loading returns early.
    this.loadSearchCriteria(criteria)
    void this.loadAgentProfile()
    void this.loadFirst(true)
    void this.loadProjectInsights()
  }

  override reset() {
    super.reset()
    // With the pair empty, even the same criteria object is searched again.
    this.searched = []
  }

  protected requestPage(pageNumber: number, searchCriteriaParam: SearchParams) {
    return this.listingsRepository.fetchListings({pageNumber, searchCriteriaParam})
  }

  override clearData() {
    super.clearData()
    // The profile belongs to the search whose data is dropped, so it must not stay beside the next
    // one's listings.
    this.setAgentData(null)
  }

  get isProjectInsightsEnabled() {
    return this.country === 'sg' && !this.searchCriteria.isCommercial
  }
  get isDataInsightsLoading() {
    return this.projectInsightsFetchInfo.isLoading
  }
  getProjectId() {
    return this.getSearchCriteriaParam().propertyId
  }
  get projectInsightsResponse() {
    return succeededOr(this.projectInsightsFetchInfo.result, undefined)
  }

  getProjectInsightsData() {
    return this.projectInsightsResponse
  }

  /** What is known of the project whose homes are searched. */
  async loadProjectInsights() {
    if (!this.isProjectInsightsEnabled || !this.projectInsightsRepository) return
    const projectId = this.getProjectId()
    // A search without a project resets the load, so that it doesn't go on holding an earlier
    // project's insights.
    if (!projectId) return this.projectInsightsFetchInfo.reset()
    // The names belong to the insights about to be replaced. Left in, they would make cards of the
    // next project count as reported already.
    runInAction(() => this.trackedSnippetCards.clear())
    await this.projectInsightsFetchInfo.start({
      projectId: String(projectId),
      intent: this.searchCriteria.getListingType(),
      bedroom: bedroomCountOf(this.searchCriteria.getBeds()),
    })
  }

  setAgentData(profile: {agentName?: string} | null) {
    this.agentProfile = profile
  }

  async loadAgentProfile() {
    // Read once before the wait, so that the answer can be compared with the agent of the search
    // then current, and a failure is reported with the id that was asked for.
    const agentId = this.searchCriteria.getAgentId()
    if (!agentId || !this.agentRepository) return
    try {
      // An unsuccessful result is passed over and leaves the profile as it was; only a thrown
      // error is reported.
      const result = await this.agentRepository.getAgentProfileInfo({agentId})
      // Another search may have taken its place meanwhile.
      if (result.isSuccessful && agentId === this.searchCriteria.getAgentId()) this.setAgentData(result.data)
    } catch (error) {
      captureException(error, {extras: {agentId}})
    }
  }

  /** Null when the position can't be had. */
  async getCurrentPosition() {
    try {
      // The await matters here: without it a rejected promise would leave the method before the
      // catch could turn it into null.
      return await this.geolocationService.currentPosition()
    } catch (error) {
      captureException(error)
      return null
    }
  }

  /** What Singapore's advertisements are chosen by. */
  get customTarget(): {market: string; Listing?: string} | undefined {
    // Undefined outside Singapore and for new projects. A commercial search gives its market
    // alone; others add the listing type in lower case behind "for", so a type of "RENT" becomes
    // "forrent". A missing type counts as a sale.
    const criteria = this.searchCriteria
    if (this.country !== 'sg' || criteria.getNewProject()) return undefined
    const market = criteria.getMarket() ?? SearchCriteria.MARKET_RESIDENTIAL
    if (criteria.isCommercial) return {market}
    return {market, Listing: `for${(criteria.getListingType() ?? SearchCriteria.LISTING_TYPE_SALE).toLowerCase()}`}
  }

  get isLegacyFlowSupported() {
    return this.state.isLegacyLeadFlowSupported
  }
  get isDslType1AdsEnabled() {
    return this.state.isDslType1AdsEnabled
  }
  get isPromoteExplainerLabelSupported() {
    return this.state.isExplainerLabelAvailable
  }
  get isDifferentNewLaunchBLBSupported() {
    return this.country === 'sg'
  }

  isViewAgentProfileEnabled(listing: ListingRecord) {
    return hasProfile(listing, this.state)
  }

  isVerifiedListingIntroductionWidgetShown() {
    return this.state.isVerifiedListingIntroductionWidgetViewed
  }
  setIsVerifiedListingIntroductionWidgetShown(isShown = true) {
    // The flag is kept in the app state, so it outlasts this view model and is seen by whatever
    // else reads that state.
    runInAction(() => (this.state.isVerifiedListingIntroductionWidgetViewed = isShown))
  }
  isVerifiedAgentIntroductionWidgetShown() {
    return this.state.isVerifiedAgentIntroductionWidgetViewed
  }
  setIsVerifiedAgentIntroductionWidgetShown(isShown = true) {
    runInAction(() => (this.state.isVerifiedAgentIntroductionWidgetViewed = isShown))
  }
}

/** Insights know one number of bedrooms or any; a studio counts as one. */
function bedroomCountOf(beds: string[] = []) {
  // One choice gives its number, raised to at least one: ['3'] gives 3 and ['0'] gives 1. An empty
  // list or several choices, such as ['2', '3'], give undefined, which leaves the bedrooms open.
  return beds.length === 1 ? Math.max(1, Number.parseInt(beds[0], 10)) : undefined
}
