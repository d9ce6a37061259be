/*
 * Joins sizes with prices of the same unit into a map keyed by unit, or gives null when no size
 * has both a unit and a value.
 */
import type {SizeMap} from '@/core/listing/ListingFacts'
import type {V1PricePerArea, V1Size} from './V1Listing'

export function extractSizes(sizes?: V1Size[], pricesPerArea: V1PricePerArea[] = []): SizeMap | null {
  // A size of 0 stays, as only null and undefined are dropped. If a unit comes twice, the later
  // entry overwrites the earlier one.
  const entries = (sizes ?? []).flatMap(({unit, value, text}) => {
    if (!unit || value == null) return []
    // Of several prices for one unit the first counts; its text `'900'` becomes the number 900.
    const prices = pricesPerArea.filter(price => price.unit === unit)
    const size = {
      area: typeof value === 'number' ? value : null,
      prettyArea: text,
      pricePerArea: prices[0]?.value == null ? undefined : Number(prices[0].value),
      prettyPricePerArea: prices[0]?.text || undefined,
    }
    return [[unit, size] as const]
  })
  return entries.length ? Object.fromEntries(entries) : null
}
