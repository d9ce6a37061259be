import {inject, injectable} from '@/core/container/injectable'
import type {Observable} from 'rxjs'
import type {Change} from '../../records/Table'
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

  /** Restored listings are reported as destroyed. */
  observeChanges(): Observable<readonly Change<ListingHideEntity>[]> {
    return this.hides.changes
  }

  hideListingAction(listingId: ListingId, userId: string, hiddenReason: HiddenReason, hiddenFrom?: string): Promise<ListingHideEntity> {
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

  restoreListingAction(listingId: ListingId, userId: string): Promise<void> {
    return this.hides.write(async batch => {
      const found = await this.find(listingId, userId)
      if (found) await batch([this.hides.prepareDelete(found)])
    })
  }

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
