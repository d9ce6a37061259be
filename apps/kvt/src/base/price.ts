import {perAreaNumber} from '@/core/insights/figures'
import {appConfiguration} from './appConfiguration'
import {textsFrom} from './texts'

const t = textsFrom({
  contact_for_price: 'Price on request',
  from_price_template: 'From {{price}}',
  up_to_price_template: 'Up to {{price}}',
  from_min_to_max_template: '{{min}} – {{max}}',
  min_range: '{{min}}+',
  max_range: 'Up to {{max}}',
  sale: 'Sale: {{price}}',
  rent: 'Rent: {{price}}',
})

const CURRENCY = 'RM'
const NO_BREAK = '\u00a0'
const digits = new Intl.NumberFormat('en', {maximumFractionDigits: 2})

/** An amount that isn't there is null or 0. */
export interface PriceObject {
  type?: string | null
  label?: string | null
  symbol?: string | null
  min?: number | null
  max?: number | null
}

export const amount = (value: number) => `${CURRENCY}${NO_BREAK}${digits.format(value)}`

/** Of a figure that the service has worked out. A month's rent of a square foot is a matter of sen, and nothing else is. */
export function roundedAmount(value?: string | number | null): string | undefined {
  const exact = Number(value)
  return exact > 0 ? `${CURRENCY}${NO_BREAK}${perAreaNumber(exact)}` : undefined
}

/** "RM 500,000", or the span, or what is known of it. */
export function formatBarePrice({min, max}: PriceObject = {}): string {
  if (!min && !max) return t('contact_for_price')
  if (Math.min(min ?? 0, max ?? 0) < 0) return ''
  if (!max) return t('from_price_template', {price: amount(min!)})
  if (!min) return t('up_to_price_template', {price: amount(max)})
  return min === max ? amount(min) : t('from_min_to_max_template', {min: amount(min), max: amount(max)})
}

function formatSinglePrice(price: PriceObject, ignoresPriceSymbol?: boolean): string {
  const symbol = ignoresPriceSymbol ? '' : (price.symbol ?? '')
  const hasAmount = Boolean(price.min || price.max)
  const text = [symbol + formatBarePrice(price), hasAmount && price.label].filter(Boolean).join(' ')
  const {type} = price
  return appConfiguration.showsPriceTypeLabel && (type === 'sale' || type === 'rent') ? t(type, {price: text}) : text
}

/** Whether it goes before the others of its type. Usually one for all does, before those with a label of their own. */
function isPreferred({type, label}: PriceObject) {
  const {preferredPriceLabelForSale, preferredPriceLabelForRent} = appConfiguration
  return (label ?? '') === (type === 'rent' ? preferredPriceLabelForRent : type === 'sale' ? preferredPriceLabelForSale : '')
}

/** The one that stands for all of its type. */
export function preferredPrice<Price extends PriceObject>(prices: readonly Price[], type: 'sale' | 'rent'): Price | undefined {
  const ofType = prices.filter(price => price.type === type)
  return ofType.find(isPreferred) ?? ofType[0]
}

interface Shown {
  /** Every price, in place of the first of each type. */
  showsAllPrices?: boolean
  separator?: string
  ignoresPriceSymbol?: boolean
}

/** The prices of a home: one that is for sale and for rent has one of each. */
export function formatPrices(prices: readonly PriceObject[], {showsAllPrices, separator = '\n', ignoresPriceSymbol}: Shown = {}): string {
  const inOrder = showsAllPrices ? prices : [...prices].sort((a, b) => Number(isPreferred(b)) - Number(isPreferred(a)))
  const types = [...new Set(prices.map(({type}) => type))]
  const shown = types.flatMap(type => inOrder.filter(price => price.type === type).slice(0, showsAllPrices ? undefined : 1))
  return shown.map(price => formatSinglePrice(price, ignoresPriceSymbol)).join(separator)
}

function short(value: number): string {
  // RM 999,999 is a million, not a thousand thousands.
  const [divisor, unit] = value < 1e3 ? [1, ''] : value < 999_995 ? [1e3, 'k'] : [1e6, 'M']
  return CURRENCY + NO_BREAK + digits.format(value / divisor) + unit
}

/** A span to search within, as short as a button needs it: "RM 500k – RM 1.25M". Nothing when it is open. */
export function formatPriceRange({min, max}: PriceObject): string | undefined {
  return rangeText(min && short(min), max && short(max))
}

/** Either end may be open. */
export function rangeText(min?: string | number | null, max?: string | number | null): string | undefined {
  if (min && max) return t('from_min_to_max_template', {min, max})
  if (min) return t('min_range', {min})
  return max ? t('max_range', {max}) : undefined
}
