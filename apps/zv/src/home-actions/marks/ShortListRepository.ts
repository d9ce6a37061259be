import {makeObservable, observableRef, reaction, runInAction} from 'mobx'
import {
  portShortlistCreateSubject,
  portShortlistDeleteSubject,
  portShortlistMarkSubject,
  shortlistedListings,
} from '@/core/change-streams/changeStreams'
import {confirmed} from '@/core/older/network/confirmed'
import {Result} from '@/core/older/network/OlderResult'
import type {AuthViewModel} from '@zv/base/account/AuthViewModel'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {Presses} from './Presses'
import type {ShortlistEntry, ShortListRemoteRepository} from './ShortListRemoteRepository'

interface Dependencies {
  authModel: Pick<AuthViewModel, 'isLoggedIn'>
  remoteDataSource: Pick<ShortListRemoteRepository, 'get' | 'getShortlistedListingsIds' | 'add' | 'remove'>
}

/** The homes that the user keeps, for every heart outside their own pages. */
export class ShortListRepository {
  /** The ids of all that are kept, as both layers know them. */
  shortlistedIds: ReadonlySet<number> = shortlistedListings.value
  private readonly remote: Dependencies['remoteDataSource']
  private readonly presses = new Presses()

  constructor({authModel, remoteDataSource}: Dependencies) {
    this.remote = remoteDataSource
    makeObservable(this, {shortlistedIds: observableRef})
    shortlistedListings.subscribe(ids => runInAction(() => (this.shortlistedIds = ids)))
    reaction(
      () => authModel.isLoggedIn,
      () => this.presses.forget(),
    )
  }

  /** Once the service has heard of every heart: an earlier list would take it back. */
  async get(): ReturnType<ShortListRemoteRepository['get']> {
    const {count} = this.presses
    await this.presses.heard()
    const result = await this.remote.get()
    return count === this.presses.count ? result : this.get()
  }

  /** Turns a heart over at once, and back when the service refuses. A second press waits for what became of the first. */
  setShortlisted(listing: ListingRecord, isShortListed: boolean): Promise<Result> {
    return this.press([listing], isShortListed, isLast => (isShortListed ? this.add(listing, isLast) : this.removeListing(listing)))
  }

  /** Takes several homes off at once. Their records come from the list, which knows their entries. */
  removeAll(listings: readonly ListingRecord[]): Promise<Result> {
    return this.press(listings, false, () => this.remove(listings))
  }

  private press(listings: readonly ListingRecord[], isShortListed: boolean, tell: (isLast: () => boolean) => Promise<Result>) {
    const mark = (id: number, isMarked: boolean, isTakenBack = false) =>
      portShortlistMarkSubject.next({listingId: String(id), isShortListed: isMarked, isTakenBack})
    const ids = listings.map(({id}) => id)
    const result = this.presses.press({ids, isMarked: isShortListed, tell, takeBack: (id, isMarked) => mark(id, isMarked, true)})
    for (const id of ids) mark(id, isShortListed)
    return result
  }

  private async add(listing: ListingRecord, isWanted: () => boolean): Promise<Result> {
    const result = await confirmed(
      await this.remote.add(listing.id),
      () => this.entriesOf(listing),
      ({ids}) => ids.length > 0,
    )
    if (!result.isSuccessful || !result.data.ids?.length) return result
    // A list that takes it off again names its entry, which is a new one.
    listing.shortlistId = result.data.ids[0]
    if (isWanted()) portShortlistCreateSubject.next()
    return result
  }

  private async remove(entries: readonly ShortlistEntry[]): Promise<Result> {
    const shortlistIds = entries.flatMap(({shortlistId}) => shortlistId ?? [])
    const result = await confirmed(
      await this.remote.remove(shortlistIds),
      () => this.remote.getShortlistedListingsIds(),
      kept => !kept.some(({shortlistId = ''}) => shortlistIds.map(String).includes(String(shortlistId))),
    )
    if (result.isSuccessful) portShortlistDeleteSubject.next(shortlistIds.map(String))
    return result
  }

  private async removeListing({id}: ListingRecord): Promise<Result> {
    const entries = await this.remote.getShortlistedListingsIds()
    return entries.isSuccessful ? this.remove(entries.data.filter(entry => entry.id === id)) : entries
  }

  private async entriesOf({id}: ListingRecord): Promise<Result<{ids: (number | string)[]}>> {
    const entries = await this.remote.getShortlistedListingsIds()
    if (!entries.isSuccessful) return entries
    const ids = entries.data.flatMap(entry => (entry.id === id ? (entry.shortlistId ?? []) : []))
    return new Result(true, {ids}, entries.status)
  }
}
