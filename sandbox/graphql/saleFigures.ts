import type {Transaction} from '../answers/transactions.ts'
import type {PlacedProject} from '../data/types.ts'

export interface Sale {
  project: PlacedProject
  paid: Transaction
}

export const yearsAgo = (now: Date, years: number) =>
  new Date(now.getFullYear() - years, now.getMonth(), now.getDate()).toISOString().slice(0, 10)

function quantile(values: number[], share: number): number | null {
  if (!values.length) return null
  const inOrder = values.toSorted((a, b) => a - b)
  const place = (values.length - 1) * share
  const [below, above] = [inOrder[Math.floor(place)], inOrder[Math.ceil(place)]]
  return below + (above - below) * (place % 1)
}
export const median = (values: number[]) => quantile(values, 0.5)

/** So many sales a year make a trend. */
const TREND = 4

/** What homes have gained, each against those like it, as flats with as many bedrooms are: a year in which the dear ones sold well is no rise. */
function yearOnYear(sales: Sale[], now: Date, valueOf: (paid: Transaction) => number): number | null {
  const year = yearsAgo(now, 1)
  const alike = Map.groupBy(sales, ({project, paid}) => `${project.id} ${project.group === 'N' && paid.bedrooms}`)
  const compared = [...alike.values()].flatMap(sold => {
    const usual = median(sold.map(({paid}) => valueOf(paid)))!
    return sold.length > 1 ? sold.map(({paid}) => ({isRecent: paid.contractDate! >= year, share: valueOf(paid) / usual})) : []
  })
  const [recent, before] = [true, false].map(asked => compared.flatMap(({isRecent, share}) => (isRecent === asked ? share : [])))
  if (Math.min(recent.length, before.length) < TREND) return null
  return Math.round((median(recent)! / median(before)! - 1) * 1000) / 10
}

export function spread(sales: Sale[], now: Date, valueOf: (paid: Transaction) => number) {
  const values = sales.map(({paid}) => valueOf(paid))
  return {
    lower: quantile(values, 0.25),
    median: median(values),
    upper: quantile(values, 0.75),
    n: values.length,
    yoy: yearOnYear(sales, now, valueOf),
  }
}

/** The last twelve months, those without a sale included. */
export function monthly(sales: Sale[], now: Date) {
  return Array.from({length: 12}, (_, index) => {
    const month = new Date(Date.UTC(now.getFullYear(), now.getMonth() - 11 + index, 1)).toISOString().slice(0, 10)
    const values = sales.flatMap(({paid}) => (paid.contractDate!.startsWith(month.slice(0, 7)) ? (paid.psf ?? []) : []))
    return {month, medianPrice: median(values), n: values.length, values}
  })
}
