import {action, makeObservable} from 'mobx'
import {enquirySubject} from '@/core/change-streams/changeStreams'
import {ENQUIRIES_PAGE_SIZE} from '@/core/enquiry/enquiryTypes'
import {type Page, PagedList} from '@/core/loading/PagedList'
import type {AppState} from '@/core/older/AppState'
import type {EnquiriesRepository, SentEnquiry} from '@zv/actions/contact/EnquiriesRepository'

/** The user's enquiries, a row for each home. */
export class EnquiriesViewModel extends PagedList<SentEnquiry> {
  constructor(
    private readonly repository: Pick<EnquiriesRepository, 'fetchEnquiries' | 'deleteEnquiry'>,
    private readonly appState: Pick<AppState, 'isMyEnquiriesOnboarded'>,
  ) {
    super()
    makeObservable<this, 'drop'>(this, {drop: action, endOnboarding: action})
    // The list may be in sight again before the service knows of a new one.
    enquirySubject.subscribe(() => {
      if (this.isLoaded) void this.refresh()
    })
  }

  /** Whether the user has been told what the cards offer. */
  get hasOnboarded() {
    return this.appState.isMyEnquiriesOnboarded
  }

  endOnboarding() {
    this.appState.isMyEnquiriesOnboarded = true
  }

  protected fetchPage(pageNumber: number, control: AbortController) {
    return this.repository.fetchEnquiries(pageNumber, control)
  }

  protected override takePage({items, ...page}: Page<SentEnquiry>, pageNumber: number) {
    const known = new Set(pageNumber === 1 ? [] : this.data.map(({listing}) => listing.id))
    super.takePage({...page, items: items.filter(({listing}) => !known.has(listing.id))}, pageNumber)
  }

  /** Tells whether it is gone. */
  async removeEnquiry(listingId: number) {
    const {isSuccessful} = await this.repository.deleteEnquiry(listingId)
    if (isSuccessful) this.drop(listingId)
    return isSuccessful
  }

  private drop(listingId: number) {
    this.data = this.data.filter(({listing}) => listing.id !== listingId)
    this.itemCount--
    this.totalPages = Math.ceil(this.itemCount / ENQUIRIES_PAGE_SIZE)
    // The first row of the next page has moved up into the last one.
    if (!this.hasReachedEnd) {
      this.pageNumber--
      void this.loadMore()
    }
  }
}
