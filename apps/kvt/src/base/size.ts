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

const formatAcres = (sqft: number) => {
  const acres = digits.format(sqft / SQFT_PER_ACRE)
  return `${acres}\u00a0${acres === '1' ? 'acre' : 'acres'}`
}

/** Large land is told in acres. */
export const formatArea = (sqft: number) => (sqft < SQFT_PER_ACRE ? formatSize(sqft) : formatAcres(sqft))

/** Of land without a house: the register has it in acres, and who looks for a small plot thinks in square feet. */
export const formatPlot = (sqft: number) => (sqft < SQFT_PER_ACRE ? `${formatAcres(sqft)} (${formatSize(sqft)})` : formatAcres(sqft))

/** A span to search within: "500 – 1,000 sqft". Nothing when it is open. */
export function formatSizeRange({min, max}: {min?: number | null; max?: number | null}): string | undefined {
  if (min && max && max < SQFT_PER_ACRE) return rangeText(digits.format(min), formatSize(max))
  return rangeText(min && formatArea(min), max && formatArea(max))
}
