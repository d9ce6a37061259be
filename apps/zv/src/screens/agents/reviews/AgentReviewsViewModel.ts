import {runInAction} from 'mobx'
import {Load} from '@/core/loading/Load'
import {PagedList} from '@/core/loading/PagedList'
import {succeededOr} from '@/core/network/Result'
import type {AgentRatingSummary} from '@zv/listings/agents/AgentRatingSummary'
import type {AgentRepository} from '@zv/listings/agents/AgentRepository'
import type {AgentReview} from '@zv/listings/agents/AgentReview'

interface Known {
  reviews?: readonly AgentReview[]
  agentRating?: AgentRatingSummary
}

/** All that people say of one agent. What is known already stays until the newest has come. */
export class AgentReviewsViewModel extends PagedList<AgentReview> {
  readonly rating = new Load((agentId: number | string, control) => this.repository.getAgentOverallRating({agentId}, control))

  constructor(
    private readonly repository: Pick<AgentRepository, 'getAgentReviews' | 'getAgentOverallRating'>,
    private readonly agentId: number | string,
    private readonly known: Known,
  ) {
    super()
    runInAction(() => (this.data = [...(known.reviews ?? [])]))
  }

  /** What it comes to; nothing as long as it isn't known. */
  get agentRating() {
    return this.known.agentRating ?? succeededOr(this.rating.result, undefined)
  }

  load() {
    if (!this.known.agentRating) void this.rating.start(this.agentId)
    return this.data.length ? this.refresh() : this.loadFirst()
  }

  override reset() {
    super.reset()
    this.rating.reset()
  }

  protected fetchPage(_pageNumber: number, control: AbortController) {
    return this.repository.getAgentReviews({agentId: this.agentId}, control)
  }
}
