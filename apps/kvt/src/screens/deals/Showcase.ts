import {makeObservable, observableRef, runInAction} from 'mobx'
import {PagedList, type Page} from '@/core/loading/PagedList'
import {logEvent} from '@kvt/analytics/logEvent'
import {graphql, withFragments} from '@kvt/base/graphql'
import type {Listing} from '@kvt/listings/Listing'
import {searchResultsListingFields} from '@kvt/listings/listingFields'
import {impressionParameters} from '@kvt/listings/listingParameters'

export interface StateChip {
  id: string
  type: string
  resolution: string
  title: string
}

interface Answer {
  items?: Listing[] | null
  totalCount: number
  nextPageToken?: string | null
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
export class Showcase extends PagedList<Listing> {
  /** Where there are any. The first answer tells, whatever is chosen later. */
  states: readonly StateChip[] = []
  state: StateChip | null = null
  private nextPageToken?: string | null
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

  protected async fetchPage(pageNumber: number, {signal}: AbortController): Promise<Page<Listing>> {
    const variables = {
      placeIds: this.state ? [this.state.id] : [],
      filters: {[this.filter]: true},
      pageToken: pageNumber === 1 ? null : this.nextPageToken,
    }
    const answer = graphql<{ascListings: Answer}>(QUERY, variables, signal)
    const [{ascListings: page}] = await Promise.all([answer, this.hasBegun || this.beside()])
    signal.throwIfAborted()
    this.hasBegun = true
    this.nextPageToken = page.nextPageToken
    if (!this.states.length) {
      const locations = page.listingSummary?.new?.locations ?? []
      runInAction(() => (this.states = locations.filter(({type, resolution}) => type === 'location' && resolution === 'Level_1')))
    }
    return {items: page.items ?? [], totalItems: page.totalCount, totalPages: pageNumber + Number(Boolean(page.nextPageToken))}
  }

  protected override takePage(page: Page<Listing>, pageNumber: number) {
    const lastItemIndex = pageNumber === 1 ? 0 : this.data.length
    super.takePage(page, pageNumber)
    if (this.filter !== 'hasGreatDeal' || !page.items.length) return
    const told = {category: 'listingInteractions', action: 'showListingInList', label: 'searchResults', source: 'greatDeals'} as const
    const impressions = impressionParameters({listings: page.items, list: 'greatDeals', page: pageNumber, lastItemIndex})
    logEvent('view_item_list', {...told, content: 'Listing'}, impressions)
  }
}
