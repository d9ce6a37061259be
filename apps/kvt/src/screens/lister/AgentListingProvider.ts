import {PagedList, type Page} from '@/core/loading/PagedList'
import {graphql, withFragments} from '@kvt/base/graphql'
import type {Listing} from '@kvt/listings/Listing'
import {searchResultsListingFields} from '@kvt/listings/listingFields'

const AGENT_LISTINGS = withFragments(
  `query agentDeveloperProfileListings($channels: [String!], $listerId: String, $pageToken: String) {
  ascListings(channels: $channels, listerId: $listerId, pageToken: $pageToken) {
    items { ...searchResultsListingFields } totalCount nextPageToken
  }
}`,
  searchResultsListingFields,
)

interface Answer extends Page<Listing> {
  nextPageToken?: string | null
}

/** What an agent has for sale, or for rent. */
export class AgentListingProvider extends PagedList<Listing, Answer> {
  private nextPageToken?: string | null

  constructor(
    private readonly listerId: string,
    private readonly channel: 'sale' | 'rent',
  ) {
    super()
    void this.loadFirst()
  }

  protected async fetchPage(pageNumber: number, {signal}: AbortController): Promise<Answer> {
    const variables = {channels: [this.channel], listerId: this.listerId, pageToken: pageNumber === 1 ? undefined : this.nextPageToken}
    const {ascListings} = await graphql<{ascListings: {items?: Listing[] | null; totalCount: number; nextPageToken?: string | null}}>(
      AGENT_LISTINGS,
      variables,
      signal,
    )
    const {items, totalCount, nextPageToken} = ascListings
    return {items: items ?? [], totalItems: totalCount, totalPages: pageNumber + Number(Boolean(nextPageToken)), nextPageToken}
  }

  protected override takePage(answer: Answer, pageNumber: number) {
    super.takePage(answer, pageNumber)
    this.nextPageToken = answer.nextPageToken
  }
}
