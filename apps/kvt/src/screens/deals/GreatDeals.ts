import {makeObservable, observableRef, runInAction} from 'mobx'
import type {Page} from '@/core/loading/PagedList'
import {logEvent} from '@kvt/analytics/logEvent'
import type {PageToken} from '@kvt/base/TokenPagedList'
import type {Listing} from '@kvt/listings/Listing'
import {impressionParameters} from '@kvt/listings/listingParameters'
import {withChoice} from '@kvt/search/FiltersModel'
import {newSearch} from '@kvt/search/Search'
import {searchParameters} from '@kvt/search/searchParameters'
import {type FeaturedDeal, fetchFeaturedDeals} from './featuredDeals'
import {Showcase, type ShowcasePage, type State} from './Showcase'

/** New projects with something extra for those who buy now, in all of Malaysia or in one state. */
export class GreatDeals extends Showcase {
  featured: readonly FeaturedDeal[] = []
  /** Where there are any. The first answer tells, whatever is chosen later. */
  states: readonly State[] = []
  state: State | null = null
  private hasBegun = false

  constructor() {
    super('hasGreatDeal')
    makeObservable(this, {featured: observableRef, states: observableRef, state: observableRef})
  }

  choose(state: State | null) {
    runInAction(() => (this.state = state))
    this.placeIds = state ? [state.id] : []
    return this.loadFirst()
  }

  protected override async fetchByToken(pageToken: PageToken, signal: AbortSignal) {
    const page = super.fetchByToken(pageToken, signal)
    if (this.hasBegun) return page
    // They stand above the list, and come with its first page: nothing is pushed down.
    const [first, featured] = await Promise.all([page, fetchFeaturedDeals()])
    runInAction(() => (this.featured = featured))
    return first
  }

  protected override takePage(page: Page<Listing> & ShowcasePage, pageNumber: number) {
    const lastItemIndex = pageNumber === 1 ? 0 : this.data.length
    super.takePage(page, pageNumber)
    this.hasBegun = true
    if (!this.states.length) {
      const locations = page.listingSummary?.new?.locations ?? []
      this.states = locations.filter(({type, resolution}) => type === 'location' && resolution === 'Level_1')
    }
    if (!page.items.length) return
    const told = {category: 'listingInteractions', action: 'showListingInList', label: 'searchResults', source: 'greatDeals'} as const
    const impressions = impressionParameters({listings: page.items, list: 'greatDeals', page: pageNumber, lastItemIndex})
    logEvent('view_item_list', {...told, content: 'Listing'}, searchParameters(this.asSearch()), impressions)
  }

  /** The search that would find the same projects, and others. */
  private asSearch() {
    const place = this.state ? [{placeId: this.state.id, title: this.state.title}] : []
    const search = newSearch('buy', {type: 'place', place})
    return {...search, filters: withChoice(search.filters, {microChannelCombination: 'new'})}
  }
}
