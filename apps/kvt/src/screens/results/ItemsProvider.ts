import {action, makeObservable, observableRef} from 'mobx'
import {screenNeeds} from '@/core/first-screen/firstScreen'
import type {Page} from '@/core/loading/PagedList'
import {logEvent, logScreen} from '@kvt/analytics/logEvent'
import {type PageToken, TokenPagedList} from '@kvt/base/TokenPagedList'
import type {Listing} from '@kvt/listings/Listing'
import {impressionParameters} from '@kvt/listings/listingParameters'
import {type FoundPage, searchListings} from '@kvt/listings/searchListings'
import type {Search} from '@kvt/search/Search'
import {searchParameters} from '@kvt/search/searchParameters'
import {type AdItem, isAd, withAds} from './ads/withAds'

export type ResultItem = Listing | AdItem

/** What a search finds, page by page, with the places for advertisements. */
export class ItemsProvider extends TokenPagedList<ResultItem, FoundPage> {
  /** Says what the searched places are called. */
  firstPage?: FoundPage = undefined
  search?: Search = undefined

  constructor() {
    super()
    makeObservable<this, 'takePage'>(this, {firstPage: observableRef, show: action, takePage: action})
  }

  /** Whatever another search still answers is dropped. */
  show(search: Search) {
    this.search = search
    return screenNeeds(this.loadFirst())
  }

  /** A page may hold nothing new. The list doesn't grow by it, so nobody scrolls on to the next one. */
  override async loadMore() {
    const {data, pageNumber} = this
    await super.loadMore()
    if (this.pageNumber > pageNumber && this.data.length === data.length) await this.loadMore()
  }

  protected fetchByToken(pageToken: PageToken, signal: AbortSignal) {
    if (!pageToken) logScreen('propertySearchResult', 'srp', searchParameters(this.search!))
    return searchListings(this.search!, {pageToken, signal})
  }

  protected override takePage(page: Page<ResultItem> & FoundPage, pageNumber: number) {
    // What was posted meanwhile has pushed some homes of the last page to this one.
    const known = new Set(pageNumber === 1 ? [] : this.data.map(({id}) => id))
    const homes = (page.items as readonly Listing[]).filter(({kind}) => !kind || kind === 'property')
    const listings = homes.filter(({id}) => !known.has(id) && known.add(id))
    const lastItemIndex = pageNumber === 1 ? 0 : this.data.filter(item => !isAd(item)).length
    super.takePage({...page, items: withAds(listings, pageNumber)} as typeof page, pageNumber)
    if (pageNumber === 1) this.firstPage = page
    // An empty page further down was shown, too: reports count them all.
    if (listings.length || pageNumber > 1) this.reportPage(listings, pageNumber, lastItemIndex)
  }

  private reportPage(listings: readonly Listing[], page: number, lastItemIndex: number) {
    const told = {
      category: 'listingInteractions',
      action: 'showListingInList',
      label: 'searchResults',
      source: 'srp',
      content: 'Listing',
    } as const
    const impressions = impressionParameters({listings, list: 'srp', page, lastItemIndex})
    logEvent('view_item_list', told, searchParameters(this.search!), impressions)
  }
}
