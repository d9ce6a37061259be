/*
 * Stores users by id, follows them and deletes them. The count can be watched before a user
 * exists; the record itself must be stored first.
 */
import type {Observable} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import type {Builder} from '../../records/StoredRecord'
import {NonPersistentDatabase} from '../NonPersistentDatabase'
import {UserEntity} from '../tables/UserEntity'

@injectable('Singleton')
export class UserDao {
  constructor(@inject(NonPersistentDatabase) private readonly database: NonPersistentDatabase) {}

  private get users() {
    return this.database.table(UserEntity)
  }

  observeUserCount(id: string): Observable<number> {
    return this.users.observeCount({id})
  }

  /** Fails when the user is not stored. */
  observeUser(id: string): Observable<UserEntity> {
    return this.users.observeRecord(id)
  }

  async upsert(id: string, builder: Builder<UserEntity>): Promise<UserEntity> {
    // A single entry gives a single change, which carries the stored record.
    const [{record}] = await this.users.upsert([{id, builder}])
    return record
  }

  /** Fails when the user is not stored. */
  delete(id: string): Promise<void> {
    // The lookup is awaited before the batch is called, so a missing user rejects the write with
    // nothing deleted.
    return this.users.write(async batch => batch([this.users.prepareDelete(await this.users.find(id))]))
  }
}
