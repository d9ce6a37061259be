/*
 * Keeps the answers to past-transaction requests in the non-persistent database, one record for
 * each request key. A caller builds the key with requestKey, stores the answer with that key as
 * its requestParamsHash, and follows the record or its count by the same key.
 */
import type {Observable} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import type {Fields} from '../../records/StoredRecord'
import {NonPersistentDatabase} from '../NonPersistentDatabase'
import {PastTransactionsEntity} from '../tables/PastTransactionsEntity'

/** The key of a request: the same for the same parameters, whatever their order. */
export function requestKey(params: Record<string, unknown>): string {
  // Only the outer names are sorted; a nested {d: 1, c: 2} goes into the key in its own order.
  const sorted = Object.entries(params).sort(([a], [b]) => (a < b ? -1 : 1))
  return JSON.stringify(Object.fromEntries(sorted))
}

@injectable('Singleton')
export class PastTransactionsDao {
  constructor(@inject(NonPersistentDatabase) private readonly database: NonPersistentDatabase) {}

  private get answers() {
    return this.database.table(PastTransactionsEntity)
  }

  async upsertPastTransactions(answer: Fields<PastTransactionsEntity> & {requestParamsHash: string}): Promise<void> {
    // The hash becomes the record's id, so a later answer to the same request updates the first
    // one.
    await this.answers.upsert([{id: answer.requestParamsHash, builder: draft => draft.assign(answer)}])
  }

  observePastTransactionsCount(key: string): Observable<number> {
    return this.answers.observeThrottledCount({id: key})
  }

  /** Fails when the request's answer is not stored. */
  observePastTransactions(key: string): Observable<PastTransactionsEntity> {
    return this.answers.observeRecord(key)
  }
}
