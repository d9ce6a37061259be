import {action, computed, makeObservable, observable, reaction, runInAction} from 'mobx'
import {backportShortlistSyncSubject} from '@/core/change-streams/changeStreams'
import {type Page, PagedList} from '@/core/loading/PagedList'
import {Result} from '@/core/older/network/OlderResult'
import type {ShortListRepository} from '@zv/actions/marks/ShortListRepository'
import {agentIdsOf, ratedBy, ratingsOf, type RatingsService} from '@zv/listings/agents/ratings'
import type {ListingRecord} from '@zv/listings/ListingRecord'

/** The homes that the user keeps, in step with every heart of the app. */
export class ShortListViewModel extends PagedList<ListingRecord> {
  isEditMode = false
  /** The only building whose homes are listed, if any. */
  private propertyId?: ListingRecord['propertyId']
  /** All homes as the service last told of them, for those that come back to their places. */
  private told: readonly ListingRecord[] = []
  /** Homes that go or come back from here: they do so one after the other. */
  private readonly changing = new Set<number>()
  private readonly selectedIds = observable.set<number>()

  constructor(
    private readonly repository: Pick<ShortListRepository, 'shortlistedIds' | 'get' | 'removeAll' | 'setShortlisted'>,
    private readonly ratings: RatingsService,
  ) {
    super()
    makeObservable<this, 'drop' | 'show'>(this, {
      isEditMode: observable,
      selection: computed,
      startEditing: action,
      removeEditMode: action,
      toggleSelection: action,
      drop: action,
      show: action,
    })
    reaction(
      () => repository.shortlistedIds,
      (now, before) => this.drop(new Set([...before].filter(id => !now.has(id)))),
    )
    // By now the service has heard of what was kept or taken off elsewhere.
    backportShortlistSyncSubject.subscribe(() => {
      const {shortlistedIds} = repository
      const shown = new Set(this.data.map(({id}) => id))
      const isOutdated = (id: number) => !this.changing.has(id) && shown.has(id) !== shortlistedIds.has(id)
      if (this.isLoaded && [...shown, ...shortlistedIds].some(isOutdated)) void this.refresh()
    })
  }

  protected async fetchPage() {
    const result = await this.repository.get()
    if (!result.isSuccessful) return result
    const {listings} = result.data
    const items = this.propertyId ? listings.filter(({propertyId}) => propertyId === this.propertyId) : listings
    return new Result(true, {items, totalPages: 1}, result.status)
  }

  /** Lists the homes of one building alone. */
  showProperty(propertyId: ListingRecord['propertyId']) {
    if (propertyId === this.propertyId) return
    this.reset()
    this.propertyId = propertyId
  }

  protected override takePage(page: Page<ListingRecord>, pageNumber: number) {
    super.takePage(page, pageNumber)
    this.told = this.data
    void this.rate()
  }

  private async rate() {
    const rated = ratedBy(await ratingsOf(this.ratings, agentIdsOf(this.told)))
    runInAction(() => {
      this.told = this.told.map(rated)
      this.data = this.data.map(rated)
    })
  }

  /** What is chosen to be removed. A home that has left the list is chosen no longer. */
  get selection() {
    return this.data.filter(({id}) => this.selectedIds.has(id))
  }

  startEditing() {
    this.isEditMode = true
  }

  removeEditMode() {
    this.isEditMode = false
    this.selectedIds.clear()
  }

  toggleSelection({id}: ListingRecord) {
    if (!this.selectedIds.delete(id)) this.selectedIds.add(id)
  }

  /** Takes homes off the list; those that the service refuses are back. */
  async remove(listings: ListingRecord[]): Promise<Result> {
    this.drop(new Set(listings.map(({id}) => id)))
    const result = await this.changed(listings, this.repository.removeAll(listings))
    if (!result.isSuccessful) this.show(listings.filter(({id}) => this.repository.shortlistedIds.has(id)))
    return result
  }

  /** Puts homes that were taken off back to where they stood. */
  async putBack(listings: ListingRecord[]): Promise<Result> {
    this.show(listings)
    const results = await this.changed(listings, Promise.all(listings.map(listing => this.repository.setShortlisted(listing, true))))
    return results.find(({isSuccessful}) => !isSuccessful) ?? results[0]
  }

  override reset() {
    super.reset()
    this.told = []
    this.removeEditMode()
  }

  private async changed<Answer>(listings: readonly ListingRecord[], request: Promise<Answer>) {
    for (const {id} of listings) this.changing.add(id)
    const answer = await request
    for (const {id} of listings) this.changing.delete(id)
    return answer
  }

  private show(listings: readonly ListingRecord[]) {
    const ids = new Set([...this.data, ...listings].map(({id}) => id))
    this.data = this.told.filter(({id}) => ids.has(id))
    this.itemCount = this.data.length
  }

  private drop(ids: ReadonlySet<number>) {
    if (this.data.some(({id}) => ids.has(id))) this.data = this.data.filter(({id}) => !ids.has(id))
    this.itemCount = this.data.length
  }
}
