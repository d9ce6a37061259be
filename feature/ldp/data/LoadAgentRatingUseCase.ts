/*
 * Follows the stored row of a listing to its agent and passes each rating of that agent on as a
 * success. The row is read through observeListingEntity, which neither fetches the listing nor
 * counts as a page showing it, so something else has to bring the row into the table. Outside
 * Singapore the stream completes at once without a value.
 */
import {distinctUntilChanged, EMPTY, filter, map, type Observable, switchMap} from 'rxjs'
import {BuildProfile, buildProfileId} from '@/core/config/BuildProfile'
import {inject, injectable} from '@/core/container/injectable'
import {success, type Success} from '@/core/network/Result'
import type {AgentRatingEntity} from '@/core/storage/in-memory/tables/AgentRatingEntity'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import {AgentRatingRepository} from '@/feature/agents/data/AgentRatingRepository'
import {ListingRepository} from './ListingRepository'

/** What people think of the agent of a stored listing. Only Singapore asks them. */
@injectable()
export class LoadAgentRatingUseCase extends ObservableUseCase<[listingId: string], Success<AgentRatingEntity>> {
  constructor(
    @inject(ListingRepository) private readonly listings: ListingRepository,
    @inject(AgentRatingRepository) private readonly ratings: AgentRatingRepository,
    @inject(buildProfileId) private readonly buildProfile: BuildProfile,
  ) {
    super()
  }

  execute(listingId: string): Observable<Success<AgentRatingEntity>> {
    if (this.buildProfile !== BuildProfile.Singapore) return EMPTY
    // A row written again with the same agent keeps the running rating, while another agent's id
    // ends it and starts the new one. Rows whose agent is null are passed over.
    return this.listings.observeListingEntity(listingId).pipe(
      map(({agentId}) => agentId),
      filter(agentId => agentId !== null),
      distinctUntilChanged(),
      switchMap(agentId => this.ratings.observeAgentRating(String(agentId))),
      map(rating => success(rating)),
    )
  }

  onException(error: unknown, report: Report, listingId: string) {
    report(error, {listingId})
  }
}
