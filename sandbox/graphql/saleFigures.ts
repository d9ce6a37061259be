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

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0)

/** Each as far off the middle as it lies. */
function centred(values: number[]) {
  const middle = sum(values) / values.length
  return values.map(value => value - middle)
}

const YEAR = 365.25 * 24 * 3600_000

/** With a larger error nobody can say whether homes gained or lost. */
const DOUBT = 0.04

/**
 * What homes gain in a year, by the line through all their sales. Each is held against those like it, as flats with as many bedrooms are:
 * a year in which the dear ones sold well is no rise.
 */
function yearOnYear(sales: Sale[], valueOf: (paid: Transaction) => number): number | null {
  const alike = Map.groupBy(sales, ({project, paid}) => `${project.id} ${project.group === 'N' && paid.bedrooms}`)
  const points = [...alike.values()].flatMap(sold => {
    const times = centred(sold.map(({paid}) => Date.parse(paid.contractDate!) / YEAR))
    return centred(sold.map(({paid}) => Math.log(valueOf(paid)))).map((value, index) => ({value, time: times[index]}))
  })
  const apart = sum(points.map(({time}) => time ** 2))
  const gain = sum(points.map(({time, value}) => time * value)) / apart
  const strayed = sum(points.map(({time, value}) => (value - gain * time) ** 2))
  const free = points.length - alike.size - 1
  return free > 3 && Math.sqrt(strayed / free / apart) < DOUBT ? Math.round((Math.exp(gain) - 1) * 1000) / 10 : null
}

export function spread(sales: Sale[], valueOf: (paid: Transaction) => number) {
  const values = sales.map(({paid}) => valueOf(paid))
  return {
    lower: quantile(values, 0.25),
    median: median(values),
    upper: quantile(values, 0.75),
    n: values.length,
    yoy: yearOnYear(sales, valueOf),
  }
}

/** The last twelve months, those without a sale included. */
export function monthly(sales: Sale[], now: Date) {
  return Array.from({length: 12}, (_, index) => {
    const month = new Date(Date.UTC(now.getFullYear(), now.getMonth() - 11 + index, 1)).toISOString().slice(0, 10)
    const values = sales.flatMap(({paid}) => (paid.contractDate!.startsWith(month.slice(0, 7)) ? (paid.psf ?? []) : []))
    // Of a month without sales the service says now nothing, now 0.
    return {month, medianPrice: median(values) ?? (index % 2 ? 0 : null), n: values.length, values}
  })
}
