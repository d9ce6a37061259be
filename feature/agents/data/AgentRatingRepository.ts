/*
 * Serves an agent's rating from the in-memory table and fills the table from the service when it
 * counts nothing for that agent. The count is read first, then comes the fetch if it is needed,
 * and then the row is followed. A fetched answer thus reaches the caller through the table and not
 * directly.
 */
import {from, type Observable, of, switchMap, take} from 'rxjs'
import {PublicAnswersAggregationApi} from '@/core/api/agent-performance-feedback/PublicAnswersAggregationApi'
import {inject, injectable} from '@/core/container/injectable'
import {AgentRatingDao} from '@/core/storage/in-memory/daos/AgentRatingDao'
import type {AgentRatingEntity} from '@/core/storage/in-memory/tables/AgentRatingEntity'

/** What people think of agents; fetched once a run for each. */
@injectable()
export class AgentRatingRepository {
  constructor(
    @inject(PublicAnswersAggregationApi) private readonly api: PublicAnswersAggregationApi,
    @inject(AgentRatingDao) private readonly dao: AgentRatingDao,
  ) {}

  observeAgentRating(agentId: string): Observable<AgentRatingEntity> {
    // take(1) keeps the upsert in fetch from bringing a second count, which would restart the
    // observation of the row.
    return this.dao.observeAgentIdCount(agentId).pipe(
      take(1),
      switchMap(count => (count ? of(undefined) : from(this.fetch(agentId)))),
      switchMap(() => this.dao.observeAgentRating(agentId)),
    )
  }

  private async fetch(agentId: string) {
    // An answer without featureListing leaves the four qualities undefined instead of throwing.
    const {averageRating, totalRating, ratingSplit, featureListing = {}} = (await this.api.getAgentRating(agentId)).responseData
    await this.dao.upsert(agentId, rating =>
      rating.assign({
        averageRating,
        totalRating,
        ratingSplit,
        serviceQuality: featureListing['Service Quality'],
        knowledgeExpertise: featureListing['Knowledge and Expertise'],
        marketingNegotiationSkills: featureListing['Marketing and Negotiation Skills'],
        reliability: featureListing.Reliability,
      }),
    )
  }
}
