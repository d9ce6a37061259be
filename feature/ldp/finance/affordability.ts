import {AffordabilityState} from '@/core/finance/loanTerms'
import type {FinancialFormEntity} from '@/core/storage/persistent/FinancialFormEntity'
import {removeCommas} from '@/core/text/numbers'

type FinanceForm = Partial<Pick<FinancialFormEntity, 'yearOfBirth' | 'monthlyIncome' | 'monthlyExpenses' | 'cash' | 'providentFund'>>

interface Budget {
  financeForm?: FinanceForm
  propertyPrice: number
  totalMaxLoanSize: number
}

/** The number that a field of the form holds; 0 where it holds none. */
export const amountOf = (text?: string | null) => parseFloat(removeCommas(text)) || 0

function savingsOf({cash, providentFund}: FinanceForm) {
  return amountOf(cash) + amountOf(providentFund)
}

/** Whether loan and savings reach the price; "default" until the form says anything. */
export function getAffordabilityState({financeForm = {}, propertyPrice, totalMaxLoanSize}: Budget): AffordabilityState {
  const {monthlyIncome, yearOfBirth, monthlyExpenses, cash, providentFund} = financeForm
  const isFilled = amountOf(cash) || amountOf(providentFund) || monthlyIncome || yearOfBirth || monthlyExpenses
  if (!isFilled) return AffordabilityState.Default
  return totalMaxLoanSize + savingsOf(financeForm) >= propertyPrice ? AffordabilityState.InBudget : AffordabilityState.OverBudget
}

/** What is missing to the price. */
export function getTopUpAmount({financeForm = {}, propertyPrice, totalMaxLoanSize}: Budget): number {
  return Math.max(0, propertyPrice - totalMaxLoanSize - savingsOf(financeForm))
}
