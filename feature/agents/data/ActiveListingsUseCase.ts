/*
 * Fetches an agent's active listings for a filter and tells of it as Loading, then success. The
 * repository writes the listings and the filter to the agent's row before its promise resolves, so
 * the success comes after both writes.
 */
import {defer, map, type Observable, startWith} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {Loading, type Result, success} from '@/core/network/Result'
import type {ActiveListings, ActiveListingsFilter} from '@/core/storage/in-memory/tables/AgentProfileEntity'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import {AgentProfileRepository} from './AgentProfileRepository'

@injectable()
export class ActiveListingsUseCase extends ObservableUseCase<[agentId: string, filter: ActiveListingsFilter], Result<ActiveListings>> {
  constructor(@inject(AgentProfileRepository) private readonly repository: AgentProfileRepository) {
    super()
  }

  execute(agentId: string, filter: ActiveListingsFilter): Observable<Result<ActiveListings>> {
    // Without defer the request would go out on the call of execute, even if nobody subscribed.
    return defer(() => this.repository.fetchAndUpdateActiveListings(agentId, filter)).pipe(
      map(listings => success(listings)),
      startWith(Loading),
    )
  }

  onException(error: unknown, report: Report, id: string) {
    report(error, {id})
  }
}
