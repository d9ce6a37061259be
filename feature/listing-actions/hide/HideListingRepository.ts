import {catchError, map, type Observable, of, tap} from 'rxjs'
import {ListingHideApi} from '@/core/api/listing-hide/ListingHideApi'
import {backportHideListingCardSyncSubject, hiddenListings, knowsAllHiddenListings} from '@/core/change-streams/changeStreams'
import {installationId} from '@/core/config/installationId'
import {MAX_HIDDEN_LISTINGS} from '@/core/constants/search'
import {inject, injectable} from '@/core/container/injectable'
import {outcomeOf} from '@/core/loading/outcomeOf'
import {ListingHideDao} from '@/core/storage/in-memory/daos/ListingHideDao'
import type {Reason} from '../feedback/reasons'

/** What became of a listing that somebody wanted out of their results, or back in them. */
export type HideOutcome = 'done' | 'already' | 'refused' | 'full'

/** The listings that users have hidden. The device marks what the service has accepted. */
@injectable()
export class HideListingRepository {
  constructor(
    @inject(ListingHideApi) private readonly api: ListingHideApi,
    @inject(ListingHideDao) private readonly dao: ListingHideDao,
  ) {}

  subscribeToListingHidden(listingId: string, umstId: string): Observable<number> {
    return this.dao.observeListingHiddenStatus(listingId, umstId)
  }

  /** Marks a listing that the user has hidden in an earlier run, or on a card. */
  async fetchListingHiddenStatus(listingId: string, umstId: string): Promise<void> {
    const isKnownAsHidden = () => hiddenListings.value.has(Number(listingId))
    const wasHidden = isKnownAsHidden()
    // Lists of homes have asked for all of them.
    if (knowsAllHiddenListings.value) return wasHidden ? this.saveHiddenListing(listingId, umstId, [], '') : undefined
    const {hidden} = await this.ask(listingId, umstId)
    // Whoever has brought it back meanwhile knows better.
    if (wasHidden && !isKnownAsHidden()) return
    if (!hidden) return
    const {reasons = [], freeText = ''} = hidden.hiddenReason ?? {}
    await this.saveHiddenListing(listingId, umstId, reasons, freeText)
  }

  async hideListing(id: string, umstId: string): Promise<HideOutcome> {
    const hidden = await this.hiddenIds(umstId)
    if (hidden.includes(Number(id))) {
      // Hiding it once more would forget why.
      await this.saveHiddenListing(id, umstId, [], '')
      return 'already'
    }
    if (hidden.length >= MAX_HIDDEN_LISTINGS) return 'full'
    const isSuccess = await this.isDone(this.api.hideListing({user: {umstId}, listings: [{id}]}), id, umstId, true)
    if (isSuccess) await this.saveHiddenListing(id, umstId, [], '')
    return isSuccess ? 'done' : 'refused'
  }

  async updateReasons(id: string, umstId: string, tags: Reason[], freetext: string): Promise<boolean> {
    const {isSuccess} = await this.api.updateHideReasons({user: {umstId}, listings: [{id, hiddenReason: {tags}, freetext}]})
    if (isSuccess) await this.dao.updateHiddenReason(id, umstId, tags, freetext)
    return isSuccess
  }

  async restoreListing(listingId: string, umstId: string): Promise<HideOutcome> {
    const isSuccess = await this.isDone(this.api.restoreListing({user: {umstId}, listings: [listingId]}), listingId, umstId, false)
    if (isSuccess) await this.dao.restoreListingAction(listingId, umstId)
    return isSuccess ? 'done' : 'refused'
  }

  /** Tells the older layer's lists of what was hidden and restored. */
  observeChanges(): Observable<string> {
    return this.dao.observeChanges().pipe(
      tap(changes => {
        for (const {type, record} of changes) {
          if (type !== 'updated') backportHideListingCardSyncSubject.next({listingId: record.listingId, isHidden: type === 'created'})
        }
      }),
      map(() => 'success'),
      catchError((error: unknown) => of(String(error))),
    )
  }

  private async ask(listingId: string, umstId: string) {
    const {isSuccess, data} = await this.api.isListingHidden({listingId, umstId, zvutid: installationId()})
    const listings = isSuccess && Array.isArray(data?.listings) ? data.listings : []
    return {isSuccess, hidden: listings.find(({id}) => Number(id) === Number(listingId))}
  }

  /** Where the answer got lost, the service says what became of the listing. */
  private async isDone(change: Promise<{isSuccess?: boolean}>, listingId: string, umstId: string, shouldBeHidden: boolean) {
    try {
      return (await change).isSuccess ?? !shouldBeHidden
    } catch (error) {
      if (outcomeOf(error) !== 'unknown') throw error
      const {isSuccess, hidden} = await this.ask(listingId, umstId)
      if (isSuccess && Boolean(hidden) === shouldBeHidden) return true
      throw error
    }
  }

  /** None if the service doesn't tell: that is no reason to hide nothing. */
  private async hiddenIds(umstId: string): Promise<number[]> {
    if (knowsAllHiddenListings.value) return [...hiddenListings.value]
    const answer = await this.api.fetchHiddenListings({umstId, zvutid: installationId()}).catch(() => undefined)
    return answer?.data?.listings?.map(hidden => Number(hidden.id)) ?? []
  }

  private async saveHiddenListing(listingId: string, umstId: string, reasons: string[], freetext: string) {
    await this.dao.hideListingAction(listingId, umstId, {reasons, freetext}, 'listing-details')
  }
}
