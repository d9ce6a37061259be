import {action, makeObservable, observableRef, onBecomeObserved, onBecomeUnobserved, reaction} from 'mobx'
import {PagedList} from '@/core/loading/PagedList'
import type {Result} from '@/core/older/network/OlderResult'
import type {ListingRecord, PaginatedListings} from '@zv/listings/ListingRecord'
import type {ViewedListingsRepository} from '@zv/listings/ViewedListingsRepository'
import type {ListingHideRepository} from './ListingHideRepository'

export interface MarkedListDependencies {
  listingHideRepository: Pick<ListingHideRepository, 'hiddenIds' | 'isReady' | 'ready' | 'hide' | 'restoreListings' | 'updateWithReason'>
  viewedListingsRepository: Pick<ViewedListingsRepository, 'ids'>
}

const notHidden = {isHidden: false, isHideFeedbackSubmitted: false, isHideListingSuccessful: false}

/**
 * A list without the homes that the user has hidden. One that is hidden here makes way for the question why; one that is hidden elsewhere
 * leaves, and comes back to its place when it is restored. Records are plain: a row changes when another record takes its place, and a
 * listing may stand in the list more than once.
 */
export abstract class MarkedListViewModel extends PagedList<ListingRecord, PaginatedListings> {
  protected readonly listingHideRepository: MarkedListDependencies['listingHideRepository']
  /** Their cards ask why. */
  private readonly hiddenHere = new Set<number>()
  private away: ListingRecord[] = []
  /** Where each row stands while all are in sight. */
  private readonly places = new Map<string | undefined, number>()

  constructor({listingHideRepository, viewedListingsRepository}: MarkedListDependencies) {
    super()
    this.listingHideRepository = listingHideRepository
    makeObservable<this, 'away' | 'markAll' | 'follow'>(this, {
      away: observableRef,
      hideFromShowing: action,
      markAll: action,
      follow: action,
    })
    // For as long as a screen shows the list, so that a closed one can be let go.
    let stop = () => {}
    onBecomeObserved(this, 'data', () => {
      const following = [
        reaction(
          () => listingHideRepository.hiddenIds,
          () => this.follow(),
        ),
        reaction(
          () => viewedListingsRepository.ids.at(-1),
          id => this.markViewed(Number(id)),
        ),
      ]
      stop = () => following.forEach(end => end())
    })
    onBecomeUnobserved(this, 'data', () => stop())
  }

  /** The service counts hidden homes, too; here they are left out as soon as their page has come. */
  get shownCount() {
    const hidden = [...this.away, ...this.data.filter(({isHidden}) => isHidden)]
    return this.itemCount - new Set(hidden.map(({id}) => id)).size
  }

  /** Closes the card of a hidden listing. */
  hideFromShowing({id}: ListingRecord) {
    this.hiddenHere.delete(id)
    this.follow()
  }

  hide({id}: ListingRecord): Promise<Result> {
    this.hiddenHere.add(id)
    return this.listingHideRepository.hide(id)
  }

  restore({id}: ListingRecord): Promise<Result> {
    return this.listingHideRepository.restoreListings([id])
  }

  /** Tells whether the answer has arrived. */
  async submitHideReason(listing: ListingRecord, reasons: string[], freeText?: string) {
    const {isSuccessful} = await this.listingHideRepository.updateWithReason(listing.id, reasons, freeText)
    this.mark(listing, {isHideFeedbackSubmitted: true, isHideListingSuccessful: isSuccessful})
    return isSuccessful
  }

  protected override takePage(answer: PaginatedListings, pageNumber: number) {
    if (pageNumber === 1) {
      this.hiddenHere.clear()
      this.away = []
      this.places.clear()
    }
    for (const {listId} of answer.items) this.places.set(listId, this.places.size)
    super.takePage(answer, pageNumber)
    this.follow()
  }

  /** Wherever its page was opened. */
  protected markViewed(id: number) {
    if (this.data.some(listing => listing.id === id)) this.mark({id}, {isViewed: true})
  }

  protected mark({id}: ListingRecord, marks: Partial<ListingRecord>) {
    this.markAll(listing => (listing.id === id ? {...listing, ...marks} : listing))
  }

  protected markAll(change: (listing: ListingRecord) => ListingRecord) {
    this.data = this.data.map(change)
  }

  private follow() {
    const {hiddenIds} = this.listingHideRepository
    const back = this.away.filter(({id}) => !hiddenIds.has(id))
    const rows = [...this.data, ...back]
    if (back.length) rows.sort((one, other) => this.places.get(one.listId)! - this.places.get(other.listId)!)
    const away = this.away.filter(({id}) => hiddenIds.has(id))
    this.data = rows.flatMap(listing => {
      if (!hiddenIds.has(listing.id)) return listing.isHidden ? {...listing, ...notHidden} : listing
      if (this.hiddenHere.has(listing.id)) return listing.isHidden ? listing : {...listing, isHidden: true}
      away.push(listing)
      return []
    })
    this.away = away
  }
}
