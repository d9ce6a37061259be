import {action, makeObservable, observable, observableRef, onBecomeObserved, onBecomeUnobserved, reaction, runInAction} from 'mobx'
import type {AppState} from '@/core/older/AppState'
import {FetchInfo} from '@/core/older/FetchInfo'
import {UNKNOWN_ERROR_MESSAGE} from '@/core/older/network/errorRecords'
import type {RequestOptions} from '@/core/older/network/NetworkService'
import type {Result} from '@/core/older/network/OlderResult'
import {captureException} from '@/core/report/captureException'
import {type Geolocation, geolocation} from '@/platform/location'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {BaseSearchResultsViewModel, type OnAnswer, type ResultsDependencies} from './BaseSearchResultsViewModel'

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

export interface ProjectInsights {
  fetchProjectInsights(request: {
    projectId: string
    intent?: string
    bedroom?: number
    requestOptions?: RequestOptions
  }): Promise<Result<unknown>>
}

export interface SearchResultsDependencies extends ResultsDependencies<ResultsState> {
  agentRepository: AgentProfiles
  geolocationService?: Geolocation
  projectInsightsRepository?: ProjectInsights
}

/** The results screen of any search, also that of one agent's listings. */
export class SearchResultsViewModel extends BaseSearchResultsViewModel {
  agentProfile: {agentName?: string} | null = null
  projectInsightsResponse: unknown = undefined
  readonly projectInsightsFetchInfo = new FetchInfo()
  /** Insight cards that were reported for the insights on screen. */
  readonly trackedSnippetCards = observable.array<string>()
  private projectInsightsRequest = new AbortController()
  private readonly state: ResultsState
  private readonly agentRepository: AgentProfiles
  private readonly geolocationService: Geolocation
  private readonly projectInsightsRepository?: ProjectInsights

  constructor(dependencies: SearchResultsDependencies) {
    super(dependencies)
    this.state = dependencies.appState
    this.agentRepository = dependencies.agentRepository
    this.geolocationService = dependencies.geolocationService ?? geolocation
    this.projectInsightsRepository = dependencies.projectInsightsRepository
    makeObservable(this, {
      agentProfile: observableRef,
      projectInsightsResponse: observableRef,
      setAgentData: action,
      setProjectInsights: action,
    })
    this.followSavedItems(dependencies.hiddenPropertiesViewModel)
  }

  /** As long as a screen shows the list, so that a closed one can be let go. */
  private followSavedItems(hiddenProperties: ResultsDependencies['hiddenPropertiesViewModel']) {
    let stop = () => {}
    onBecomeObserved(this, 'data', () => {
      stop = reaction(
        () => hiddenProperties.isLoadNeeded,
        isLoadNeeded => void (isLoadNeeded && this.syncListings()),
      )
    })
    onBecomeUnobserved(this, 'data', () => stop())
  }

  loadData(onAnswer?: OnAnswer) {
    return this.loadPage(
      searchCriteriaParam => this.listingsRepository.fetchListings({pageNumber: this.pageNumber, searchCriteriaParam}),
      onAnswer,
    )
  }

  override clearData() {
    super.clearData()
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
  getProjectInsightsData() {
    return this.projectInsightsResponse
  }
  setProjectInsights(response: unknown) {
    this.projectInsightsResponse = response
  }

  /** What is known of the project whose homes are searched. */
  async loadProjectInsights() {
    if (!this.isProjectInsightsEnabled || !this.projectInsightsRepository) return
    this.projectInsightsRequest.abort()
    const projectId = this.getProjectId()
    if (!projectId) return this.setProjectInsights(undefined)

    const abortController = new AbortController()
    this.projectInsightsRequest = abortController
    this.projectInsightsFetchInfo.startLoading()
    runInAction(() => this.trackedSnippetCards.clear())
    const finish = (response: unknown, error?: unknown) => {
      // The answer of a request that a newer one has replaced says nothing of the project on screen.
      if (abortController.signal.aborted) return
      this.setProjectInsights(response)
      this.projectInsightsFetchInfo.endLoading(error)
    }
    try {
      const result = await this.projectInsightsRepository.fetchProjectInsights({
        projectId: String(projectId),
        intent: this.searchCriteria.getListingType(),
        bedroom: bedroomCountOf(this.searchCriteria.getBeds()),
        requestOptions: {abortController},
      })
      if (result.isSuccessful) finish(result.data)
      else finish(undefined, result.data.message || UNKNOWN_ERROR_MESSAGE)
    } catch (error) {
      finish(undefined, error)
    }
  }

  setAgentData(profile: {agentName?: string} | null) {
    this.agentProfile = profile
  }

  async loadAgentProfile() {
    const agentId = this.searchCriteria.getAgentId()
    if (!agentId) return
    try {
      const result = await this.agentRepository.getAgentProfileInfo({agentId})
      if (result.isSuccessful) this.setAgentData(result.data)
    } catch (error) {
      captureException(error, {extras: {agentId}})
    }
  }

  /** Null when the position can't be had. */
  async getCurrentPosition() {
    try {
      return await this.geolocationService.currentPosition()
    } catch (error) {
      captureException(error)
      return null
    }
  }

  /** What Singapore's advertisements are chosen by. */
  get customTarget(): {market: string; Listing?: string} | undefined {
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
  get doneSyncListing() {
    return !this.isSyncingListings
  }

  isViewAgentProfileEnabled({agent, isDeveloperProject, isCorporateListing}: ListingRecord) {
    if (!agent || isDeveloperProject) return false
    return (this.state.isARREnabled && !isCorporateListing) || Boolean(agent.shouldShowAgentProfile)
  }

  isVerifiedListingIntroductionWidgetShown() {
    return this.state.isVerifiedListingIntroductionWidgetViewed
  }
  setIsVerifiedListingIntroductionWidgetShown(isShown = true) {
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
  return beds.length === 1 ? Math.max(1, Number(beds[0].split(',')[0])) : undefined
}
