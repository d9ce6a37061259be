/*
 * Picks and joins ready-made strings into the price, floor area and price per area of one unit
 * type; no figure is calculated. The type of price decides which strings count, and the floor area
 * goes through `span`, which writes a shared unit once. A missing unit type is allowed: price and
 * price per area then give null, the floor area an empty string.
 */
import type {UnitTypeRecord} from '@/core/listing/ListingFacts'
import {PriceType} from '@/core/market-data/codes'
import type {Translation} from '@zv/base/providers/TranslationProvider'
import {ProjectPriceFormatType} from '@zv/listings/listingConstants'

// A developer's project is sold by types of unit: what a card says of one.

export function formatUnitPrice(
  unitType: UnitTypeRecord | undefined,
  t: Translation['t'],
  format: ProjectPriceFormatType = ProjectPriceFormatType.Default,
): string | null {
  const {priceType, minPrice = '', maxPrice, minPricePerArea = ''} = unitType ?? {}
  switch (priceType) {
    case PriceType.Range:
      // A range without an upper end falls back to the lower price, so no dash is left hanging.
      return format === ProjectPriceFormatType.Short || !maxPrice ? minPrice : `${minPrice} - ${maxPrice}`
    case PriceType.Start:
      return format === ProjectPriceFormatType.PerSquareFeet ? minPricePerArea : minPrice
    case PriceType.Ask:
      return t('price_on_ask')
    default:
      return null
  }
}

export const formatUnitSize = (unitType?: UnitTypeRecord) => span(unitType?.minFloorArea, unitType?.maxFloorArea)

export const formatUnitPsf = (unitType?: UnitTypeRecord) => unitType?.minPricePerArea || null

/** "480 sqft" and "537 sqft" as "480 - 537 sqft". */
function span(from = '', to = '') {
  // With one end missing the other stands alone, and equal ends are written once.
  if (!from || !to || from === to) return from || to
  // The captured unit keeps its space: "480 sqft" gives " sqft", and cutting those five characters
  // leaves "480". If the units differ, both ends are written whole.
  const [, unit] = /^[\d.,]+(\D+)$/.exec(from) ?? []
  return unit && to.endsWith(unit) ? `${from.slice(0, -unit.length)} - ${to}` : `${from} - ${to}`
}
