/*
 * Fetches an agent's profile anew and tells how that fares: Loading, then a success without data.
 * The profile itself reaches open pages through the stored row.
 */
import {defer, map, type Observable, startWith} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {Loading, type Result, success} from '@/core/network/Result'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import {AgentProfileRepository} from './AgentProfileRepository'

@injectable()
export class RefreshAgentProfileUseCase extends ObservableUseCase<[agentId: string], Result<undefined>> {
  constructor(@inject(AgentProfileRepository) private readonly repository: AgentProfileRepository) {
    super()
  }

  execute(agentId: string): Observable<Result<undefined>> {
    // An answer with another agent's id rejects before the row is written, so no success follows.
    return defer(() => this.repository.refreshAgentProfile(agentId)).pipe(
      map(() => success()),
      startWith(Loading),
    )
  }

  onException(error: unknown, report: Report, id: string) {
    report(error, {id})
  }
}
