/*
 * Turns the sizes, prices per area and side lengths of an answer into what a listing holds, giving
 * undefined where there is nothing to show.
 */
import type {AnswerDimension, AnswerPricePerArea, AnswerSize} from './ListingAnswer'
import type {SizeMap} from './ListingFacts'

/** Sizes by unit of measure, each with the price per unit. */
export function sizesOf(sizes?: AnswerSize[], pricesPerArea?: AnswerPricePerArea[]): SizeMap | undefined {
  // An empty price list passes and leaves sizes without prices; a missing one drops the sizes too.
  if (!sizes || !pricesPerArea) return undefined
  const entries = sizes.flatMap(({uom, value, formatted}) => {
    if (!uom) return []
    const price = pricesPerArea.find(entry => entry.uom === uom)
    const size = {
      area: typeof value === 'object' ? value.value : value,
      prettyArea: formatted,
      pricePerArea: price?.min == null ? undefined : Number(price.min),
      prettyPricePerArea: price?.text,
    }
    return [[uom, size] as const]
  })
  // A unit named twice keeps its last size.
  return entries.length ? Object.fromEntries(entries) : undefined
}

/** "40 ft x 30 ft" */
export function sidesOf({length, width}: AnswerDimension = {}): string | undefined {
  return length?.formatted && width?.formatted ? `${length.formatted} x ${width.formatted}` : undefined
}
