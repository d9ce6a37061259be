import {makeObservable, observableRef, runInAction} from 'mobx'
import {Load} from '@/core/loading/Load'
import {PagedList} from '@/core/loading/PagedList'
import {searchListings} from '@kvt/listings/searchListings'
import {type Channel, withChoice} from '@kvt/search/FiltersModel'
import {newSearch} from '@kvt/search/Search'
import {getIsTransactionDetail, MALAYSIA_ROOT_LOCATION, type TransactionSearch} from '@kvt/search/TransactionSearch'
import {searchTransactions, type TransactionItem, transactionSnapshot} from './transactionQueries'

const PAGE_SIZES = {detail: 10, area: 20}

/** The sales of a search, page by page. */
export class TransactionList extends PagedList<TransactionItem> {
  totalTransaction = 0

  constructor(readonly search: TransactionSearch) {
    super()
    makeObservable(this, {totalTransaction: observableRef})
  }

  protected async fetchPage(pageNumber: number, {signal}: AbortController) {
    const isDetail = getIsTransactionDetail(this.search.locationType)
    const pageSize = isDetail ? PAGE_SIZES.detail : PAGE_SIZES.area
    const {items, meta} = await searchTransactions(this.search, pageNumber, pageSize, signal)
    runInAction(() => (this.totalTransaction = meta.totalTransaction))
    // Of single sales only the latest are told.
    return {items, totalItems: meta.totalCount, totalPages: isDetail ? 1 : Math.ceil(meta.totalCount / pageSize)}
  }
}

/** Homes on offer in the place now. */
export function offersIn({locationId, name, locationType, propertyConfig}: TransactionSearch, channel: Channel) {
  const isCountry = locationId === MALAYSIA_ROOT_LOCATION.locationId
  const search = newSearch(channel, isCountry ? {} : {type: 'place', place: [{placeId: locationId, title: name}]})
  const isBusiness = !['RESIDENTIAL', 'LAND'].includes(propertyConfig.propertyCategoryType) && locationType !== 'PROPERTY_NAME'
  return isBusiness ? {...search, filters: withChoice(search.filters, {propertyTypes: 'AC'})} : search
}

/** All that one page tells of a place: what was paid there, how it moves, and what is on offer. */
export class PastSales {
  readonly list: TransactionList
  readonly snapshot = new Load((_: void, {signal}) => transactionSnapshot(this.search, signal))
  readonly offers = {buy: this.loadOffers('buy'), rent: this.loadOffers('rent')}

  constructor(readonly search: TransactionSearch) {
    this.list = new TransactionList(search)
  }

  private loadOffers(channel: Channel) {
    return new Load((_: void, {signal}) => searchListings(offersIn(this.search, channel), {pageSize: 10, signal}))
  }

  load() {
    void this.snapshot.start()
    void this.list.loadFirst()
    // The page of a township shows none.
    if (this.search.locationType === 'TOWNSHIP') return
    void this.offers.buy.start()
    void this.offers.rent.start()
  }
}
