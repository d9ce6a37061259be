/*
 * Stores renter profiles by id and lets callers follow one of them. The record can be followed
 * only once it is stored, while its count can be watched before that.
 */
import type {Observable} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import type {Builder} from '../../records/StoredRecord'
import {NonPersistentDatabase} from '../NonPersistentDatabase'
import {RenterProfileEntity} from '../tables/RenterProfileEntity'

@injectable('Singleton')
export class RenterProfileDao {
  constructor(@inject(NonPersistentDatabase) private readonly database: NonPersistentDatabase) {}

  private get profiles() {
    return this.database.table(RenterProfileEntity)
  }

  observeRenterProfileCount(id: string): Observable<number> {
    return this.profiles.observeCount({id})
  }

  /** Fails when the profile is not stored. */
  observeRenterProfile(id: string): Observable<RenterProfileEntity> {
    return this.profiles.observeRecord(id)
  }

  async upsert(id: string, builder: Builder<RenterProfileEntity>): Promise<RenterProfileEntity> {
    // One entry goes in, so the first change holds the record, whether it was created or updated.
    const [{record}] = await this.profiles.upsert([{id, builder}])
    return record
  }
}
