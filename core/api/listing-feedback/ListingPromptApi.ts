import {inject, injectable} from '@/core/container/injectable'
import {HttpClient} from '@/core/network/HttpClient'
import type {ListingPromptSource, ListingPromptType} from '@/core/constants/listingPrompts'
import {listingFeedbackApiClientId} from './listingFeedbackService'

export interface ListingPrompt {
  type: ListingPromptType
  source: ListingPromptSource
}

@injectable('Singleton')
export class ListingPromptApi {
  constructor(@inject(listingFeedbackApiClientId) private readonly client: HttpClient) {}

  getListingPrompts(listingIds: string) {
    const searchParams = {listingIds, brand: 'zv', scope: 'CONSUMER'}
    return this.client.get('v1/listing/prompts', {searchParams}).json<ListingPrompt[]>()
  }
}
