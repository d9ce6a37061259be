/*
 * Fetches the prompts for listings from the listing feedback service, whose client it shares with
 * `ListingFeedbackApi`.
 */
import {inject, injectable} from '@/core/container/injectable'
import {ListingPromptBrand, ListingPromptScope, type ListingPromptSource, type ListingPromptType} from '@/core/listing/listingPrompts'
import {HttpClient} from '@/core/network/HttpClient'
import {listingFeedbackApiClientId} from './listingFeedbackService'

export interface ListingPrompt {
  type: ListingPromptType
  source: ListingPromptSource
}

@injectable('Singleton')
export class ListingPromptApi {
  constructor(@inject(listingFeedbackApiClientId) private readonly client: HttpClient) {}

  /**
   * The ids arrive as one string and go out as a single query value; brand and scope are the same
   * for every build.
   */
  getListingPrompts(listingIds: string) {
    const searchParams = {listingIds, brand: ListingPromptBrand.Zv, scope: ListingPromptScope.Consumer}
    return this.client.get('v1/listing/prompts', {searchParams}).json<ListingPrompt[]>()
  }
}
