/*
 * Stores agent profiles from their answers and lets callers follow them. Two helpers serve the
 * inserts and upserts: one takes the id from the agent, the other wraps the answer in a builder
 * that fills the record. The methods for a single profile hand a list of one to those for many.
 * Active listings and their filter are set separately on a stored profile, so the profile has to
 * come first.
 */
import type {Observable} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import type {Draft} from '../../records/StoredRecord'
import type {AgentProfileData} from '../AgentProfileData'
import {assignAgentProfileDataToRecord} from '../assignAgentProfileDataToRecord'
import {NonPersistentDatabase} from '../NonPersistentDatabase'
import {AgentProfileEntity, type ActiveListingsFilter} from '../tables/AgentProfileEntity'
import {countUpserts, type UpsertCounts} from './upsertCounts'

type AgentId = number | string

/**
 * The answer has a number where the table's ids are text: agent 42 is stored as '42'. The updates
 * below convert their argument the same way, or they would miss the record.
 */
const idOf = ({agent}: AgentProfileData) => String(agent.id)
const fillFrom = (agentProfileData: AgentProfileData) => (record: Draft<AgentProfileEntity>) =>
  assignAgentProfileDataToRecord({record, agentProfileData})

@injectable('Singleton')
export class AgentProfileDao {
  constructor(@inject(NonPersistentDatabase) private readonly database: NonPersistentDatabase) {}

  private get profiles() {
    return this.database.table(AgentProfileEntity)
  }

  observeAgentProfiles(): Observable<AgentProfileEntity[]> {
    return this.profiles.observe()
  }

  observeAgentProfilesCount(): Observable<number> {
    return this.profiles.observeThrottledCount()
  }

  /** Fails when the profile is not stored. */
  observeAgentProfile(id: string): Observable<AgentProfileEntity> {
    return this.profiles.observeRecord(id)
  }

  async insertAgentProfile(data: AgentProfileData): Promise<void> {
    await this.insertAgentProfiles([data])
  }

  /**
   * All records are prepared first and written as one batch; they come back in the order of the
   * list.
   */
  insertAgentProfiles(list: readonly AgentProfileData[]): Promise<AgentProfileEntity[]> {
    return this.profiles.write(async batch => {
      const changes = list.map(data => this.profiles.prepareCreate(fillFrom(data), idOf(data)))
      await batch(changes)
      return changes.map(({record}) => record)
    })
  }

  async upsertAgentProfile(data: AgentProfileData): Promise<void> {
    await this.upsertAgentProfiles([data])
  }

  /**
   * An upsert also puts the default filter back, so any other filter has to be set after it.
   */
  async upsertAgentProfiles(list: readonly AgentProfileData[]): Promise<UpsertCounts> {
    const items = list.map(data => ({id: idOf(data), builder: fillFrom(data)}))
    return countUpserts(await this.profiles.upsert(items))
  }

  /** Does nothing for an agent who is not stored, as does the next one. */
  updateActiveListings(activeListings: AgentProfileEntity['activeListings'], agentId: AgentId): Promise<void> {
    return this.profiles.updateStored(String(agentId), draft => draft.assign({activeListings}))
  }

  updateActiveListingFilter(activeListingsFilter: ActiveListingsFilter, agentId: AgentId): Promise<void> {
    return this.profiles.updateStored(String(agentId), draft => draft.assign({activeListingsFilter}))
  }
}
