/*
 * Gives Loading, then the agent's row as a success, and again when the row changes. Changes to the
 * active listings alone don't come through, since the repository drops them.
 */
import {map, type Observable, startWith} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {Loading, type Result, success} from '@/core/network/Result'
import type {AgentProfileEntity} from '@/core/storage/in-memory/tables/AgentProfileEntity'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import {AgentProfileRepository} from './AgentProfileRepository'

/** `isOpen`: the agent's profile lies below, so that nothing has to be fetched. */
@injectable()
export class LoadAgentProfileUseCase extends ObservableUseCase<[agentId: string, isOpen?: boolean], Result<AgentProfileEntity>> {
  constructor(@inject(AgentProfileRepository) private readonly repository: AgentProfileRepository) {
    super()
  }

  execute(agentId: string, isOpen = false): Observable<Result<AgentProfileEntity>> {
    // Without isOpen the request goes out on this call and not on subscription, because the
    // repository starts it while it builds the stream.
    return (isOpen ? this.repository.observeOpenProfile(agentId) : this.repository.observeAgentProfile(agentId)).pipe(
      map(agent => success(agent)),
      startWith(Loading),
    )
  }

  onException(error: unknown, report: Report, id: string) {
    report(error, {id})
  }
}
