import type {FinanceDetails} from '@/core/change-streams/changeStreams'
import {asNumber, removeCommas} from '@/core/text/numbers'

const amountOf = (told: unknown) => asNumber(typeof told === 'string' ? removeCommas(told) : told) ?? 0

/** What the form or an earlier version has kept; nothing where no bank could reckon with it. */
export function readFinanceDetails(kept: unknown): FinanceDetails | null {
  const {yearOfBirth, monthlyIncome, monthlyExpenses, cash, providentFund} = (kept ?? {}) as Partial<Record<keyof FinanceDetails, unknown>>
  const details = {
    yearOfBirth: amountOf(yearOfBirth),
    monthlyIncome: amountOf(monthlyIncome),
    monthlyExpenses: amountOf(monthlyExpenses),
    cash: amountOf(cash),
    providentFund: amountOf(providentFund),
  }
  return details.yearOfBirth && details.monthlyIncome ? details : null
}
