import {action, computed, makeObservable, observableRef, runInAction} from 'mobx'
import {Load} from '@/core/loading/Load'
import {PagedList} from '@/core/loading/PagedList'
import {readToggle} from '@kvt/base/Toggles'
import {searchListings} from '@kvt/listings/searchListings'
import {ALL_LAND} from '@kvt/search/filterOptions'
import {type Channel, withChoice} from '@kvt/search/FiltersModel'
import {newSearch, type Search} from '@kvt/search/Search'
import {
  getIsTransactionDetail,
  MALAYSIA_ROOT_LOCATION,
  newPropertyConfig,
  newTransactionSearch,
  type PropertyCategoryType,
  type TransactionSearch,
  type TransactionSortOrder,
} from '@kvt/search/TransactionSearch'
import {isKnown} from './figures'
import {
  kindOf,
  placeOf,
  type RollUpTransactionItem,
  searchTransactions,
  type TransactionItem,
  transactionSnapshot,
  type TransactionWindow,
} from './transactionQueries'

const PAGE_SIZES = {detail: 10, area: 20}

/** The sales of a search, page by page. */
export class TransactionList extends PagedList<TransactionItem> {
  /** How many sales its projects come to, where that is known. */
  totalTransaction?: number | null = undefined
  transactionWindow?: TransactionWindow | null = undefined
  /** Of the rows in sight. */
  private sortBy: TransactionSortOrder
  private wanted: TransactionSortOrder

  constructor(readonly search: TransactionSearch) {
    super()
    this.sortBy = search.sortBy
    this.wanted = search.sortBy
    makeObservable<this, 'sortBy' | 'wanted'>(this, {
      totalTransaction: observableRef,
      transactionWindow: observableRef,
      sortBy: observableRef,
      wanted: observableRef,
      order: computed,
      sort: action,
    })
  }

  /** Somebody who has chosen another order sees so at once, and sees the old one again if its rows don't come. */
  get order() {
    return this.isRefreshing ? this.wanted : this.sortBy
  }

  /** The rows stay until they have come in the new order. */
  sort(order: TransactionSortOrder) {
    this.wanted = order
    return this.refresh()
  }

  protected async fetchPage(pageNumber: number, {signal}: AbortController) {
    const isDetail = getIsTransactionDetail(this.search.locationType)
    const pageSize = isDetail ? PAGE_SIZES.detail : PAGE_SIZES.area
    const sortBy = pageNumber === 1 ? this.wanted : this.sortBy
    const {items, meta, transactionWindow} = await searchTransactions({...this.search, sortBy}, pageNumber, pageSize, signal)
    signal.throwIfAborted()
    runInAction(() => {
      this.totalTransaction = meta?.totalTransaction
      this.transactionWindow = transactionWindow
      this.sortBy = sortBy
    })
    const totalItems = meta?.totalCount ?? items.length
    // Of single sales only the latest are told.
    return {items, totalItems, totalPages: isDetail ? 1 : Math.ceil(totalItems / pageSize)}
  }
}

/** The sales of a project among those of a larger place. */
export function salesOf({location, buildingTypes, tenures}: RollUpTransactionItem, {propertyConfig}: TransactionSearch): TransactionSearch {
  if (location.locationType === 'TOWNSHIP')
    return newTransactionSearch(placeOf(location), {...propertyConfig, minPrice: null, maxPrice: null})
  const [type, ...otherTypes] = (buildingTypes ?? []).filter(isKnown)
  const [tenure, ...otherTenures] = (tenures ?? []).filter(isKnown)
  const kind = otherTypes.length ? '' : kindOf(type, otherTenures.length ? undefined : tenure)
  const place = {...placeOf(location), kind, type: otherTypes.length ? undefined : type}
  return newTransactionSearch(place, newPropertyConfig(propertyConfig.propertyCategoryType))
}

/** What homes on offer call the same. */
const propertyTypes: Record<PropertyCategoryType, string> = {
  RESIDENTIAL: 'AR',
  COMMERCIAL: 'D',
  INDUSTRIAL: 'I',
  LAND: ALL_LAND.id,
  AGRICULTURE: 'A',
}

/** Where to look for homes on offer. Only newer services know a place by its `nanoId`. */
function targetOf({locationId, nanoId, name}: TransactionSearch, lsotEnabled: boolean): Partial<Search> {
  if (locationId === MALAYSIA_ROOT_LOCATION.locationId) return {}
  if (lsotEnabled && nanoId) return {type: 'place', place: [{placeId: nanoId, title: name}]}
  return {type: 'global', global: {globalId: locationId, title: name}}
}

/** Homes on offer in the place now; new launches were never sold before. */
export function offersIn(sales: TransactionSearch, channel: Channel, lsotEnabled: boolean) {
  const {nanoId: id, name: title, locationLevel} = sales
  // Events tell by it where the homes are.
  const suggestion = locationLevel ? [{id, title, multilanguagePlace: {enGB: {[`level${locationLevel}`]: title}}}] : []
  const search = newSearch(channel, {...targetOf(sales, lsotEnabled), suggestion})
  const choice = {
    propertyTypes: propertyTypes[sales.propertyConfig.propertyCategoryType],
    ...(channel === 'buy' && {microChannelCombination: 'subsale' as const}),
  }
  return {...search, filters: withChoice(search.filters, choice)}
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
    return new Load(async (_: void, {signal}) => {
      const lsotEnabled = await readToggle('lsotEnabled')
      const search = offersIn(this.search, channel, lsotEnabled)
      return {search, ...(await searchListings(search, {lsotEnabled, pageSize: 10, signal}))}
    })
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
