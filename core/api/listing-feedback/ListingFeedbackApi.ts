/*
 * Sends a user's report about a listing and reads back an earlier one. Both calls carry the brand
 * of the build, worked out once in the constructor.
 */
import {type BuildProfile, brandOf, buildProfileId} from '@/core/config/BuildProfile'
import {inject, injectable} from '@/core/container/injectable'
import {HttpClient, type Query} from '@/core/network/HttpClient'
import {listingFeedbackApiClientId} from './listingFeedbackService'

export interface ListingFeedback {
  listingId: string | number
  userId: string | number
  agentId?: string | number
  review?: {reviewEnum?: string[]; isLiked?: boolean; reviewStr?: string; isDeleted?: boolean}
  rating?: number
  createdOn?: string
}

@injectable('Transient')
export class ListingFeedbackApi {
  private readonly brand: string

  constructor(
    @inject(listingFeedbackApiClientId) private readonly client: HttpClient,
    @inject(buildProfileId) buildProfile: BuildProfile,
  ) {
    this.brand = brandOf(buildProfile)
  }

  /** The answer names the listing when the report was recorded. */
  submitFeedback(feedback: ListingFeedback) {
    // The brand goes in the query only; the body is the feedback as given.
    return this.client.post('v2/feedback', {searchParams: {brand: this.brand}, json: feedback}).json<Partial<ListingFeedback>>()
  }

  /** The user's earlier report, or a record without `listingId`. */
  getFeedback(params: Query) {
    // The build's brand comes last and wins: `brand: 'zv'` from a caller goes out as `kvt` in that
    // build.
    return this.client.get('v1/feedback', {searchParams: {...params, brand: this.brand}}).json<Partial<ListingFeedback>>()
  }
}
