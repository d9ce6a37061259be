import {distinctUntilChanged, firstValueFrom, from, map, type Observable, of, switchMap} from 'rxjs'
import {AgentProfileApi} from '@/core/api/marketplace-bff/AgentProfileApi'
import {ListingsApi} from '@/core/api/marketplace-bff/ListingsApi'
import {inject, injectable} from '@/core/container/injectable'
import type {ListingAnswer} from '@/core/listing/ListingAnswer'
import type {AgentProfileData} from '@/core/storage/in-memory/AgentProfileData'
import {AgentProfileDao} from '@/core/storage/in-memory/daos/AgentProfileDao'
import type {ActiveListings, ActiveListingsFilter, AgentProfileEntity} from '@/core/storage/in-memory/tables/AgentProfileEntity'
import {rowOf, snapshotOf} from '@/core/storage/records/StoredRecord'

export type ClusterParams = ActiveListingsFilter & {sw: string; ne: string; zoom: number}

/** Homes of an agent that stand together on the map. */
export interface Cluster {
  lat: number
  lng: number
  /** Where there is but one. */
  listingId?: number
  noOfListings: number
}

const queryOf = (agentId: string, {market, ...filter}: ActiveListingsFilter) => ({
  ...filter,
  agentId,
  isCommercial: market === 'commercial',
})

/** What pages of an agent show doesn't change with what was last searched among their homes. */
function tellsTheSame(a: AgentProfileEntity, b: AgentProfileEntity) {
  const [before, after] = [rowOf(a), rowOf(b)]
  return Object.keys(after).every(field => field.startsWith('activeListings') || before[field] === after[field])
}

/** Fetches agents and keeps them as rows, which all their open pages follow. */
@injectable()
export class AgentProfileRepository {
  constructor(
    @inject(AgentProfileDao) private readonly dao: AgentProfileDao,
    @inject(AgentProfileApi) private readonly api: AgentProfileApi,
    @inject(ListingsApi) private readonly listings: ListingsApi,
  ) {}

  /** The row, once it has been fetched anew. */
  observeAgentProfile(agentId: string): Observable<AgentProfileEntity> {
    return from(this.refreshAgentProfile(agentId)).pipe(switchMap(() => this.observeRow(agentId)))
  }

  /** For pages that open above the profile: its row is there, except after a reload. */
  observeOpenProfile(agentId: string): Observable<AgentProfileEntity> {
    return from(firstValueFrom(this.dao.observeAgentProfiles())).pipe(
      switchMap(rows => (rows.some(({id}) => id === agentId) ? of(undefined) : this.refreshAgentProfile(agentId))),
      switchMap(() => this.observeRow(agentId)),
    )
  }

  private observeRow(agentId: string) {
    return this.dao.observeAgentProfile(agentId).pipe(map(snapshotOf), distinctUntilChanged(tellsTheSame))
  }

  async refreshAgentProfile(agentId: string): Promise<void> {
    const data = await this.fetchAgentProfile(agentId)
    // Nobody's page may show another one's number.
    if (String(data?.agent?.id) !== agentId) throw new Error('The service told of no agent, or of another one')
    await this.dao.upsertAgentProfile(data!)
  }

  async fetchAgentProfile(agentId: string): Promise<AgentProfileData | undefined> {
    return (await this.api.getAgentProfile({agentId})).data
  }

  async fetchAndUpdateActiveListings(agentId: string, filter: ActiveListingsFilter): Promise<ActiveListings> {
    const data: ActiveListings = await this.listings.getActiveListings(queryOf(agentId, filter))
    await this.dao.updateActiveListings(data, agentId)
    await this.dao.updateActiveListingFilter(filter, agentId)
    return data
  }

  async fetchAndUpdateActiveListingsClusters(agentId: string, params: ClusterParams): Promise<Cluster[]> {
    const data: Cluster[] = await this.listings.getActiveListingClusters({...params, ...queryOf(agentId, params)} as never)
    await this.dao.updateActiveListingFilter(params, agentId)
    return data
  }

  fetchListingDetails(listingId: string): Promise<ListingAnswer> {
    return this.listings.getListing({listingId})
  }
}
