/*
 * Holds the user's hidden homes as a list of a single page. Loading asks for the hidden ids first
 * and then for the homes behind them, and ratings are added afterwards. Two arrays are kept: told
 * has everything from the last answer, and data has those that are still hidden. A reaction to the
 * repository's hidden ids derives data from told, so a home can vanish and return without a
 * request.
 */
import {reaction, runInAction} from 'mobx'
import {type Page, PagedList} from '@/core/loading/PagedList'
import type {Result} from '@/core/older/network/OlderResult'
import type {ListingHideRepository} from '@zv/actions/marks/ListingHideRepository'
import {agentIdsOf, ratedBy, ratingsOf} from '@zv/listings/agents/ratings'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {ListingsRepository} from '@zv/listings/ListingsRepository'

interface Dependencies {
  listingHideRepository: Pick<ListingHideRepository, 'hiddenIds' | 'fetchHiddenListings' | 'restoreListings'>
  listingsRepository: Pick<ListingsRepository, 'checkActiveListingsWithDetails' | 'getRatingsAndReviews'>
}

/** The homes that the user has hidden; there are fifty at most. */
export class HiddenPropertiesViewModel extends PagedList<ListingRecord> {
  private readonly dependencies: Dependencies
  /** All homes as the service last told of them, for one that couldn't be unhidden. */
  private told: readonly ListingRecord[] = []

  constructor(dependencies: Dependencies) {
    super()
    this.dependencies = dependencies
    reaction(
      () => dependencies.listingHideRepository.hiddenIds,
      ids => {
        // Taken before data is replaced, so it holds what was shown until now. If the ids go from
        // 1, 2, 3 to 1, 3 and back, home 2 returns from told at once, and as it wasn't among the
        // known it also sets off a refresh.
        const known = new Set(this.data.map(({id}) => id))
        this.data = this.told.filter(({id}) => ids.has(id))
        this.itemCount = this.data.length
        // An answer on its way brings them.
        if (this.isLoaded && !this.isLoading && [...ids].some(id => !known.has(id))) void this.refresh()
      },
    )
  }

  protected async fetchPage(_page: number, abortController: AbortController) {
    const {listingHideRepository, listingsRepository} = this.dependencies
    const hidden = await listingHideRepository.fetchHiddenListings()
    if (!hidden.isSuccessful) return hidden
    // Turned round, so 3, 2, 1 becomes 1, 2, 3. This is also the order for sorting below, whatever
    // order the homes arrive in.
    const ids = hidden.data.map(({id}) => id).reverse()
    // With nothing hidden there is no need to ask for homes.
    if (!ids.length) return {items: [], totalPages: 1}
    const homes = await listingsRepository.checkActiveListingsWithDetails(ids, {abortController})
    if (!homes.isSuccessful) return homes
    const hiddenOn = new Map(hidden.data.map(({id, createdOn}) => [id, createdOn]))
    const items = homes.data.items
      .map(home => ({...home, hiddenDate: hiddenOn.get(home.id)}))
      .sort((one, other) => ids.indexOf(one.id) - ids.indexOf(other.id))
    return {items, totalPages: 1}
  }

  protected override takePage(page: Page<ListingRecord>, pageNumber: number) {
    super.takePage(page, pageNumber)
    // Has to happen before the filter, or a home whose restore fails later couldn't be brought
    // back.
    this.told = this.data
    // What was unhidden while the answer was on its way.
    this.data = this.data.filter(({id}) => this.dependencies.listingHideRepository.hiddenIds.has(id))
    this.itemCount = this.data.length
    // Not awaited, so the homes show before their ratings arrive.
    void this.rate()
  }

  override clearData() {
    super.clearData()
    // Otherwise the next change of the hidden ids would fill the cleared list again from the old
    // answer.
    this.told = []
  }

  private async rate() {
    const rated = ratedBy(await ratingsOf(this.dependencies.listingsRepository, agentIdsOf(this.data)))
    // Maps the arrays as they are now, not as they were before the wait, so a home that left
    // meanwhile stays away. Both get the ratings, so one that returns from told has them too.
    runInAction(() => {
      this.told = this.told.map(rated)
      this.data = this.data.map(rated)
    })
  }

  restoreHiddenListing({id}: ListingRecord): Promise<Result> {
    // Leaves data alone; the reaction follows the repository's ids.
    return this.dependencies.listingHideRepository.restoreListings([id])
  }
}
