/*
 * Turns one fetch of an agent's map clusters into a stream: Loading first, then the clusters as a
 * success. A failed fetch isn't caught in execute, it leaves as an error of the stream.
 */
import {defer, map, type Observable, startWith} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {Loading, type Result, success} from '@/core/network/Result'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import {AgentProfileRepository, type Cluster, type ClusterParams} from './AgentProfileRepository'

@injectable()
export class ActiveListingClustersUseCase extends ObservableUseCase<[agentId: string, params: ClusterParams], Result<Cluster[]>> {
  constructor(@inject(AgentProfileRepository) private readonly repository: AgentProfileRepository) {
    super()
  }

  execute(agentId: string, params: ClusterParams): Observable<Result<Cluster[]>> {
    // defer puts the request off until somebody subscribes and sends a new one for each
    // subscription.
    return defer(() => this.repository.fetchAndUpdateActiveListingsClusters(agentId, params)).pipe(
      map(clusters => success(clusters)),
      startWith(Loading),
    )
  }

  onException(error: unknown, report: Report, id: string) {
    report(error, {id})
  }
}
