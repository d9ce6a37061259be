/*
 * Keeps agent ratings in the in-memory database. Callers follow a rating, or the count of records
 * with its id, and write through an upsert under that same id, all on the one table behind the
 * private getter.
 */
import type {Observable} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import type {Builder} from '../../records/StoredRecord'
import {NonPersistentDatabase} from '../NonPersistentDatabase'
import {AgentRatingEntity} from '../tables/AgentRatingEntity'

@injectable('Singleton')
export class AgentRatingDao {
  constructor(@inject(NonPersistentDatabase) private readonly database: NonPersistentDatabase) {}

  private get ratings() {
    return this.database.table(AgentRatingEntity)
  }

  observeAgentIdCount(id: string): Observable<number> {
    return this.ratings.observeThrottledCount({id})
  }

  /** Fails when the rating is not stored. */
  observeAgentRating(id: string): Observable<AgentRatingEntity> {
    return this.ratings.observeRecord(id)
  }

  /**
   * The list holds a single item, so its change is the first and only one.
   */
  async upsert(id: string, builder: Builder<AgentRatingEntity>): Promise<AgentRatingEntity> {
    const [{record}] = await this.ratings.upsert([{id, builder}])
    return record
  }
}
