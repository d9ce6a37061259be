/*
 * Turns the areas and prices per area of older and newer answers into maps keyed by unit, and
 * picks the text of one price to show. Sizes lead: each takes the price of its own unit and stays
 * without one if none matches, while a price without a size is dropped. Units are keys, so of two
 * sizes with the same unit the later one stays.
 */
import type {SizeMap} from '../ListingRecord'
import type {V1PricePerArea, V1Size} from './V1Listing'
import type {V5Dimension, V5PricePerArea} from './V5Listing'

/** The text of the highest price; the first one among equals. */
function highest(list: {value: number; text?: string}[]) {
  // parseInt gives NaN for text without leading digits. NaN compares false with every number, so
  // standing first it would win over all real prices.
  const known = list.filter(({value}) => !Number.isNaN(value))
  const [first, ...rest] = known
  return rest.reduce((best, entry) => (entry.value > best.value ? entry : best), first)?.text
}

export function extractPricePerArea(list?: V1PricePerArea[]) {
  // Fractions are cut before comparing: 12.9 and 12.1 both count as 12, so the first of them wins.
  return highest((list ?? []).map(({value, text}) => ({value: parseInt(String(value || 0), 10), text})))
}

/** Land has a price per area of its own; without one the floor's counts. */
export function v5ExtractPricePerArea({floor = [], land = []}: {floor?: V5PricePerArea[]; land?: V5PricePerArea[]} = {}) {
  // A single positive minimum is enough to choose the whole land list.
  const list = land.some(({min}) => typeof min === 'number' && min > 0) ? land : floor
  return highest(list.map(({min, text}) => ({value: parseInt(String(min ?? 0), 10), text})))
}

export function extractSizes(sizes?: V1Size[], pricesPerArea: V1PricePerArea[] = []): SizeMap | null {
  const entries = (sizes ?? []).flatMap(({unit, value, text}) => {
    if (!unit || value == null) return []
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

export function extractDimension(sizes: V5Dimension['size'], pricesPerArea?: V5PricePerArea[]): SizeMap | undefined {
  // Without a list of prices there are no sizes either, while an empty list still gives sizes
  // without prices.
  if (!sizes || !pricesPerArea) return undefined
  const entries = sizes.flatMap(({uom, value, formatted}) => {
    if (!uom) return []
    const price = pricesPerArea.find(entry => entry.uom === uom)
    const size = {
      area: typeof value === 'object' ? value?.value : value,
      prettyArea: formatted,
      pricePerArea: price?.min == null ? undefined : Number(price.min),
      prettyPricePerArea: price?.text,
    }
    return [[uom, size] as const]
  })
  return entries.length ? Object.fromEntries(entries) : undefined
}

export function extractAreaMeasurement({length, width}: V5Dimension = {}) {
  return length?.formatted && width?.formatted ? `${length.formatted} x ${width.formatted}` : undefined
}
