/*
 * Pages through one agent's homes in a single channel. The first request starts on construction,
 * and each request sends the page token that the base list hands over.
 */
import {graphql, withFragments} from '@kvt/base/graphql'
import {type PageToken, type TokenPage, TokenPagedList} from '@kvt/base/TokenPagedList'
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

/** What an agent has for sale, or for rent. */
export class AgentListingProvider extends TokenPagedList<Listing> {
  constructor(
    private readonly listerId: string,
    private readonly channel: 'sale' | 'rent',
  ) {
    super()
    // Stays below super(), since listerId and channel are assigned only after it returns and the
    // request reads both.
    void this.loadFirst()
  }

  protected async fetchByToken(pageToken: PageToken, signal: AbortSignal) {
    // The service takes a list of channels; a single entry keeps sale and rent apart.
    const variables = {channels: [this.channel], listerId: this.listerId, pageToken}
    return (await graphql<{ascListings: TokenPage<Listing>}>(AGENT_LISTINGS, variables, signal)).ascListings
  }
}
