import type {PriceInsightAnswer} from '@/core/api/mobile-bff/PriceInsightsApi'
import type {TransactionFilter} from '@/core/api/mobile-bff/transactionQuery'
import {MIN_TRANSACTION_COUNT, mapPriceInsights, type PriceInsight} from '@/core/insights/comparison/priceInsights'
import {ListingIntent} from '@/core/market-data/codes'
import {BaseRemoteRepository} from '@/core/older/network/BaseRemoteRepository'
import {unknownError} from '@/core/older/network/errorRecords'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import {captureException} from '@/core/report/captureException'
import {buildConfig} from '@/platform/build-config'
import type {ListingRecord} from '@zv/listings/ListingRecord'

interface PastInsightRequest {
  listing: ListingRecord
  transactionFilter: TransactionFilter
  /** How far around the listing its transactions lie. */
  lastUsedLevel: string
}

/** How prices stand, as the app's own screens ask for it. The listing page has a way of its own. */
export class PropertyTransactionRepository extends BaseRemoteRepository {
  getSimilarListingPriceInsights({listing}: {listing: ListingRecord}) {
    const {id: listingId, propertyTypeGroup, propertyTypeCode: propertyType, propertyId} = listing
    const query = {listingId, propertyTypeGroup, propertyType, minTransactionCount: MIN_TRANSACTION_COUNT, propertyId}
    return this.getInsight('/v1/price-insights', query, listing)
  }

  getPastTransactionPriceInsights({listing, transactionFilter, lastUsedLevel}: PastInsightRequest) {
    const query = {
      propertyTypeGroup: listing.propertyTypeGroup,
      propertyIdZorva: listing.propertyId,
      streetName: listing.streetName1,
      hdbEstateName: listing.hdbEstateText,
      districtCode: listing.districtCode,
      city: listing.districtText,
      projectName: listing.propertyName,
      areaName: listing.areaText,
      minTransactionCount: MIN_TRANSACTION_COUNT,
      lastUsedLocationLevel: lastUsedLevel,
      ...parseFilterToQueryParams(transactionFilter),
    }
    return this.getInsight('/v1/property-transactions/aggregated', query, listing)
  }

  private async getInsight(path: string, query: object, listing: ListingRecord) {
    try {
      const {data, status} = await this.networkService.get<PriceInsightAnswer | string>({
        baseApi: this.urlService.bffUrl,
        path,
        data: {region: buildConfig.COUNTRY, ...query},
      })
      // A page where an answer belongs.
      if (typeof data === 'string') return failedResult(unknownError)
      return new Result<PriceInsight>(true, mapPriceInsights(data, listing), status)
    } catch (error: any) {
      captureException(error, {extras: {listingId: listing.id}})
      return failedResult(error)
    }
  }
}

function parseFilterToQueryParams({transactionType, minSize, maxSize, bedroom, hdbFlatType}: TransactionFilter) {
  return {
    transactionType: transactionType === ListingIntent.Sale ? 'sales' : 'rental',
    minSize: minSize || undefined,
    maxSize: maxSize || undefined,
    bedrooms: bedroom?.length ? bedroom : undefined,
    flatTypeName: hdbFlatType?.length ? hdbFlatType : undefined,
  }
}
