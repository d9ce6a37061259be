import {PriceType} from '@/core/market-data/codes'
import type {UnitTypeRecord} from './ListingFacts'
import type {Say} from './wording'

// A developer's project is sold by types of home: what cards and pages say of one.

export function formatUnitPrice(
  unitType: UnitTypeRecord | undefined,
  t: Say,
  format: 'default' | 'short' | 'psf' = 'default',
): string | null {
  const {priceType, minPrice = '', maxPrice, minPricePerArea = ''} = unitType ?? {}
  switch (priceType) {
    case PriceType.Range:
      return format === 'short' || !maxPrice ? minPrice : `${minPrice} - ${maxPrice}`
    case PriceType.Start:
      return format === 'psf' ? minPricePerArea : minPrice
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
  if (!from || !to || from === to) return from || to
  const [, unit] = /^[\d.,]+(\D+)$/.exec(from) ?? []
  return unit && to.endsWith(unit) ? `${from.slice(0, -unit.length)} - ${to}` : `${from} - ${to}`
}
