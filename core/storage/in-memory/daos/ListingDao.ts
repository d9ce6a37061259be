/*
 * Gives access to the listings held in memory: watching, counting, inserting, upserting, deleting
 * and amending them. For inserts and upserts the caller's builder decides what goes into a record,
 * and this class only passes it on. Inserts give the table no id of their own, whereas upserts
 * name it beside the builder. Ids are text in the table, so methods that accept numbers convert
 * them first.
 */
import type {Observable} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import type {Builder} from '../../records/StoredRecord'
import {NonPersistentDatabase} from '../NonPersistentDatabase'
import {ListingEntity} from '../tables/ListingEntity'
import {countUpserts, type UpsertCounts} from './upsertCounts'

@injectable('Singleton')
export class ListingDao {
  constructor(@inject(NonPersistentDatabase) private readonly database: NonPersistentDatabase) {}

  private get listings() {
    return this.database.table(ListingEntity)
  }

  observeListings(): Observable<ListingEntity[]> {
    return this.listings.observe()
  }

  observeListingsCount(): Observable<number> {
    return this.listings.observeThrottledCount()
  }

  observeListingIdCount(id: string): Observable<number> {
    return this.listings.observeThrottledCount({id})
  }

  /** Fails when the listing is not stored. */
  observeListing(id: string): Observable<ListingEntity> {
    return this.listings.observeRecord(id)
  }

  /** The builder sets the record's id. */
  async insertListing(builder: Builder<ListingEntity>): Promise<void> {
    await this.insertListings(builder)
  }

  /**
   * Each builder makes one record and must set its id, as prepareCreate is given none. Records
   * come back in the order of the builders.
   */
  insertListings(...builders: Builder<ListingEntity>[]): Promise<ListingEntity[]> {
    return this.listings.write(async batch => {
      const changes = builders.map(builder => this.listings.prepareCreate(builder))
      await batch(changes)
      return changes.map(({record}) => record)
    })
  }

  async upsertListing(id: string, builder: Builder<ListingEntity>): Promise<void> {
    await this.listings.upsert([{id, builder}])
  }

  /**
   * The same builder serves all items, so it must not carry values that belong to one listing
   * only. Item 7 is stored as '7'.
   */
  async upsertListings(items: readonly {id: string | number}[], builder: Builder<ListingEntity>): Promise<UpsertCounts> {
    const changes = await this.listings.upsert(items.map(({id}) => ({id: String(id), builder})))
    return countUpserts(changes)
  }

  /** Does nothing for a listing that is not stored. */
  deleteListing(id: string): Promise<void> {
    // The match is fetched within the write; without one, the batch is empty.
    return this.listings.write(async batch => batch((await this.listings.fetch({id})).map(record => this.listings.prepareDelete(record))))
  }

  /** Does nothing for a listing that is not stored. */
  insertInterestRate({id}: {id: string | number}, interestRate: number): Promise<void> {
    return this.listings.updateStored(String(id), draft => draft.assign({interestRate}))
  }
}
