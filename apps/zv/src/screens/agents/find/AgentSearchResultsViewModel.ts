/*
 * Pages through the agents of one search and adds their ratings afterwards. search stores the
 * criteria before it calls loadFirst, because fetchPage reads them from the field; takePage then
 * keeps the agents not yet listed and starts rating them without holding the page back.
 */
import {runInAction} from 'mobx'
import {type Page, PagedList} from '@/core/loading/PagedList'
import type {Agent} from '@zv/listings/agents/Agent'
import type {AgentRepository} from '@zv/listings/agents/AgentRepository'
import type {AgentSearchCriteria} from '@zv/listings/agents/AgentSearchCriteria'
import {ratingsOf, type RatingsService} from '@zv/listings/agents/ratings'

/** The agents that one search finds. */
export class AgentSearchResultsViewModel extends PagedList<Agent> {
  private criteria: AgentSearchCriteria = {}

  constructor(
    private readonly repository: Pick<AgentRepository, 'search'>,
    private readonly ratings: RatingsService,
  ) {
    super()
  }

  search(criteria: AgentSearchCriteria) {
    this.criteria = criteria
    return this.loadFirst()
  }

  protected fetchPage(pageNumber: number, control: AbortController) {
    return this.repository.search(this.criteria, pageNumber, control)
  }

  protected override takePage({items, ...page}: Page<Agent>, pageNumber: number) {
    // Page 1 begins a new list, so nothing counts as known. add returns the set, which is truthy,
    // so repeats within one page are dropped too. With agents 0 and 1 listed, a page of 1 and 2
    // adds just 2.
    const known = new Set(pageNumber === 1 ? [] : this.data.map(({agentId}) => agentId))
    // The list moves while people read it, and an agent comes twice.
    const fresh = items.filter(({agentId}) => !known.has(agentId) && known.add(agentId))
    // The totals of the page pass through unchanged, so dropped repeats do not lower them.
    super.takePage({...page, items: fresh}, pageNumber)
    void this.rate(fresh)
  }

  private async rate(agents: Agent[]) {
    const ratings = await ratingsOf(
      this.ratings,
      agents.map(({agentId}) => agentId),
    )
    // Runs after an await and so needs its own action. It maps over the list as it is by now:
    // ratings of agents no longer in it are ignored, and agents without a rating stay the same
    // objects.
    runInAction(() => {
      this.data = this.data.map(agent => (ratings[agent.agentId] ? {...agent, rating: ratings[agent.agentId]} : agent))
    })
  }
}
