/*
 * Follows an agent's rating and wraps each value in a success. Loading is never given, which the
 * type tells by Success in place of Result, so a page has to cope with having no value until the
 * first rating arrives.
 */
import {map, type Observable} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {success, type Success} from '@/core/network/Result'
import type {AgentRatingEntity} from '@/core/storage/in-memory/tables/AgentRatingEntity'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import {AgentRatingRepository} from './AgentRatingRepository'

@injectable()
export class LoadAgentRatingUseCase extends ObservableUseCase<[agentId: string], Success<AgentRatingEntity>> {
  constructor(@inject(AgentRatingRepository) private readonly ratings: AgentRatingRepository) {
    super()
  }

  execute(agentId: string): Observable<Success<AgentRatingEntity>> {
    return this.ratings.observeAgentRating(agentId).pipe(map(rating => success(rating)))
  }

  onException(error: unknown, report: Report, id: string) {
    report(error, {id})
  }
}
