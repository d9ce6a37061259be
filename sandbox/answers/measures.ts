/*
 * Formats prices and areas for three markets. The area comes in square metres for th and in square
 * feet for the others, and measured derives the second unit from it, so that each size has a price
 * per unit beside it. Amounts go through money, while the locale picks the words for units and
 * months.
 */
import type {Market} from '../../core/market-data/types.ts'
import type {Locale} from '../data/texts.ts'

const SQFT_PER_SQM = 10.764
const SQM_PER_WAH = 4

const currencies = {sg: 'S$ ', my: 'RM ', th: '฿'}
export const currencyCodes = {sg: 'SGD', my: 'MYR', th: 'THB'}

const grouped = (value: number) => value.toLocaleString('en-US', {maximumFractionDigits: 2})

/**
 * Whole amounts get thousands separators, others two decimals and no separators: 1200 gives S$
 * 1,200 and 3.5 gives S$ 3.50.
 */
export const money = (value: number, market: Market) => currencies[market] + (Number.isInteger(value) ? grouped(value) : value.toFixed(2))

export function priceText(value: number, market: Market, intent: 'SALE' | 'RENT', locale: Locale): string {
  const month = locale === 'th' ? ' /เดือน' : ' /mo'
  return money(value, market) + (intent === 'RENT' ? month : '')
}

const words = {en: {sqft: 'sqft', sqm: 'sqm', wah: 'sq wah'}, th: {sqft: 'ตร.ฟุต', sqm: 'ตร.ม.', wah: 'ตร.ว.'}}

/** Thai land is counted in rai, ngan and square wah. */
function thaiLand(sqm: number, locale: Locale): string {
  // Rounded before it is split, so that the parts add up: 3,000 sqm is 750 wah, told as 1 rai 3
  // ngan 50 sq wah.
  const wah = Math.round(sqm / SQM_PER_WAH)
  const parts = [
    [Math.floor(wah / 400), locale === 'th' ? 'ไร่' : 'rai'],
    [Math.floor((wah % 400) / 100), locale === 'th' ? 'งาน' : 'ngan'],
    [wah % 100, words[locale].wah],
  ]
  // Parts of zero are left out, so less than half a wah gives an empty string.
  return parts
    .filter(([count]) => count)
    .map(([count, unit]) => `${count} ${unit}`)
    .join(' ')
}

export interface Measured {
  sizes: {uom: string; value: number; formatted: string}[]
  perArea: {uom: string; min: number; text: string}[]
}

/** An area in the market's units, with what one unit of it costs. */
export function measured(area: number, price: number, market: Market, locale: Locale, isLand = false): Measured {
  const {sqft, sqm, wah} = words[locale]
  const per = (uom: string, size: number, text: (amount: string) => string) => {
    // min keeps its cents, while the text drops them from 100 up: 1,500,000 for 1,100 sqft is
    // 1363.64 and S$ 1,364 psf.
    const min = Math.round((price / size) * 100) / 100
    return {uom, min, text: text(money(min < 100 ? min : Math.round(min), market))}
  }
  if (market !== 'th') {
    const metres = Math.round(area / SQFT_PER_SQM)
    return {
      sizes: [
        {uom: 'sqft', value: area, formatted: `${grouped(area)} ${sqft}`},
        {uom: 'sqm', value: metres, formatted: `${grouped(metres)} ${sqm}`},
      ],
      perArea: [per('sqft', area, amount => `${amount} psf`), per('sqm', metres, amount => `${amount} / ${sqm}`)],
    }
  }
  const metres = {uom: 'sqm', value: area, formatted: `${grouped(area)} ${sqm}`}
  // Without land, the thai entry repeats the square metres under its own uom.
  if (!isLand) {
    const text = (amount: string) => `${amount} / ${sqm}`
    return {sizes: [metres, {...metres, uom: 'thai'}], perArea: [per('sqm', area, text), per('thai', area, text)]}
  }
  // Value and price use the unrounded figure; only the text from thaiLand is rounded.
  const wahs = area / SQM_PER_WAH
  return {
    sizes: [metres, {uom: 'thai', value: wahs, formatted: thaiLand(area, locale)}],
    perArea: [per('sqm', area, amount => `${amount} / ${sqm}`), per('thai', wahs, amount => `${amount} / ${wah}`)],
  }
}
