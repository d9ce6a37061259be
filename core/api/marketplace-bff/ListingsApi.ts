/*
 * Reads listings from the marketplace service: single ones, recommendations, and an agent's active
 * listings as a list or as map clusters. Some methods return the answer with its `data` wrapper
 * and others only what is inside, so callers can't swap one for another.
 */
import {inject, injectable} from '@/core/container/injectable'
import type {ShortListingAnswer} from '@/core/listing/readShortListing'
import {HttpClient, type Query} from '@/core/network/HttpClient'
import {marketplaceBffApiClientId} from './marketplaceBffService'

export interface AgentListingsQuery {
  agentId: string | number
  isCommercial: boolean
  listingType: string
  regionCode: string
}

export interface AgentClustersQuery extends AgentListingsQuery {
  /** Corners of the map, each latitude and longitude joined by a comma. */
  sw: string
  ne: string
  zoom: number
}

/** Listing records are the service's own; the screens that show them know their fields. */
@injectable('Transient')
export class ListingsApi {
  constructor(@inject(marketplaceBffApiClientId) private readonly client: HttpClient) {}

  /**
   * Asks the same path as `getListing`, but with the user in the query, and leaves `data` wrapped.
   */
  get(listingId: string | number, userId: string | number) {
    return this.client.get(listingPath(listingId), {searchParams: {userId}}).json<{data: any}>()
  }

  recommendations(searchParams: Query) {
    return this.client.get('bff/listings/recommendations', {searchParams}).json<{data: ShortListingAnswer[]}>()
  }

  async getListing({listingId}: {listingId: string | number}) {
    // Unlike `get`, this names the marketplace and no user.
    const answer = await this.client.get(listingPath(listingId), {searchParams: {marketplace: 'zv'}}).json<{data: any}>()
    return answer.data
  }

  async getActiveListings({agentId, isCommercial, listingType, regionCode}: AgentListingsQuery) {
    // Sorted by date in descending order, so the newest come first.
    const searchParams = {agentId, marketplace: 'zv', isCommercial, listingType, regionCode, order: 'desc', sort: 'date'}
    const answer = await this.client.get('bff/agent-profile/active-listings', {searchParams}).json<{data: any}>()
    return answer.data
  }

  async getActiveListingClusters({agentId, isCommercial, listingType, regionCode, sw, ne, zoom}: AgentClustersQuery) {
    // Takes the list's filters plus the map's corners and zoom, without an order.
    const searchParams = {agentId, marketplace: 'zv', isCommercial, listingType, regionCode, sw, ne, zoom}
    const answer = await this.client.get('bff/agent-profile/active-listing-clusters', {searchParams}).json<{data: any}>()
    return answer.data
  }
}

function listingPath(listingId: string | number) {
  // The id is escaped to stay one path segment: `a/b` becomes `a%2Fb`.
  return `bff/listings/${encodeURIComponent(listingId)}`
}
