/*
 * Makes up to two comparisons for one listing and joins them into a single Result, with Loading
 * sent first. Each request goes through outcomeOf, which turns a rejection into a Failure, so
 * Promise.all waits for both and one failure can stand beside the other's success. Past
 * transactions are asked for only when the caller hands over its own transactions as a success. A
 * failure handed over is passed on as that comparison's outcome, without a request.
 */
import {defer, map, type Observable, startWith} from 'rxjs'
import {PriceInsightsApi} from '@/core/api/mobile-bff/PriceInsightsApi'
import {inject, injectable} from '@/core/container/injectable'
import {
  initializeTransactionFilter,
  mapLastTransactedData,
  mapPriceInsights,
  MIN_TRANSACTION_COUNT,
  type PriceInsight,
} from '@/core/insights/comparison/priceInsights'
import type {PastTransaction} from '@/core/insights/transactions/PastTransaction'
import type {ListingFacts} from '@/core/listing/ListingFacts'
import {reporterException} from '@/core/network/reporterException'
import {failure, type Failure, Loading, type Result, type Success, success} from '@/core/network/Result'
import {isExpectedError} from '@/core/use-case/isExpectedError'
import {ObservableUseCase} from '@/core/use-case/ObservableUseCase'

/** Transactions of homes like the listing, and how far around it they lie. */
export interface OwnTransactions {
  transactions: readonly PastTransaction[]
  lastUsedLocationLevel: string
}

/**
 * Always settled: without a loading state, whoever shows it has just two cases to handle.
 */
export type Outcome = Success<PriceInsight> | Failure

export interface PriceInsights {
  similarListings: Outcome
  /** Missing where the listing's kind is never registered. */
  pastTransactions?: Outcome
}

/** How a listing's price stands against what similar homes ask and what was paid for them. Either may fail without the other. */
@injectable()
export class LoadPriceInsightsUseCase extends ObservableUseCase<
  [listing: ListingFacts, propertyTypeText: string, own?: Success<OwnTransactions> | Failure],
  Result<PriceInsights>
> {
  constructor(@inject(PriceInsightsApi) private readonly api: PriceInsightsApi) {
    super()
  }

  execute(listing: ListingFacts, propertyType: string, own?: Success<OwnTransactions> | Failure): Observable<Result<PriceInsights>> {
    // A missing `own` stays undefined and leads to no past comparison at all, which differs from a
    // failed one.
    const past = own?.status === 'success' ? outcomeOf(this.pastTransactions(listing, own.data)) : own
    return defer(() => Promise.all([outcomeOf(this.similarListings(listing, propertyType)), past])).pipe(
      map(([similarListings, pastTransactions]) => {
        // The whole fails only when nothing can be shown. A missing past comparison counts as no
        // success here, so for such a listing a failure of the similar listings alone is enough.
        // If the past comparison did succeed, the failure stays inside similarListings.
        if (similarListings.status === 'failure' && pastTransactions?.status !== 'success') throw similarListings.exception
        return success({similarListings, pastTransactions})
      }),
      startWith(Loading),
    )
  }

  /** Each comparison has reported its own failure. */
  onException() {}

  private async similarListings(listing: ListingFacts, propertyType: string) {
    const answer = await this.api.getSimilarListingsPriceInsights({
      listingId: String(listing.id),
      propertyTypeGroup: listing.propertyTypeGroup ?? '',
      propertyType,
      minTransactionCount: MIN_TRANSACTION_COUNT,
      propertyId: listing.propertyId,
    })
    return mapPriceInsights(answer, listing)
  }

  /**
   * The location level of the listing's own transactions goes into the request, so these must have
   * loaded before.
   */
  private async pastTransactions(listing: ListingFacts, {transactions, lastUsedLocationLevel}: OwnTransactions) {
    const answer = await this.api.getPastTransactionPriceInsights({
      minTransactionCount: MIN_TRANSACTION_COUNT,
      propertyTypeGroup: listing.propertyTypeGroup,
      propertyIdZorva: listing.propertyId === undefined ? undefined : String(listing.propertyId),
      streetName: listing.streetName1,
      hdbEstateName: listing.hdbEstateText,
      districtCode: listing.districtCode,
      city: listing.districtText,
      projectName: listing.propertyName,
      lastUsedLocationLevel,
      areaName: listing.areaText,
      transactionFilter: initializeTransactionFilter(listing),
    })
    // The last transaction comes from the transactions handed over, not from this answer, so it is
    // there even when the answer counts none.
    return {...mapPriceInsights(answer, listing), lastTransactionMetric: mapLastTransactedData(transactions, listing)}
  }
}

/**
 * An answer that mapPriceInsights rejects by throwing ends up here as well, because it is called
 * inside the async methods.
 */
const outcomeOf = (insight: Promise<PriceInsight>): Promise<Outcome> =>
  insight.then(success<PriceInsight>, (error: unknown) => {
    // Expected errors become a Failure without a report; all others are reported and then become
    // one too.
    if (!isExpectedError(error)) reporterException(error)
    return failure(error)
  })
