/*
 * Keeps the state behind a list of past transactions: the type, the filters, the load and how many
 * rows are shown. A request fetches the whole answer, and pages are cut from it in memory.
 * Changing the type or the filters goes back to the first page and starts a new load; the first
 * load is left to the owner.
 */
import {action, computed, makeObservable, observable, observableRef} from 'mobx'
import {type AppliedFilters, filtersLike, hasBedroomFilter, type Intent} from '@/core/insights/filters/filters'
import {Load} from '@/core/loading/Load'
import {ListingIntent} from '@/core/market-data/codes'
import {succeededOr} from '@/core/network/Result'
import {buildConfig} from '@/platform/build-config'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {PropertyTransactionRepository} from './PropertyTransactionRepository'

const PAGE_SIZE = 10

type Repository = Pick<PropertyTransactionRepository, 'getPropertyTransactions'>

/** All that was paid around a listing, ten at a time. */
export class TransactionHistoryViewModel {
  transactionType: Intent
  filters: AppliedFilters
  private page = 1
  /**
   * Comes from the last answer and goes out with the next request. It is not observable, so
   * setting it renders nothing.
   */
  private lastUsedLevel?: string
  readonly transactions: Load<unknown, Awaited<ReturnType<Repository['getPropertyTransactions']>>>

  constructor(
    repository: Repository,
    readonly listing: ListingRecord,
  ) {
    // The type has to be set before the filters, which are derived from it. Land is treated as a
    // sale even when the listing is for rent.
    this.transactionType = listing.isRent && !listing.isLandOnly ? ListingIntent.Rent : ListingIntent.Sale
    this.filters = filtersLike(listing, buildConfig.COUNTRY, this.transactionType)
    this.transactions = new Load(
      () => {
        // Read when the load starts, not when it is built, so each start sends the current
        // choices.
        const {transactionType, filters, lastUsedLevel} = this
        return repository.getPropertyTransactions({listing, transactionFilter: {transactionType, ...filters}, lastUsedLevel})
      },
      ({lastUsedLocationLevel}) => (this.lastUsedLevel = lastUsedLocationLevel),
    )
    makeObservable<this, 'page'>(this, {
      transactionType: observable,
      filters: observableRef,
      page: observable,
      paginatedData: computed,
      hasMoreData: computed,
      setTransactionType: action,
      setFilters: action,
      loadMore: action,
    })
  }

  get paginatedData() {
    // With 13 rows, page 1 shows 10 and page 2 shows all 13, as slice stops at the end.
    return this.data.slice(0, this.page * PAGE_SIZE)
  }

  get hasMoreData() {
    return this.paginatedData.length < this.data.length
  }

  setTransactionType(type: Intent) {
    this.transactionType = type
    // A bedroom filter that the new type does not offer is dropped, or it would go on narrowing
    // the results unseen.
    const isCounted = hasBedroomFilter(this.listing, buildConfig.COUNTRY, type)
    this.setFilters(isCounted ? this.filters : {...this.filters, bedroom: undefined})
  }

  setFilters(filters: AppliedFilters) {
    this.filters = filters
    this.page = 1
    // Must come last, since the request reads the filters just set.
    void this.transactions.start()
  }

  readonly loadMore = () => {
    if (this.hasMoreData) this.page++
  }

  private get data() {
    // Without a succeeded result there are no rows, and so no more pages either.
    return succeededOr(this.transactions.result, undefined)?.transactions ?? []
  }
}
