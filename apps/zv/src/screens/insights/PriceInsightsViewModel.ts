import {action, computed, makeObservable, observable} from 'mobx'
import type {TransactionFilter} from '@/core/api/mobile-bff/transactionQuery'
import {initializeTransactionFilter, type PriceInsight, PriceInsightsType} from '@/core/insights/comparison/priceInsights'
import {supportsPastTransactionPriceInsights, supportsSimilarListingPriceInsights} from '@/core/insights/comparison/supportedInsights'
import type {FailureKind} from '@/core/loading/failureKindOf'
import {Load} from '@/core/loading/Load'
import {Loading, success} from '@/core/network/Result'
import {buildConfig} from '@/platform/build-config'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {PropertyTransactionRepository} from './PropertyTransactionRepository'

/** What somebody who has looked at a listing knows of its price already. */
export interface KnownInsights {
  similarListingPriceInsights?: PriceInsight
  pastTransactionPriceInsights?: PriceInsight
  /** How far around the listing its past transactions lie. Without it nobody can tell which ones to compare with. */
  lastUsedLevel?: string
  transactionFilter?: TransactionFilter
  priceInsightType?: PriceInsightsType
}

type Repository = Pick<PropertyTransactionRepository, 'getSimilarListingPriceInsights' | 'getPastTransactionPriceInsights'>

type Insight = Load<unknown, Awaited<ReturnType<Repository['getSimilarListingPriceInsights']>>>

/** How a listing's price stands against what similar homes ask, and what was paid for them. */
export class PriceInsightsViewModel {
  priceInsightType: PriceInsightsType
  readonly lastUsedLevel?: string
  readonly similarListings: Insight
  readonly pastTransactions: Insight

  constructor(
    repository: Repository,
    readonly listing: ListingRecord,
    known: KnownInsights = {},
  ) {
    const {lastUsedLevel = '', transactionFilter = initializeTransactionFilter(listing), priceInsightType = PriceInsightsType.Price} = known
    this.priceInsightType = priceInsightType
    this.lastUsedLevel = lastUsedLevel
    this.similarListings = new Load(() => repository.getSimilarListingPriceInsights({listing}))
    this.pastTransactions = new Load(() => repository.getPastTransactionPriceInsights({listing, transactionFilter, lastUsedLevel}))
    makeObservable(this, {priceInsightType: observable, failure: computed, setPriceInsightType: action})
    const {similarListingPriceInsights: similar, pastTransactionPriceInsights: past} = known
    // Where nobody looks nothing is found: for homes of another kind, and without a place to look in.
    if (similar ?? !this.showSimilarListings) this.similarListings.result = success(similar ?? {count: 0})
    if (past ?? !(lastUsedLevel && this.showPastTransactions)) this.pastTransactions.result = success(past ?? {count: 0})
  }

  get showSimilarListings() {
    return supportsSimilarListingPriceInsights(this.listing, buildConfig.COUNTRY)
  }

  get showPastTransactions() {
    return supportsPastTransactionPriceInsights(this.listing, buildConfig.COUNTRY)
  }

  /** Why nothing at all can be shown. */
  get failure(): FailureKind | undefined {
    const loads = this.showPastTransactions ? [this.similarListings, this.pastTransactions] : [this.similarListings]
    return loads.every(load => this.isBroken(load)) ? (loads[0].failure ?? 'failed') : undefined
  }

  /** Figures that can't be right are a failure, too. */
  isBroken({result}: Insight): boolean {
    return result.status === 'success' ? result.data.count > 0 && !result.data[this.priceInsightType] : result.status === 'failure'
  }

  /** Asks for what isn't known. */
  start() {
    if (this.similarListings.result === Loading) void this.similarListings.start()
    if (this.pastTransactions.result === Loading) void this.pastTransactions.start()
  }

  readonly retry = () => {
    void this.similarListings.start()
    if (this.showPastTransactions) void this.pastTransactions.start()
  }

  setPriceInsightType(type: PriceInsightsType) {
    this.priceInsightType = type
  }
}
