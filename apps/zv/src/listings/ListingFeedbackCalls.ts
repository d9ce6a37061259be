import type {AppState} from '@/core/older/AppState'
import {attempt} from '@/core/older/network/attempt'
import {BaseRemoteRepository} from '@/core/older/network/BaseRemoteRepository'
import type {ListingId} from '@zv/criteria/CriteriaFields'
import type {ListingRecord} from './ListingRecord'

export interface PromptRequest {
  brand: string
  listingIds: ListingId[]
  columns?: string
  scope?: string
  agentId?: string | number
  types?: string
}

/** What users report of listings, and what is known of those that may be gone. */
export abstract class ListingFeedbackCalls<State extends Pick<AppState, 'locale' | 'country'>> extends BaseRemoteRepository<State> {
  getFeedbackStatus({listingId}: {listingId: ListingId}) {
    const userId = this.authViewModel?.umstIds
    const request = () =>
      this.networkService.get({
        baseApi: this.urlService.listingFeedbackUrl,
        path: '/v1/feedback',
        data: {listingId, userId, ...this.regionData},
        options: this.authenticationData,
      })
    return attempt({userId, listingId}, request, {mayBeMissing: true})
  }

  sendFeedback({listing, reviewEnum, feedback}: {listing: ListingRecord; reviewEnum: string[]; feedback: string}) {
    return attempt({listing, reviewEnum, feedback}, () =>
      this.networkService.post({
        baseApi: this.urlService.listingFeedbackUrl,
        path: '/v2/feedback',
        data: {
          listingId: String(listing.id),
          userId: this.authViewModel?.umstIds,
          agentId: String(listing.agent?.id ?? ''),
          review: {reviewEnum, isLiked: true, reviewStr: feedback, isDeleted: false},
          rating: -1,
        },
        options: {...this.authenticationData, param: this.regionData},
      }),
    )
  }

  getUserFeedbackList() {
    return attempt({}, () =>
      this.networkService.get({
        baseApi: this.urlService.listingFeedbackUrl,
        path: '/v1/feedback/search',
        data: {umstId: this.authViewModel?.umstIds, region: this.appState.country},
        options: this.authenticationData,
      }),
    )
  }

  getListingPrompt(prompt: PromptRequest) {
    const request = () =>
      this.networkService.get({
        baseApi: this.urlService.listingFeedbackUrl,
        path: '/v1/listing/prompts',
        data: {...this.regionData, ...prompt},
      })
    return attempt({...prompt}, request, {mayBeMissing: true})
  }
}
