import {action, makeObservable, observableRef} from 'mobx'
import {receivedOr} from '@/core/config/readRemoteValue'
import {PagedList, type Page} from '@/core/loading/PagedList'
import {logEvent, logScreen} from '@kvt/analytics/logEvent'
import type {Listing} from '@kvt/listings/Listing'
import {impressionParameters} from '@kvt/listings/listingParameters'
import {type ListingPage, searchListings} from '@kvt/listings/searchListings'
import type {Search} from '@kvt/search/Search'
import {searchParameters} from '@kvt/search/searchParameters'

interface Answer extends Page<Listing> {
  listingPage: ListingPage
}

/** What a search finds, page by page. */
export class ItemsProvider extends PagedList<Listing, Answer> {
  /** Says what the searched places are called. */
  firstPage?: ListingPage = undefined
  private search?: Search
  private nextPageToken?: string | null

  constructor() {
    super()
    makeObservable<this, 'takePage'>(this, {firstPage: observableRef, show: action, takePage: action})
  }

  /** Whatever another search still answers is dropped. */
  show(search: Search) {
    this.search = search
    return this.loadFirst()
  }

  protected async fetchPage(pageNumber: number, {signal}: AbortController): Promise<Answer> {
    if (pageNumber === 1) logScreen('propertySearchResult', 'srp', searchParameters(this.search!))
    const lsotEnabled = await receivedOr('lsotEnabled', true)
    const pageToken = pageNumber === 1 ? undefined : (this.nextPageToken ?? undefined)
    const listingPage = await searchListings(this.search!, {lsotEnabled, pageToken, signal})
    const hasMore = Boolean(listingPage.nextPageToken)
    return {items: listingPage.items ?? [], totalItems: listingPage.totalCount, totalPages: pageNumber + Number(hasMore), listingPage}
  }

  protected override takePage(answer: Answer, pageNumber: number) {
    const {listingPage, items, totalPages} = answer
    // What was posted meanwhile has pushed some homes of the last page to this one.
    const known = new Set(pageNumber === 1 ? [] : this.data.map(({id}) => id))
    super.takePage({...answer, items: items.filter(({id}) => !known.has(id))}, pageNumber)
    this.totalPages = totalPages
    this.nextPageToken = listingPage.nextPageToken
    if (pageNumber === 1) this.firstPage = listingPage
    if (items.length) this.reportPage(items, pageNumber)
  }

  private reportPage(listings: readonly Listing[], page: number) {
    const told = {
      category: 'listingInteractions',
      action: 'showListingInList',
      label: 'searchResults',
      source: 'srp',
      content: 'Listing',
    } as const
    const lastItemIndex = page === 1 ? 0 : this.data.length - listings.length
    const impressions = impressionParameters({listings, list: 'srp', page, lastItemIndex})
    logEvent('view_item_list', told, searchParameters(this.search!), impressions)
  }
}
