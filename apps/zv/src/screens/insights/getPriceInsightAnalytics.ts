/*
 * Turns the comparison of a listing's price into a short text for analytics, with fixed words for
 * a failure and for missing data.
 */
import type {PriceInsight, PriceInsightsType} from '@/core/insights/comparison/priceInsights'
import type {Result} from '@/core/network/Result'

/** How a listing compares, in a word for events: "+4%". */
export function getPriceInsightAnalytics({result}: {result: Result<PriceInsight>}, type: PriceInsightsType): string {
  if (result.status === 'failure') return 'error'
  if (result.status === 'loading' || result.data.count === 0) return 'no data available'
  const metric = result.data[type]
  if (!metric) return 'error'
  if (metric.comparisonResult === 'equal') return '0%'
  // The sign comes from the comparison alone, hence Math.abs: "lower" with -4 gives "-4%", not
  // "--4%".
  return `${metric.comparisonResult === 'higher' ? '+' : '-'}${Math.abs(metric.percentage)}%`
}
