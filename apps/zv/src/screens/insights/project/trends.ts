import {DateService} from '@/core/dates/DateService'
import type {Trends} from './mapProjectInsights'

/** One decimal in every text and table, so that differences can be checked by eye. */
const rounded = (value: number) => Number(value.toFixed(1))

export interface Growth {
  project: number
  district: number
  /** Positive where the project has gained more. */
  difference: number
  /** How far the project's homes cost more than the district's. */
  gap: number
}

/** In per cent; nothing unless all of it is known. */
export function growthOf({projectPsfChange, districtPsfChange, percentageGainPsf}: Trends = {}): Growth | undefined {
  const known = [projectPsfChange, districtPsfChange, percentageGainPsf].filter(value => Number.isFinite(value)) as number[]
  if (known.length < 3) return undefined
  const [project, district, gap] = known.map(rounded)
  return {project, district, difference: rounded(project - district), gap}
}

/** "+4.5%" */
export const changeText = (change: number) => `${change > 0 ? '+' : ''}${change}%`.replace('-', '−')

export const wayOf = (value: number) => (value > 0 ? 'higher' : value < 0 ? 'lower' : 'equal')

const monthOf = (yearsAgo: number) => DateService.format(DateService.sub(Date.now(), yearsAgo, 'year'), 'MMM YYYY', true)

/** Prices of today stand beside those of two years ago, and what was sold since last year beside the district's. */
export const trendMonths = () => ({now: monthOf(0), lastYear: monthOf(1), before: monthOf(2)})
