/*
 * Keeps the listings a user has hidden, and answers whether, how many and which. Hiding, restoring
 * and changing the reason find the user's record for the listing inside a write and then act on
 * it, while takeOver brings the whole set in line with a list from the service. Listing ids may
 * come in as text but are stored as numbers, so lookups by listing convert them first.
 */
import {map, type Observable} from 'rxjs'
import type {HiddenListing} from '@/core/change-streams/changeStreams'
import {inject, injectable} from '@/core/container/injectable'
import {NonPersistentDatabase} from '../NonPersistentDatabase'
import {ListingHideEntity, type HiddenReason} from '../tables/ListingHideEntity'

type ListingId = number | string

/** A user has one record at most for each listing. */
@injectable()
export class ListingHideDao {
  constructor(@inject(NonPersistentDatabase) private readonly database: NonPersistentDatabase) {}

  private get hides() {
    return this.database.table(ListingHideEntity)
  }

  async isListingHidden(listingId: ListingId, userId: string): Promise<boolean> {
    return (await this.find(listingId, userId)) !== undefined
  }

  /** 0 while the listing is not hidden. */
  observeListingHiddenStatus(listingId: ListingId, userId: string): Observable<number> {
    return this.hides.observeCount({listingId: Number(listingId), userId})
  }

  getHiddenListingsCount(userId: string): Promise<number> {
    return this.hides.count({userId})
  }

  /** The user's hidden listings: now, and whenever one joins or leaves them. */
  observeListingIds(userId: string): Observable<ReadonlySet<number>> {
    return this.hides.observe({userId}).pipe(map(hidden => new Set(hidden.map(({listingId}) => listingId))))
  }

  /** Has what the service has, but for the listings that were changed since it was asked. */
  takeOver(userId: string, hidden: readonly HiddenListing[], changed: ReadonlySet<number>): Promise<HiddenListing[]> {
    // With 1, 2 and 3 stored, 2, 4 and 5 told, and 3 and 5 changed meanwhile: 1 is deleted, 2
    // takes the told createdOn, 3 stays, 4 is created and 5 is left out. The answer is then 2, 3
    // and 4, read again after the batch.
    return this.hides.write(async batch => {
      const known = new Map((await this.hides.fetch({userId})).map(record => [record.listingId, record]))
      const told = new Set(hidden.map(({id}) => id))
      const gone = [...known.values()].filter(({listingId}) => !told.has(listingId) && !changed.has(listingId))
      const kept = hidden.flatMap(({id, createdOn}) => {
        const record = known.get(id)
        if (record) return this.hides.prepareUpdate(record, draft => draft.assign({createdOn}))
        // An id that was changed and isn't stored stays absent, or a listing restored in the
        // meantime would be hidden again.
        return changed.has(id) ? [] : this.hides.prepareCreate(draft => draft.assign({listingId: id, userId, createdOn}))
      })
      await batch([...gone.map(record => this.hides.prepareDelete(record)), ...kept])
      return (await this.hides.fetch({userId})).map(({listingId, createdOn}) => ({id: listingId, createdOn}))
    })
  }

  hideListingAction(listingId: ListingId, userId: string, hiddenReason: HiddenReason, hiddenFrom?: string): Promise<ListingHideEntity> {
    // Without a hiddenFrom the key is left out altogether, so hiding a listing again keeps the one
    // stored before.
    const values = hiddenFrom ? {hiddenReason, hiddenFrom} : {hiddenReason}
    return this.hides.write(async batch => {
      const found = await this.find(listingId, userId)
      const change = found
        ? this.hides.prepareUpdate(found, draft => draft.assign({...values, updatedOn: new Date().toISOString()}))
        : this.hides.prepareCreate(draft => draft.assign({...values, listingId: Number(listingId), userId}))
      await batch([change])
      return change.record
    })
  }

  /**
   * Restoring deletes the record, as its existence is what marks a listing as hidden. For a
   * listing that isn't hidden nothing is written.
   */
  restoreListingAction(listingId: ListingId, userId: string): Promise<void> {
    return this.hides.write(async batch => {
      const found = await this.find(listingId, userId)
      if (found) await batch([this.hides.prepareDelete(found)])
    })
  }

  /**
   * Replaces the stored reason as a whole, and does nothing for a listing that isn't hidden.
   */
  updateHiddenReason(listingId: ListingId, userId: string, reasons: string[], freetext: string): Promise<void> {
    return this.hides.write(async batch => {
      const found = await this.find(listingId, userId)
      if (found) await batch([this.hides.prepareUpdate(found, draft => draft.assign({hiddenReason: {reasons, freetext}}))])
    })
  }

  private async find(listingId: ListingId, userId: string): Promise<ListingHideEntity | undefined> {
    return (await this.hides.fetch({listingId: Number(listingId), userId}))[0]
  }
}
