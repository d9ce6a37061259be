import {action, computed, makeObservable, observable, observableRef, runInAction, when} from 'mobx'
import {backportHideListingCardSyncSubject} from '@/core/change-streams/changeStreams'
import {PagedList} from '@/core/loading/PagedList'
import {FetchInfo} from '@/core/older/FetchInfo'
import type {FailedResult, Result} from '@/core/older/network/OlderResult'
import {captureException} from '@/core/report/captureException'
import type {ListingRecord, PaginatedListings} from '@zv/listings/ListingRecord'
import {createHideItem, type HiddenListings, type Shortlist, type ShortlistEntry} from './savedItems'

export interface MarkedListDependencies {
  listingHideRepository: HiddenListings
  shortlistRepository: Shortlist
}

export type SyncKind = 'HIDDEN' | 'SHORTLIST'
type OnError = (failure: FailedResult) => void

// How often another page hid or restored a listing. Counted once for all lists: a subscription of each would outlive its screen.
let hidesElsewhere = 0
backportHideListingCardSyncSubject.subscribe(() => hidesElsewhere++)

const notHidden = {isHidden: false, shouldNotShowOnUi: false, isHideFeedbackSubmitted: false, isHideListingSuccessful: false}

/**
 * A list that knows what the user has hidden and shortlisted. Its records are plain: a row changes when another record takes its place.
 * A listing may stand in the list more than once.
 */
export abstract class MarkedListViewModel extends PagedList<ListingRecord, PaginatedListings> {
  hiddenListing: {id: number}[] = []
  shortList: ShortlistEntry[] = []
  isSyncingListings = false
  isHidingListing = false
  readonly hideListingFetchInfo = new FetchInfo()
  private readonly listingHideRepository: HiddenListings
  private readonly shortlistRepository: Shortlist
  private syncedHidesElsewhere = hidesElsewhere
  private readonly hiddenItems = new Set<number>()

  constructor({listingHideRepository, shortlistRepository}: MarkedListDependencies) {
    super()
    this.listingHideRepository = listingHideRepository
    this.shortlistRepository = shortlistRepository
    makeObservable<this, 'markAll'>(this, {
      hiddenListing: observableRef,
      shortList: observableRef,
      isSyncingListings: observable,
      isHidingListing: observable,
      hiddenListingIds: computed,
      shortListingIds: computed,
      hideFromShowing: action,
      markAll: action,
    })
  }

  get isHiddenListingsLoaded() {
    return this.hideListingFetchInfo.isLoaded
  }
  get hiddenListingIds() {
    return this.hiddenListing.map(({id}) => id)
  }
  get shortListingIds() {
    return this.shortList.map(({id}) => id)
  }
  /** Listings that this list showed as hidden. */
  get hiddenItemsIds() {
    return [...this.hiddenItems]
  }
  get allSyncTypes(): readonly SyncKind[] {
    return ['HIDDEN', 'SHORTLIST']
  }

  checkIfHidLimitReached() {
    return this.listingHideRepository.isHiddenLimitReached()
  }

  async fetchHiddenListings() {
    this.hideListingFetchInfo.startLoading()
    try {
      const hidden = await this.listingHideRepository.fetchHiddenListings()
      runInAction(() => (this.hiddenListing = hidden))
    } catch (error) {
      captureException(error)
    }
    this.hideListingFetchInfo.endLoading()
  }

  async fetchShortListedListing() {
    const result = await this.shortlistRepository.getShortlistedListingsIds()
    if (result.isSuccessful) runInAction(() => (this.shortList = result.data))
    return result
  }

  /** Closes the card of a hidden listing. */
  hideFromShowing(listing: ListingRecord) {
    this.data = this.data.filter(({id}) => id !== listing.id)
  }

  getListingWithDuplicates(listing: ListingRecord) {
    return this.data.flatMap((copy, position) => (copy.id === listing.id ? {position, listing: copy} : []))
  }

  /**
   * Hides or shortlists a listing, or takes it back. With `shouldToggle` false another screen has done so, and the list only follows the
   * given listing. A change that the server refuses is taken back and handed to `onError`.
   */
  async guardToggle(listing: ListingRecord, kind: SyncKind, shouldToggle = true, onError?: OnError) {
    await when(() => !this.isSyncingListings)
    if (kind === 'HIDDEN') await this.toggleHiddenListing(listing, shouldToggle, onError)
    else await this.toggleShortlist(listing, shouldToggle, onError)
  }

  async toggleHiddenListing(listing: ListingRecord, shouldToggle = true, onError?: OnError) {
    const {isHidden = false, shouldNotShowOnUi, isHideFeedbackSubmitted, isHideListingSuccessful} = listing
    const before = {isHidden, shouldNotShowOnUi, isHideFeedbackSubmitted, isHideListingSuccessful}
    if (!shouldToggle) return this.markHidden(listing, before)

    this.markHidden(listing, isHidden ? notHidden : {...before, isHidden: true})
    const failure = failureOf(
      await (isHidden
        ? this.listingHideRepository.restoreListings([listing.id])
        : this.listingHideRepository.updateHiddenListings(createHideItem(listing.id))),
    )
    if (!failure) return
    this.markHidden(listing, before)
    onError?.(failure)
  }

  async submitHideReason(listing: ListingRecord, reasons: string[], freeText?: string) {
    runInAction(() => (this.isHidingListing = true))
    const result = await this.listingHideRepository.updateWithReason(createHideItem(listing.id, reasons, freeText))
    this.mark(listing, {isHideFeedbackSubmitted: true, isHideListingSuccessful: result.isSuccessful})
    runInAction(() => (this.isHidingListing = false))
  }

  async toggleShortlist(listing: ListingRecord, shouldToggle = true, onError?: OnError) {
    const wasShortListed = Boolean(listing.isShortListed)
    const isShortListed = shouldToggle ? !wasShortListed : wasShortListed
    this.mark(listing, {isShortListed})
    if (shouldToggle) {
      const failure = await (wasShortListed ? this.removeFromShortlist(listing) : this.shortlistListing(listing))
      if (failure) {
        this.mark(listing, {isShortListed: wasShortListed})
        return onError?.(failure)
      }
    }
    // The new entry's id is looked up when it is needed.
    const others = this.shortList.filter(({id}) => id !== listing.id)
    runInAction(() => (this.shortList = isShortListed ? [...others, {id: listing.id}] : others))
  }

  /** Catches up after a change elsewhere, such as on the list of hidden listings. */
  async syncListings(kinds: readonly SyncKind[] = this.allSyncTypes) {
    runInAction(() => (this.isSyncingListings = true))
    if (kinds.includes('HIDDEN')) {
      await this.fetchHiddenListings()
      // What was hidden on its own page leaves the list; here it would have become a hidden card.
      const shouldNotShowOnUi = this.syncedHidesElsewhere !== hidesElsewhere
      this.markAll(listing => this.withHiddenMark(listing, shouldNotShowOnUi))
    }
    if (kinds.includes('SHORTLIST')) {
      await this.fetchShortListedListing()
      this.markAll(listing => this.withShortlistMark(listing))
    }
    runInAction(() => {
      this.data = this.data.filter(listing => !listing.shouldNotShowOnUi)
      this.isSyncingListings = false
    })
  }

  protected withMarks(listing: ListingRecord) {
    return this.withShortlistMark(this.withHiddenMark(listing, false))
  }

  /** Marks the given record, which its screen still holds, and every copy in the list. */
  protected mark(listing: ListingRecord, marks: Partial<ListingRecord>) {
    Object.assign(listing, marks)
    this.markAll(copy => (copy.id === listing.id ? {...copy, ...marks} : copy))
  }

  protected markAll(change: (listing: ListingRecord) => ListingRecord) {
    this.data = this.data.map(change)
  }

  private withHiddenMark(listing: ListingRecord, shouldNotShowOnUi: boolean): ListingRecord {
    if (!this.hiddenListing.some(({id}) => id === listing.id)) {
      this.hiddenItems.delete(listing.id)
      return changed(listing, notHidden)
    }
    this.hiddenItems.add(listing.id)
    if (shouldNotShowOnUi) this.syncedHidesElsewhere = hidesElsewhere
    return changed(listing, {isHidden: true, shouldNotShowOnUi})
  }

  private withShortlistMark(listing: ListingRecord): ListingRecord {
    const entry = this.shortList.find(({id}) => id === listing.id)
    return changed(listing, {isShortListed: Boolean(entry), shortlistId: entry?.shortlistId})
  }

  private markHidden(listing: ListingRecord, marks: Partial<ListingRecord>) {
    this.mark(listing, marks)
    if (marks.isHidden) this.hiddenItems.add(listing.id)
    else this.hiddenItems.delete(listing.id)
  }

  private async shortlistListing(listing: ListingRecord) {
    const {shortlistId} = await this.getOrFetchShortlistId(listing)
    return shortlistId === undefined ? failureOf(await this.shortlistRepository.add(listing)) : undefined
  }

  private async removeFromShortlist(listing: ListingRecord) {
    const {shortlistId, failure} = await this.getOrFetchShortlistId(listing)
    if (shortlistId === undefined) return failure
    return failureOf(await this.shortlistRepository.remove([{...listing, shortlistId}]))
  }

  private async getOrFetchShortlistId({id}: ListingRecord): Promise<{shortlistId?: number | string; failure?: FailedResult}> {
    const known = () => this.shortList.find(entry => entry.id === id)?.shortlistId
    if (known() !== undefined) return {shortlistId: known()}
    const result = await this.fetchShortListedListing()
    return {shortlistId: known(), failure: failureOf(result)}
  }
}

/** Simple stand-ins answer nothing; that is no failure. */
function failureOf(result: Result | undefined): FailedResult | undefined {
  return result?.isSuccessful === false ? result : undefined
}

/** The same record when nothing differs, so that its row is not drawn again. */
function changed(listing: ListingRecord, marks: Partial<ListingRecord>): ListingRecord {
  const differs = Object.entries(marks).some(([name, value]) => (listing[name as keyof ListingRecord] || false) !== (value || false))
  return differs ? {...listing, ...marks} : listing
}
