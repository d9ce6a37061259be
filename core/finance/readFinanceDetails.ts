import type {FinanceDetails} from '@/core/change-streams/changeStreams'
import {asNumber} from '@/core/text/numbers'

/** What an earlier version or another tab has kept; nothing where no bank could reckon with it. */
export function readFinanceDetails(kept: unknown): FinanceDetails | null {
  const told = (kept ?? {}) as Partial<Record<keyof FinanceDetails, unknown>>
  const details = {
    yearOfBirth: asNumber(told.yearOfBirth) ?? 0,
    monthlyIncome: asNumber(told.monthlyIncome) ?? 0,
    monthlyExpenses: asNumber(told.monthlyExpenses) ?? 0,
    cash: asNumber(told.cash) ?? 0,
    providentFund: asNumber(told.providentFund) ?? 0,
  }
  return details.yearOfBirth && details.monthlyIncome ? details : null
}
