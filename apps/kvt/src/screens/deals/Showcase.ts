import {makeObservable, observableRef, runInAction} from 'mobx'
import type {Page} from '@/core/loading/PagedList'
import {logEvent} from '@kvt/analytics/logEvent'
import {graphql, withFragments} from '@kvt/base/graphql'
import {type PageToken, type TokenPage, TokenPagedList} from '@kvt/base/TokenPagedList'
import type {Listing} from '@kvt/listings/Listing'
import {searchResultsListingFields} from '@kvt/listings/listingFields'
import {impressionParameters} from '@kvt/listings/listingParameters'

export interface StateChip {
  id: string
  type: string
  resolution: string
  title: string
}

interface Answer extends TokenPage<Listing> {
  listingSummary?: {new?: {locations?: StateChip[] | null} | null} | null
}

const QUERY = withFragments(
  `query SHOWCASE($placeIds: [String], $filters: ListingFilter, $pageToken: String) {
  ascListings(
    channels: ["new"], placeIds: $placeIds, filters: $filters, isIncludeListingSummary: true, pageSize: 20, pageToken: $pageToken
  ) {
    items {
      ...searchResultsListingFields
      greatDeal { title dealTypes { valueCode description displayOrder } dealStartDate dealEndDate dealTag }
    }
    totalCount nextPageToken
    listingSummary { new { locations { id type resolution title } } }
  }
}`,
  searchResultsListingFields,
)

/** New projects that have something special, in all of Malaysia or in one state. */
export class Showcase extends TokenPagedList<Listing, Answer> {
  /** Where there are any. The first answer tells, whatever is chosen later. */
  states: readonly StateChip[] = []
  state: StateChip | null = null
  private hasBegun = false

  /** `beside` is waited for with the first answer, so that nothing that it brings pushes the list down. */
  constructor(
    private readonly filter: 'hasGreatDeal' | 'hasThreeSixtyImages',
    private readonly beside: () => Promise<unknown> = async () => {},
  ) {
    super()
    makeObservable(this, {states: observableRef, state: observableRef})
  }

  choose(state: StateChip | null) {
    runInAction(() => (this.state = state))
    return this.loadFirst()
  }

  protected async fetchByToken(pageToken: PageToken, signal: AbortSignal): Promise<Answer> {
    const variables = {placeIds: this.state ? [this.state.id] : [], filters: {[this.filter]: true}, pageToken}
    const answer = graphql<{ascListings: Answer}>(QUERY, variables, signal)
    const [{ascListings}] = await Promise.all([answer, this.hasBegun || this.beside()])
    return ascListings
  }

  protected override takePage(page: Page<Listing> & Answer, pageNumber: number) {
    const lastItemIndex = pageNumber === 1 ? 0 : this.data.length
    super.takePage(page, pageNumber)
    this.hasBegun = true
    if (!this.states.length) {
      const locations = page.listingSummary?.new?.locations ?? []
      this.states = locations.filter(({type, resolution}) => type === 'location' && resolution === 'Level_1')
    }
    if (this.filter !== 'hasGreatDeal' || !page.items.length) return
    const told = {category: 'listingInteractions', action: 'showListingInList', label: 'searchResults', source: 'greatDeals'} as const
    const impressions = impressionParameters({listings: page.items, list: 'greatDeals', page: pageNumber, lastItemIndex})
    logEvent('view_item_list', {...told, content: 'Listing'}, impressions)
  }
}
