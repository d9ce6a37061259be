import {runInAction} from 'mobx'
import {PagedList} from '@/core/loading/PagedList'
import type {AgentRepository} from '@zv/listings/agents/AgentRepository'
import type {AgentReview} from '@zv/listings/agents/AgentReview'

/** All that people say of one agent. What is known already stays until the newest has come. */
export class AgentReviewsViewModel extends PagedList<AgentReview> {
  constructor(
    private readonly repository: Pick<AgentRepository, 'getAgentReviews'>,
    private readonly agentId: number | string,
    known: readonly AgentReview[] = [],
  ) {
    super()
    runInAction(() => (this.data = [...known]))
  }

  load() {
    return this.data.length ? this.refresh() : this.loadFirst()
  }

  protected fetchPage(_pageNumber: number, control: AbortController) {
    return this.repository.getAgentReviews({agentId: this.agentId}, control)
  }
}
