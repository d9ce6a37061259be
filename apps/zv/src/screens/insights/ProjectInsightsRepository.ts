import {BaseRemoteRepository} from '@/core/older/network/BaseRemoteRepository'
import {unknownError} from '@/core/older/network/errorRecords'
import type {RequestOptions} from '@/core/older/network/NetworkService'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import {ListingIntent} from '@/core/market-data/codes'
import {mapLocationResponse, mapPriceInsightsResponse, type ProjectAnswer} from './mapProjectInsights'

/** They only go with a list of homes, and nobody waits for them. */
const TIMEOUT = 2000

interface ProjectInsightsRequest {
  projectId: string
  intent?: string
  /** Any number without it. */
  bedroom?: number
  requestOptions?: RequestOptions
}

/** What is known of a condominium: what it costs, and what is near. */
export class ProjectInsightsRepository extends BaseRemoteRepository {
  async fetchProjectInsights({projectId, intent, bedroom, requestOptions}: ProjectInsightsRequest) {
    try {
      const {data: answer, status} = await this.networkService.get<ProjectAnswer | string>({
        baseApi: this.urlService.marketplaceBffUrl,
        path: '/bff/v1/data-insights/project',
        data: {
          projectId,
          bedrooms: bedroom,
          intent: intent === ListingIntent.Sale ? ListingIntent.Sale : ListingIntent.Rent,
          ...this.regionData,
        },
        options: {timeout: TIMEOUT, ...requestOptions},
      })
      // A page where an answer belongs.
      if (!answer || typeof answer === 'string') return failedResult(unknownError)
      const {priceInsights, location} = answer.data
      return new Result(true, {priceInsights: mapPriceInsightsResponse(priceInsights), location: mapLocationResponse(location)}, status)
    } catch (error: any) {
      return failedResult(error)
    }
  }
}
