/*
 * Passes the calls of view models on to the remote source and adds what that source can't know:
 * how long to wait and which listings the user has opened. Methods that set a timeout by the
 * connection ask for it before each request. Lists and details then go through `markViewed`, which
 * changes the records of a successful answer in place, so callers get the same result object back.
 * The remaining calls are handed over as they are.
 */
import type {RequestOptions} from '@/core/older/network/NetworkService'
import type {Result} from '@/core/older/network/OlderResult'
import {type Connectivity, connectivity} from '@/platform/connectivity'
import type {ListingId} from '@zv/criteria/CriteriaFields'
import type {SearchParams, SearchQuery} from '@zv/criteria/searchParams'
import type {PromptRequest} from './ListingFeedbackCalls'
import type {ListingRecord, PaginatedListings} from './ListingRecord'
import type {ListingsRemoteRepository, ListingsRequest, PicksRequest} from './ListingsRemoteRepository'
import type {ViewedListingsRepository} from './ViewedListingsRepository'

interface Dependencies {
  localDataSource: Pick<ViewedListingsRepository, 'getViewedListings' | 'addViewedListing'>
  remoteDataSource: ListingsRemoteRepository
  netInfo?: Pick<Connectivity, 'fetch'>
}

/**
 * Milliseconds, and the same on every connection: counting doesn't ask for the network first.
 */
const COUNT_TIMEOUT = 2000
const TIMEOUT = 5000
/** Slow networks get more time. */
const cellularTimeouts: Partial<Record<string, number>> = {'2g': 7000, '3g': 6000}

const VISITED_LISTINGS_SENT = 10

/** Where view models get listings: it waits as long as the connection deserves and marks what the user has opened before. */
export class ListingsRepository {
  private readonly local: Dependencies['localDataSource']
  private readonly remote: ListingsRemoteRepository
  private readonly netInfo: Pick<Connectivity, 'fetch'>

  constructor({localDataSource, remoteDataSource, netInfo = connectivity}: Dependencies) {
    this.local = localDataSource
    this.remote = remoteDataSource
    this.netInfo = netInfo
  }

  fetchListingsCount(searchCriteria: SearchParams) {
    return this.remote.fetchListingsCount(searchCriteria, {timeout: COUNT_TIMEOUT})
  }

  async fetchListings({requestOptions, ...request}: ListingsRequest) {
    const timeout = await this.getTimeOut()
    // The caller's options are spread last, so a timeout of their own replaces the computed one. A
    // `timeout` key that is present but undefined would replace it too.
    return this.markList(await this.remote.fetchListings({...request, requestOptions: {timeout, ...requestOptions}}))
  }

  async fetchSimilarListings(page: number, searchCriteria?: SearchQuery | null, limit?: number, options?: RequestOptions) {
    const timeout = await this.getTimeOut()
    return this.markList(await this.remote.fetchSimilarListings(page, searchCriteria, limit, {timeout, ...options}))
  }

  async fetchListingDetails(listingId: ListingId, isV5 = false, options?: RequestOptions): Promise<Result<ListingRecord>> {
    // Here the order is the reverse of the lists': the connection's timeout is written last and
    // overrides one in `options`.
    const withTimeout = {...options, timeout: await this.getTimeOut()}
    const result = isV5
      ? await this.remote.v5FetchListingDetails(listingId, withTimeout)
      : await this.remote.fetchListingDetails(listingId, withTimeout)
    // One record goes in as a list of one. It is the same object as `result.data`, so the mark
    // shows in the returned result.
    if (result.isSuccessful) await this.markViewed([result.data])
    return result
  }

  checkActiveListingsWithIds(listingIds: ListingId[], useSearchEndpoint = false) {
    return this.remote.checkBatchActiveListingsWithId(listingIds, useSearchEndpoint)
  }

  async checkActiveListingsWithDetails(listingIds: ListingId[], options?: RequestOptions, useSearchEndpoint = false) {
    // No timeout is chosen for this request; it has just what the caller gives in `options`.
    return this.markList(await this.remote.checkBatchActiveListingsWithDetails(listingIds, options, useSearchEndpoint))
  }

  async loadMapPinListings(listingIds: ListingId[], options?: RequestOptions) {
    return this.markList(await this.remote.loadMapPinListings(listingIds, options))
  }

  async fetchVeravAriduListings(request: Omit<PicksRequest, 'visitedListings'>) {
    const viewed = await this.local.getViewedListings()
    // Ids are kept with the latest last, so the negative slice takes the ten most recent. With
    // fewer than ten, all are sent.
    return this.remote.fetchVeravAriduListings({...request, visitedListings: viewed.slice(-VISITED_LISTINGS_SENT)})
  }

  addViewedListing(id: string) {
    return this.local.addViewedListing(id)
  }

  shareListing(listing: ListingRecord) {
    return this.remote.shareListing(listing)
  }

  getFeedbackStatus(request: {listingId: ListingId}) {
    return this.remote.getFeedbackStatus(request)
  }

  sendFeedback(request: {listing: ListingRecord; reviewEnum: string[]; feedback: string}) {
    return this.remote.sendFeedback(request)
  }

  getUserFeedbackList() {
    return this.remote.getUserFeedbackList()
  }

  getListingPrompt(request: PromptRequest) {
    return this.remote.getListingPrompt(request)
  }

  getRatingsAndReviews(agentIds: (string | number)[]) {
    return this.remote.getRatingsAndReviews(agentIds)
  }

  private async getTimeOut() {
    const {type, cellularGeneration = ''} = await this.netInfo.fetch()
    // A connection that isn't cellular gives false and a generation outside the table gives
    // undefined; both fall through to the default. So '3g' waits 6000 and '5g' 5000.
    return (type === 'cellular' && cellularTimeouts[cellularGeneration]) || TIMEOUT
  }

  private async markList(result: Result<PaginatedListings>) {
    // Only a successful result has `items`; a failure passes through untouched.
    if (result.isSuccessful) await this.markViewed(result.data.items)
    return result
  }

  private async markViewed(listings: ListingRecord[]) {
    const viewed = new Set(await this.local.getViewedListings())
    // Stored ids are text while a listing's may be a number, hence `String`: without it 2 would
    // never match '2'. The mark is only ever set, not cleared.
    for (const listing of listings) if (viewed.has(String(listing.id))) listing.isViewed = true
  }
}
