import type {PriceInsightAnswer} from '@/core/api/mobile-bff/PriceInsightsApi'
import type {TransactionFilter} from '@/core/api/mobile-bff/transactionQuery'
import type {AnyListing} from '@/core/listing/ListingFacts'
import {ListingIntent} from '@/core/market-data/codes'
import {isPositiveNumber} from '@/core/text/numbers'
import {mapListingBed} from '../filters/filters'
import type {PastTransaction} from '../transactions/PastTransaction'

/** Also the names of an insight's two groups of figures. */
export const PriceInsightsType = {Price: 'price', Psf: 'psf'} as const
export type PriceInsightsType = (typeof PriceInsightsType)[keyof typeof PriceInsightsType]

export const ComparisonResult = {Higher: 'higher', Lower: 'lower', Equal: 'equal'} as const
export type ComparisonResult = (typeof ComparisonResult)[keyof typeof ComparisonResult]

/** The middle of fewer says nothing. */
export const MIN_TRANSACTION_COUNT = 2

/** How a listing's price stands against another one, in whole per cent. */
export interface Comparison {
  percentage: number
  comparisonResult: ComparisonResult
}

export interface PriceInsightMetric extends Comparison {
  min: number
  max: number
  median: number
}

/** Missing figures are figures that the service could not tell: there is nothing to compare with them. */
export interface PriceInsight {
  /** How many homes or transactions the figures were taken from. */
  count: number
  price?: PriceInsightMetric
  psf?: PriceInsightMetric
  /** Of homes on offer: which ones, and how far around the listing they lie. */
  similarListingIds?: readonly (string | number)[]
  lastUsedFilterLevel?: string
  /** Of past transactions: how far back they go, and the last one of a home like this. */
  lastUsedDuration?: string
  lastTransactionMetric?: LastTransactionMetric
}

export interface LastTransactionMetric {
  price?: Comparison & {value: number}
  psf?: Comparison & {value: number}
  /** In square feet. */
  area?: number
  /** As the service wrote it. */
  date: string
}

const twoDecimals = (value: number) => Number(value.toFixed(2))

/** What a listing asks, whole or for a square foot; 0 where it doesn't say. */
export function askedFor({rawPrice, floorArea}: AnyListing, type: PriceInsightsType): number {
  return twoDecimals(Number(type === PriceInsightsType.Price ? rawPrice : floorArea?.sqft?.pricePerArea) || 0)
}

/** Within one per cent two prices are the same. Nothing can be said without both. */
export function compare(asked: number, reference: number): Comparison | undefined {
  if (!isPositiveNumber(asked) || !isPositiveNumber(reference)) return undefined
  const difference = ((asked - reference) / reference) * 100
  return {
    // Not -0.
    percentage: Math.round(difference) || 0,
    comparisonResult:
      Math.abs(difference) <= 1 ? ComparisonResult.Equal : difference > 0 ? ComparisonResult.Higher : ComparisonResult.Lower,
  }
}

/** An answer beside the listing that it was asked for. Throws for what is no insight: that nothing was found must be said by the service. */
export function mapPriceInsights(answer: PriceInsightAnswer, listing: AnyListing): PriceInsight {
  const {count, price, psf, ...rest} = answer
  if (typeof count !== 'number') throw new TypeError('A price insight without a count')
  const metric = (type: PriceInsightsType, told: PriceInsightAnswer['price'] | null | undefined) => {
    const [min, median, max] = [told?.min, told?.median, told?.max].map(figure => twoDecimals(Number(figure) || 0))
    const comparison = min && max ? compare(askedFor(listing, type), median) : undefined
    return comparison && {min, max, median, ...comparison}
  }
  return {...rest, count, price: metric(PriceInsightsType.Price, price), psf: metric(PriceInsightsType.Psf, psf)}
}

/** The last transaction of a home with as many bedrooms. */
export function mapLastTransactedData(transactions: readonly PastTransaction[], listing: AnyListing): LastTransactionMetric | undefined {
  const {bedsCount} = listing
  if (bedsCount == null) return undefined
  const last = transactions.find(({bedrooms}) => bedrooms != null && Number(bedrooms) === bedsCount)
  if (!last?.contractDate) return undefined
  const metric = (type: PriceInsightsType, told?: number | null) => {
    const value = twoDecimals(Number(told) || 0)
    const comparison = compare(askedFor(listing, type), value)
    return comparison && {value, ...comparison}
  }
  return {
    price: metric(PriceInsightsType.Price, last.transactedPrice),
    psf: metric(PriceInsightsType.Psf, last.psf),
    area: last.areaSqft ?? undefined,
    date: last.contractDate,
  }
}

/** Which past transactions a listing is compared with: those of homes of its size. */
export function initializeTransactionFilter(listing: AnyListing): TransactionFilter {
  const {isLandOnly, isRent, bedsCount, floorArea} = listing
  const bedroom = mapListingBed(bedsCount)
  const area = floorArea?.sqft?.area
  return {
    transactionType: isRent && !isLandOnly ? ListingIntent.Rent : ListingIntent.Sale,
    bedroom: bedroom ? [bedroom] : undefined,
    ...(area && {minSize: String(area - area * 0.1), maxSize: String(area + area * 0.1)}),
  }
}
