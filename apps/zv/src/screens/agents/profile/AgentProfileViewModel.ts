/*
 * Loads and keeps what an agent's page shows. open() starts the profile, and once that has arrived
 * loadMore() starts the video, rating and reviews as far as they apply to this agent. Homes are
 * loaded apart, when a section asks for a market and intent through homesOf(). The getters turn
 * results into plain values for observers, and leave() ends the visit by resetting the loads.
 */
import {computed, makeObservable} from 'mobx'
import {Load} from '@/core/loading/Load'
import {succeededOr} from '@/core/network/Result'
import type {AppState} from '@/core/older/AppState'
import {GuardDataService} from '@zv/base/services/GuardDataService'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {ListingProducts} from '@zv/criteria/searchParams'
import type {AgentMarket, AgentProfile, Intent} from '@zv/listings/agents/AgentProfile'
import type {AgentRepository} from '@zv/listings/agents/AgentRepository'
import type {ListingsRepository} from '@zv/listings/ListingsRepository'
import {searchOfAgent} from './searchOfAgent'

interface Dependencies {
  appState: Pick<AppState, 'locale' | 'isARREnabled'>
  agentRepository: Pick<AgentRepository, 'getAgentProfileInfo' | 'getAgentOverallRating' | 'getAgentReviews' | 'getVideo' | 'share'>
  listingsRepository: Pick<ListingsRepository, 'fetchListings'>
}

/** All that one visit to an agent's page shows. Each visit has its own, so that no late answer reaches the page of somebody else. */
export class AgentProfileViewModel {
  /**
   * The functions read this.dependencies only when a load runs, so it doesn't matter if the fields
   * are set up before the constructor's parameter is stored.
   */
  readonly profile = new Load((agentId: number | string, control) =>
    this.dependencies.agentRepository.getAgentProfileInfo({agentId}, control),
  )
  readonly rating = new Load((agentId: number, control) => this.dependencies.agentRepository.getAgentOverallRating({agentId}, control))
  readonly video = new Load((url: string, control) => this.dependencies.agentRepository.getVideo(url, control))
  readonly reviews = new Load((agentId: number, control) => this.dependencies.agentRepository.getAgentReviews({agentId}, control))
  private readonly guardData = new GuardDataService()
  /**
   * Keyed by market and intent, as in "residential sale". The agent isn't part of the key, so one
   * view model may serve only one agent.
   */
  private readonly homes = new Map<string, Load<SearchCriteria, Awaited<ReturnType<ListingsRepository['fetchListings']>>>>()

  constructor(private readonly dependencies: Dependencies) {
    makeObservable(this, {data: computed, agentRating: computed, allReviews: computed})
  }

  get data(): AgentProfile | undefined {
    return succeededOr(this.profile.result, undefined)
  }
  /** Nothing as long as it isn't known. */
  get agentRating() {
    return succeededOr(this.rating.result, undefined)
  }
  /**
   * Empty while the reviews are on their way, if they failed, and for agents that aren't rated.
   */
  get allReviews() {
    return succeededOr(this.reviews.result, undefined)?.items ?? []
  }

  /** Companies aren't rated, and not every market rates at all. */
  isRated({isCorporateAgent}: AgentProfile) {
    return this.dependencies.appState.isARREnabled && !isCorporateAgent
  }

  /** What is known of an agent besides depends on who it is. */
  open(agentId: number | string) {
    void this.profile.start(agentId)
    void this.guardData.guard(
      () => this.data !== undefined,
      () => this.loadMore(this.data!),
    )
  }

  /**
   * A company with a video gets the video and nothing else, since rating and reviews come after
   * the test.
   */
  private loadMore(profile: AgentProfile) {
    if (profile.personalVideo) void this.video.start(profile.personalVideo)
    if (!this.isRated(profile)) return
    void this.rating.start(profile.agentId)
    void this.reviews.start(profile.agentId)
  }

  /** The first of those homes. They are asked for once. */
  homesOf(agentId: number, market: AgentMarket, intent: Intent) {
    const key = `${market} ${intent}`
    const known = this.homes.get(key)
    if (known) return known
    const {locale} = this.dependencies.appState
    const homes = new Load((criteria: SearchCriteria, abortController) =>
      this.dependencies.listingsRepository.fetchListings({
        pageNumber: 1,
        searchCriteriaParam: criteria.toSearchCriteriaParam({locale}),
        products: [ListingProducts.OrganicListing],
        requestOptions: {abortController},
      }),
    )
    // Kept before it starts, and kept if it fails, so a later call gets this same load and starts
    // no second one.
    this.homes.set(key, homes)
    void homes.start(searchOfAgent(agentId, {market, intent, locale}))
    return homes
  }

  share() {
    return this.data && this.dependencies.agentRepository.share(this.data)
  }

  /** Nothing that is still on its way arrives. */
  leave() {
    this.guardData.clear()
    // The loads of homes come from the map; a new Load field has to be added to this list by hand.
    for (const load of [this.profile, this.rating, this.reviews, this.video, ...this.homes.values()]) load.reset()
  }
}
