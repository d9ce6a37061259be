/*
 * Asks the service for a listing's transactions and for the two kinds of price insight. Each
 * public method only builds its query and names the function that reads the answer; the shared
 * request method adds host and region, sends it and wraps the outcome in a Result. Failed requests
 * come back as failed results and not as rejections, so callers look at the result instead of
 * catching.
 */
import type {PastTransactionsAnswer} from '@/core/api/mobile-bff/PastTransactionsApi'
import type {TransactionFilter} from '@/core/api/mobile-bff/transactionQuery'
import {MIN_TRANSACTION_COUNT, mapPriceInsights} from '@/core/insights/comparison/priceInsights'
import {transactionsOf} from '@/core/insights/transactions/transactionsOf'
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

/**
 * The level is optional here, unlike for insights: the first request has none, and later ones pass
 * on what the answer named.
 */
interface TransactionsRequest {
  listing: ListingRecord
  transactionFilter: TransactionFilter
  /** Where the last answer came from; the next one stays there. */
  lastUsedLevel?: string
}

/** What was paid and how prices stand, as the app's own screens ask for it. The listing page has a way of its own. */
export class PropertyTransactionRepository extends BaseRemoteRepository {
  getPropertyTransactions({listing, transactionFilter, lastUsedLevel}: TransactionsRequest) {
    const query = {
      ...placeOf(listing),
      lastUsedLocationLevel: lastUsedLevel,
      stateName: listing.regionText,
      propertyType: listing.propertyTypeCode,
      ...parseFilterToQueryParams(transactionFilter),
    }
    // Whatever isn't a sale counts as a rental. The query makes the same split when it writes
    // 'sales' or 'rental', and the two must agree, or rentals would be read as sales.
    const isRent = transactionFilter.transactionType !== ListingIntent.Sale
    return this.ask('/v1/property-transactions/transactions', query, listing, (answer: PastTransactionsAnswer) =>
      transactionsOf(answer, buildConfig.COUNTRY, isRent),
    )
  }

  /**
   * Identifies the listing by its ids and property type alone; the place fields are only sent when
   * asking about past transactions.
   */
  getSimilarListingPriceInsights({listing}: {listing: ListingRecord}) {
    const {id: listingId, propertyTypeGroup, propertyTypeCode: propertyType, propertyId} = listing
    const query = {listingId, propertyTypeGroup, propertyType, minTransactionCount: MIN_TRANSACTION_COUNT, propertyId}
    return this.ask('/v1/price-insights', query, listing, mapPriceInsights)
  }

  getPastTransactionPriceInsights({listing, transactionFilter, lastUsedLevel}: PastInsightRequest) {
    const query = {
      ...placeOf(listing),
      minTransactionCount: MIN_TRANSACTION_COUNT,
      lastUsedLocationLevel: lastUsedLevel,
      ...parseFilterToQueryParams(transactionFilter),
    }
    return this.ask('/v1/property-transactions/aggregated', query, listing, mapPriceInsights)
  }

  /**
   * The types of answer and value follow from the reading function, which also gets the listing,
   * so mapPriceInsights can be passed as it is.
   */
  private async ask<Answer, Value>(
    path: string,
    query: object,
    listing: ListingRecord,
    read: (answer: Answer, listing: ListingRecord) => Value,
  ) {
    // Reading the answer happens inside the try as well, so an answer of an unexpected shape that
    // makes the reader throw ends as a failed result, too.
    try {
      const {data, status} = await this.networkService.get<Answer | string>({
        baseApi: this.urlService.bffUrl,
        path,
        data: {region: buildConfig.COUNTRY, ...query},
      })
      // A page where an answer belongs.
      if (typeof data === 'string') return failedResult(unknownError)
      return new Result(true, read(data, listing), status)
    } catch (error: any) {
      // Reported with the listing's id and the whole query, so that the request can be repeated. A
      // page of text returns earlier and isn't reported.
      captureException(error, {extras: {listingId: listing.id, ...query}})
      return failedResult(error)
    }
  }
}

/**
 * Shared by both requests about past transactions, so they describe the place alike. Only the
 * property id has a fallback: null or undefined becomes an empty string.
 */
const placeOf = (listing: ListingRecord) => ({
  propertyTypeGroup: listing.propertyTypeGroup,
  propertyIdZorva: listing.propertyId ?? '',
  streetName: listing.streetName1,
  hdbEstateName: listing.hdbEstateText,
  districtCode: listing.districtCode,
  city: listing.districtText,
  projectName: listing.propertyName,
  areaName: listing.areaText,
})

/**
 * Empty sizes and empty lists become undefined, so an unset filter isn't sent as an empty value. A
 * sale with a minimum of '900', bedrooms ['2'] and no flat types gives 'sales', '900' and ['2'],
 * with maxSize and flatTypeName undefined.
 */
function parseFilterToQueryParams({transactionType, minSize, maxSize, bedroom, hdbFlatType}: TransactionFilter) {
  return {
    transactionType: transactionType === ListingIntent.Sale ? 'sales' : 'rental',
    minSize: minSize || undefined,
    maxSize: maxSize || undefined,
    bedrooms: bedroom?.length ? bedroom : undefined,
    flatTypeName: hdbFlatType?.length ? hdbFlatType : undefined,
  }
}
