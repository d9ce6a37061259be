import {inject, injectable} from '@/core/container/injectable'
import {HttpClient, type Query} from '@/core/network/HttpClient'
import {mobileBffApiClientId} from './mobileBffService'
import {type TransactionFilter, expandObjectForQueryParams, transactionTypeOf} from './transactionQuery'

interface Range {
  min: number
  max: number
  median: number
}

export interface PriceInsightAnswer {
  price: Range
  psf: Range
  count?: number
  [member: string]: any
}

export interface TransactionInsightQuery {
  propertyTypeGroup?: string
  propertyIdZorva?: string
  streetName?: string
  hdbEstateName?: string
  districtCode?: string
  city?: string
  projectName?: string
  areaName?: string
  minTransactionCount: number
  lastUsedLocationLevel?: string
  transactionFilter?: TransactionFilter
}

@injectable('Transient')
export class PriceInsightsApi {
  constructor(@inject(mobileBffApiClientId) private readonly client: HttpClient) {}

  getSimilarListingsPriceInsights(searchParams: Query) {
    return this.client.get('v1/price-insights', {searchParams}).json<PriceInsightAnswer>()
  }

  getPastTransactionPriceInsights({transactionFilter, ...location}: TransactionInsightQuery) {
    const searchParams = {
      ...location,
      transactionType: transactionTypeOf(transactionFilter),
      ...expandObjectForQueryParams({
        minSize: transactionFilter?.minSize,
        maxSize: transactionFilter?.maxSize,
        bedrooms: transactionFilter?.bedroom,
        flatTypeName: transactionFilter?.hdbFlatType,
      }),
    }
    return this.client.get('v1/property-transactions/aggregated', {searchParams}).json<PriceInsightAnswer>()
  }
}
