import {BehaviorSubject} from 'rxjs'
import {injectable} from '@/core/container/injectable'
import {defaultFilter} from '@/core/storage/in-memory/assignAgentProfileDataToRecord'
import type {ActiveListingsFilter} from '@/core/storage/in-memory/tables/AgentProfileEntity'

/** What was last looked for among the homes of each agent, for as long as the app runs. */
@injectable('Singleton')
export class AgentFilters {
  private readonly filters = new Map<string, BehaviorSubject<ActiveListingsFilter>>()

  of(agentId: string): BehaviorSubject<ActiveListingsFilter> {
    const filter = this.filters.get(agentId) ?? new BehaviorSubject(defaultFilter)
    this.filters.set(agentId, filter)
    return filter
  }
}
