/*
 * Fetches an agent's profile from the marketplace service and hands over the answer with its
 * `data` wrapper.
 */
import {inject, injectable} from '@/core/container/injectable'
import {HttpClient} from '@/core/network/HttpClient'
import {marketplaceBffApiClientId} from './marketplaceBffService'

@injectable('Transient')
export class AgentProfileApi {
  constructor(@inject(marketplaceBffApiClientId) private readonly client: HttpClient) {}

  /** The service keeps the agents of all markets under Singapore. */
  getAgentProfile({agentId}: {agentId: string | number}) {
    // The region is fixed and doesn't follow the build: `th` asks with `sg` too.
    const searchParams = {region: 'sg', marketplace: 'zv'}
    return this.client.get(`bff/agent-profile/${encodeURIComponent(agentId)}`, {searchParams}).json<{data: any}>()
  }
}
