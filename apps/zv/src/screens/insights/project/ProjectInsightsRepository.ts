import {ListingIntent} from '@/core/market-data/codes'
import {BaseRemoteRepository} from '@/core/older/network/BaseRemoteRepository'
import {unknownError} from '@/core/older/network/errorRecords'
import type {RequestOptions} from '@/core/older/network/NetworkService'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import {mapPriceInsightsResponse, mapProjectInsights, type PriceInsightsAnswer, type ProjectAnswer} from './mapProjectInsights'

/** They go with a list of homes or fill a tab: what takes longer had better be asked for again. */
const TIMEOUT = 2000

interface ProjectInsightsRequest {
  projectId: string
  intent?: string
  /** Any number without it. */
  bedroom?: number
  requestOptions?: RequestOptions
}

/** What the service has told of the project and wants to hear again. */
export interface ProjectFacts {
  districtCode?: string
  propertyTypeCode?: string
  propertyTypeGroup?: string
  tenureCode?: string
  completionYear?: number | null
}

/** What is known of a condominium: what it costs, and what is near. */
export class ProjectInsightsRepository extends BaseRemoteRepository {
  fetchProjectInsights(request: ProjectInsightsRequest) {
    return this.ask('/bff/v1/data-insights/project', request, {}, (answer: ProjectAnswer) =>
      mapProjectInsights(answer, this.urlService.projectDetailsUrl),
    )
  }

  fetchProjectPriceInsights({facts, ...request}: ProjectInsightsRequest & {facts: ProjectFacts}) {
    return this.ask('/bff/v1/data-insights/project/price', request, facts, (answer: {data?: {data?: PriceInsightsAnswer}}) =>
      mapPriceInsightsResponse(answer.data?.data),
    )
  }

  private async ask<Answer, Value>(path: string, request: ProjectInsightsRequest, facts: ProjectFacts, read: (answer: Answer) => Value) {
    const {projectId, intent, bedroom, requestOptions} = request
    try {
      const {data: answer, status} = await this.networkService.get<Answer | string>({
        baseApi: this.urlService.marketplaceBffUrl,
        path,
        data: {
          projectId,
          bedrooms: bedroom,
          intent: intent === ListingIntent.Sale ? ListingIntent.Sale : ListingIntent.Rent,
          ...facts,
          ...this.regionData,
        },
        options: {timeout: TIMEOUT, ...requestOptions},
      })
      // A page where an answer belongs.
      if (!answer || typeof answer === 'string') return failedResult(unknownError)
      return new Result(true, read(answer), status)
    } catch (error: any) {
      return failedResult(error)
    }
  }
}
