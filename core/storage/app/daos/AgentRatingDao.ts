/*
 * Follows and stores agent ratings through the database it is given. Two observables watch the
 * records of one id, and writes go through an upsert keyed by the same id.
 */
import {inject, injectable} from 'inversify'
import type {Observable} from 'rxjs'
import type {Builder} from '../../records/StoredRecord'
import {NonPersistentDatabase} from '../NonPersistentDatabase'
import {AgentRatingEntity} from '../tables/AgentRatingEntity'

@injectable('Singleton')
export class AgentRatingDao {
  constructor(@inject(NonPersistentDatabase) private readonly database: NonPersistentDatabase) {}

  observeAgentIdCount(id: string): Observable<number> {
    return this.database.table(AgentRatingEntity).observeThrottledCount({id})
  }

  /** Fails when the rating is not stored. */
  observeAgentRating(id: string): Observable<AgentRatingEntity> {
    return this.database.table(AgentRatingEntity).observeRecord(id)
  }

  /**
   * One item goes in, so the first change is the only one, and its record is handed back.
   */
  async upsert(id: string, builder: Builder<AgentRatingEntity>): Promise<AgentRatingEntity> {
    const [{record}] = await this.database.upsert(AgentRatingEntity, [{id, builder}])
    return record
  }
}
