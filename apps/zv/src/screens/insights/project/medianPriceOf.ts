/*
 * Averages the prices of the homes handed in, so choosing the middle ones is the caller's job.
 */
import type {PricedHome} from './mapProjectInsights'

/** Homes without a price don't count. */
export function medianPriceOf(homes: readonly PricedHome[]): number | undefined {
  // Null, undefined and 0 all become an empty array here, which flatMap drops.
  const prices = homes.flatMap(({price}) => price || [])
  return prices.length > 0 ? prices.reduce((sum, price) => sum + price, 0) / prices.length : undefined
}
