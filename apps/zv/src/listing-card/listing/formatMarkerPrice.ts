/*
 * Picks one amount for a map pin and shortens it; a project is judged by its first unit type
 * alone.
 */
import {t} from '@/core/i18n/older/t'
import {formatMarkerPriceDisplay} from '@/core/listing/formatMarkerPriceDisplay'
import {PriceType} from '@/core/market-data/codes'
import type {ListingRecord} from '@zv/listings/ListingRecord'

/** What a home costs, as short as a pin on the map wants it. */
export function formatMarkerPrice({isDeveloperProject, unitTypes, rawPrice, prettyPrice}: ListingRecord): string {
  const unitType = isDeveloperProject ? unitTypes?.[0] : undefined
  if (unitType?.priceType === PriceType.Ask) return t('price_on_ask')
  const isFrom = unitType?.priceType === PriceType.Range || unitType?.priceType === PriceType.Start
  // With a range or a starting price the lowest amount counts: a minRawPrice of 500000 beats a
  // rawPrice of 900000. Without one, rawPrice steps in.
  const amount = (isFrom && unitType.minRawPrice) || rawPrice
  if (!amount || String(amount) === '0') return t('price_on_ask')
  const short = formatMarkerPriceDisplay(amount, t)
  return short ? `${t('currency_sign')}${short}` : ((isFrom ? unitType.minPrice : prettyPrice) ?? '')
}
