import {rangeText} from './price'

const digits = new Intl.NumberFormat('en', {maximumFractionDigits: 2})

/** What the service calls the units. */
const units: Record<string, string> = {SQUARE_FEET: 'sqft', SQUARE_METERS: 'sqm', ACRES: 'acres', HECTARE: 'hectares'}

const unitName = (code?: string | null) => units[code ?? 'SQUARE_FEET'] ?? units.SQUARE_FEET

/** As in "RM 500 per acre". */
export const singleUnit = (code?: string | null) => unitName(code).replace(/s$/, '')

/** The service writes the facts of a project's homes as spans: "1,850 - 3,248". They stay in one line. */
export const spanText = (text: string) => text.replaceAll(' - ', '–\u2060')

/** "1,200 sqft", in one line; the service writes sizes as texts, with commas. */
export const formatSize = (size: string | number, unit?: string | null) =>
  `${typeof size === 'number' ? digits.format(size) : spanText(size)}\u00a0${unitName(unit)}`

const SQFT_PER_ACRE = 43_560

/** Large land is told in acres. */
export const formatArea = (sqft: number) => {
  const acres = sqft / SQFT_PER_ACRE
  return acres < 1 ? formatSize(sqft) : `${digits.format(acres)} ${acres === 1 ? 'acre' : 'acres'}`
}

/** A span to search within: "500 – 1,000 sqft". Nothing when it is open. */
export function formatSizeRange({min, max}: {min?: number | null; max?: number | null}): string | undefined {
  if (min && max && max < SQFT_PER_ACRE) return rangeText(digits.format(min), formatSize(max))
  return rangeText(min && formatArea(min), max && formatArea(max))
}
