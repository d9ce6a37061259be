import {formatMarkerPriceDisplay} from '@/core/listing/formatMarkerPriceDisplay'
import {formatThousands, inCurrency} from '@/core/text/numbers'
import type {Say} from './texts/insightTexts'

/** From here on a sum is told in thousands. A rent is not. */
const LONG = 100_000
const MILLION = 1_000_000

/** "1.24M" or "2,200" */
export const priceNumber = (price: number, say: Parameters<typeof formatMarkerPriceDisplay>[1]) =>
  price < LONG ? formatThousands(price) : formatMarkerPriceDisplay(price, say, false, 2, price >= MILLION)

const sum = (value: string | number | null, say: Say) => inCurrency(say('currency_sign'), value)

/** "S$ 1.24M" or "S$ 2,200", the same in lists, sentences and charts. */
export const priceText = (price: number, say: Say) => sum(priceNumber(price, say), say)

/** From a hundred up nobody counts cents, on the listing's own page neither. */
export function perAreaNumber(psf: number): string {
  const hasCents = psf < 100 && Math.round(psf * 100) % 100 > 0
  return hasCents ? psf.toFixed(2) : String(formatThousands(Math.round(psf)))
}

/** "S$ 1,894", where the words around it say that it is by area. */
export const perAreaPrice = (psf: number, say: Say) => sum(perAreaNumber(psf), say)

/** "S$ 1,894 psf" */
export const perAreaText = (value: string, say: Say) => say('past_transactions.transaction_history_psf', {price: sum(value, say)})
