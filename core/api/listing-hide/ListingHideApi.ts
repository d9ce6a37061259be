/*
 * Reads and changes the listings a user has hidden. Reading turns a 404 into a successful answer
 * without data, while the changes let every error through to the caller.
 */
import {inject, injectable} from '@/core/container/injectable'
import {HTTPError} from '@/core/network/errors'
import {HttpClient, type Query} from '@/core/network/HttpClient'
import {listingHideApiClientId} from './listingHideService'

export interface HiddenListingsAnswer {
  isSuccess: boolean
  data?: {listings?: {id: number | string; createdOn?: string}[]}
}

/**
 * `Entry` differs by call: an object with an id to hide, one with reasons to update, a bare id to
 * restore.
 */
interface Change<Entry> {
  user: {umstId: string}
  listings: Entry[]
}

interface ChangeAnswer {
  isSuccess: boolean
}

@injectable('Transient')
export class ListingHideApi {
  constructor(@inject(listingHideApiClientId) private readonly client: HttpClient) {}

  isListingHidden(params: Query) {
    // The same request as the full list, narrowed only by `params`; the caller gets the answer and
    // not a boolean.
    return this.fetchHiddenListings(params)
  }

  fetchHiddenListings(params: Query) {
    return this.client.get('v1/listing-hide', {searchParams: params}).json<HiddenListingsAnswer>().catch(noneIfNotFound)
  }

  hideListing(change: Change<{id: string | number}>, params?: Query) {
    return this.client.post('v1/listing-hide', {searchParams: params, json: change}).json<ChangeAnswer>()
  }

  updateHideReasons(change: Change<{id: string | number; hiddenReason: {tags: string[]}; freetext: string}>, params?: Query) {
    return this.client.patch('v1/listing-hide/reasons', {searchParams: params, json: change}).json<ChangeAnswer>()
  }

  /** Here the service takes bare ids, and may leave `isSuccess` out: only an explicit false means that nothing was restored. */
  restoreListing(change: Change<string | number>, params?: Query) {
    return this.client.post('v1/listing-hide/restore', {searchParams: params, json: change}).json<Partial<ChangeAnswer>>()
  }
}

/** The service may say "not found" of whoever has hidden nothing. */
function noneIfNotFound(error: unknown): HiddenListingsAnswer {
  // Only a 404 counts as nothing hidden. A 500 or a lost connection is thrown on, so that a
  // failure isn't taken for an empty list.
  if (error instanceof HTTPError && error.response.status === 404) return {isSuccess: true}
  throw error
}
