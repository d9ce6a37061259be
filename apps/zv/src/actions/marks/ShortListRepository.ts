import {makeObservable, observableRef, runInAction} from 'mobx'
import {MOST_LISTED} from '@/core/api/marketplace-bff/shortlistLimit'
import {
  portShortlistCreateSubject,
  portShortlistDeleteSubject,
  portShortlistMarkSubject,
  shortlistedListings,
} from '@/core/change-streams/changeStreams'
import {errorRecordOf} from '@/core/older/network/NetworkService'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {ShortListRemoteRepository} from './ShortListRemoteRepository'

/** The service may leave an entry without an id of its own. */
const entryOf = ({id, shortlistId}: ListingRecord) => String(shortlistId || id)

/** The homes that the user keeps, for every heart outside their own pages. The modular layer turns them over and tells the service. */
export class ShortListRepository {
  /** The ids of all that are kept, as both layers know them. */
  shortlistedIds: ReadonlySet<number> = shortlistedListings.value
  /** Resolves once the service has heard of every heart so far. */
  private heard: Promise<unknown> = Promise.resolve()
  /** Those of the list, as it was last told. */
  private entries: ReadonlySet<string> = new Set()
  /** The hearts at hand are all there are. */
  private isWhole = false

  constructor(private readonly remote: Pick<ShortListRemoteRepository, 'get'>) {
    makeObservable(this, {shortlistedIds: observableRef})
    shortlistedListings.subscribe(ids => {
      runInAction(() => (this.shortlistedIds = ids))
      // They went with their user, and come back as new ones.
      if (ids.size === 0) this.entries = new Set()
      void this.complete()
    })
  }

  /** The modular layer hears of the newest hearts alone. Who keeps more homes has the others from the list. */
  private async complete() {
    if (this.shortlistedIds.size < MOST_LISTED) this.isWhole = false
    else if (!this.isWhole) {
      this.isWhole = true
      this.isWhole = (await this.get()).isSuccessful
    }
  }

  /** An earlier list would take back what was pressed since. */
  async get(): ReturnType<ShortListRemoteRepository['get']> {
    const {heard} = this
    await heard
    const result = await this.remote.get()
    if (heard !== this.heard) return this.get()
    if (result.isSuccessful) this.follow(result.data.listings)
    return result
  }

  /** Turns a heart over at once, and back when the service refuses. */
  async setShortlisted({id}: ListingRecord, isShortListed: boolean): Promise<Result> {
    const press = new Promise(settle => portShortlistMarkSubject.next({listingId: String(id), isShortListed, settle}))
    this.heard = Promise.all([this.heard, press])
    const failure = await press
    return failure ? failedResult(errorRecordOf(failure)) : new Result(true, {}, 200)
  }

  /** Takes several homes off at once. */
  async removeAll(listings: readonly ListingRecord[]): Promise<Result> {
    const results = await Promise.all(listings.map(listing => this.setShortlisted(listing, false)))
    return results.find(({isSuccessful}) => !isSuccessful) ?? results[0]
  }

  /** Hearts that were turned over on another phone. */
  private follow(listings: readonly ListingRecord[]) {
    const entries = new Set(listings.map(entryOf))
    const gone = [...this.entries].filter(entry => !entries.has(entry))
    const isNew = (listing: ListingRecord) => !this.shortlistedIds.has(listing.id) && !this.entries.has(entryOf(listing))
    if (gone.length) portShortlistDeleteSubject.next(gone)
    const added = listings.filter(isNew).map(({id, shortlistId}) => ({listingId: String(id), shortlistId: String(shortlistId || '')}))
    if (added.length) portShortlistCreateSubject.next(added)
    this.entries = entries
  }
}
