import {AffordabilityState} from '@/core/finance/loanTerms'
import type {FinancialFormEntity} from '@/core/storage/persistent/FinancialFormEntity'
import {removeCommas} from '@/core/text/numbers'

type FinanceForm = Partial<Pick<FinancialFormEntity, 'yearOfBirth' | 'monthlyIncome' | 'monthlyExpenses' | 'cash' | 'providentFund'>>

interface Budget {
  financeForm?: FinanceForm
  propertyPrice: number
  /** Undefined while the bank's answer is not there. */
  totalMaxLoanSize?: number
}

const amountOf = (text?: string | null) => parseFloat(removeCommas(text) || '0')

function savingsOf({cash, providentFund}: FinanceForm) {
  return amountOf(cash) + amountOf(providentFund)
}

/** Whether loan and savings reach the price; "default" until the form says anything. */
export function getAffordabilityState({financeForm = {}, propertyPrice, totalMaxLoanSize = NaN}: Budget): AffordabilityState {
  const {monthlyIncome, yearOfBirth, monthlyExpenses, cash, providentFund} = financeForm
  const isFilled = amountOf(cash) || amountOf(providentFund) || monthlyIncome || yearOfBirth || monthlyExpenses
  if (!isFilled) return AffordabilityState.Default
  return totalMaxLoanSize + savingsOf(financeForm) >= propertyPrice ? AffordabilityState.InBudget : AffordabilityState.OverBudget
}

/** What is missing to the price; not a number without a loan to count on. */
export function getTopUpAmount({financeForm = {}, propertyPrice, totalMaxLoanSize = NaN}: Budget): number {
  return Math.max(0, propertyPrice - totalMaxLoanSize - savingsOf(financeForm))
}
