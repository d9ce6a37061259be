import {makeObservable, observableRef, runInAction} from 'mobx'
import {
  portShortlistCreateSubject,
  portShortlistDeleteSubject,
  portShortlistMarkSubject,
  shortlistedListings,
} from '@/core/change-streams/changeStreams'
import {Result} from '@/core/older/network/OlderResult'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {ListingsRepository} from '@zv/listings/ListingsRepository'
import type {ShortlistEntry, ShortListRemoteRepository} from './ShortListRemoteRepository'

interface Dependencies {
  remoteDataSource: Pick<ShortListRemoteRepository, 'get' | 'getShortlistedListingsIds' | 'add' | 'remove'>
  listingsRepository: Pick<ListingsRepository, 'checkActiveListingsWithIds'>
}

/** The homes that the user keeps, for every heart outside their own pages. */
export class ShortListRepository {
  /** The ids of all that are kept, as both layers know them. */
  shortlistedIds: ReadonlySet<number> = shortlistedListings.value
  private readonly remote: Dependencies['remoteDataSource']
  private readonly listingsRepository: Dependencies['listingsRepository']
  /** What became of the last press on each home's heart. */
  private readonly presses = new Map<number, Promise<Result>>()

  constructor({remoteDataSource, listingsRepository}: Dependencies) {
    this.remote = remoteDataSource
    this.listingsRepository = listingsRepository
    makeObservable(this, {shortlistedIds: observableRef})
    shortlistedListings.subscribe(ids => runInAction(() => (this.shortlistedIds = ids)))
  }

  get() {
    return this.remote.get()
  }

  /** Turns a heart over at once, and back when the service refuses. A second press waits for what became of the first. */
  setShortlisted(listing: ListingRecord, isShortListed: boolean): Promise<Result> {
    const mark = (isMarked: boolean) => portShortlistMarkSubject.next({listingId: String(listing.id), isShortListed: isMarked})
    mark(isShortListed)
    const press = (async () => {
      await this.presses.get(listing.id)
      const isLast = () => this.presses.get(listing.id) === press
      const result = await (isShortListed ? this.add(listing, isLast) : this.removeListing(listing.id))
      if (!result.isSuccessful && isLast()) mark(!isShortListed)
      return result
    })()
    this.presses.set(listing.id, press)
    return press
  }

  async add({id}: Pick<ListingRecord, 'id'>, isWanted = () => true): Promise<Result> {
    const result = await this.remote.add(id)
    if (result.isSuccessful && result.data.ids?.length && isWanted()) portShortlistCreateSubject.next()
    return result
  }

  /** Entries whose listing is no longer on the market stay: the service refuses to remove them. */
  async remove(entries: readonly ShortlistEntry[]): Promise<Result> {
    const active = await this.listingsRepository.checkActiveListingsWithIds(entries.map(({id}) => id))
    if (!active.isSuccessful) return active
    const activeIds = new Set(active.data.idList.map(Number))
    const shortlistIds = entries.flatMap(({id, shortlistId}) => (shortlistId !== undefined && activeIds.has(id) ? shortlistId : []))
    const result = await this.remote.remove(shortlistIds)
    if (result.isSuccessful) portShortlistDeleteSubject.next(shortlistIds.map(String))
    return result
  }

  private async removeListing(id: number): Promise<Result> {
    const entries = await this.remote.getShortlistedListingsIds()
    return entries.isSuccessful ? this.remove(entries.data.filter(entry => entry.id === id)) : entries
  }
}
