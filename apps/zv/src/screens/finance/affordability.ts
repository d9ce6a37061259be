import {AffordabilityState} from '@/core/finance/loanTerms'

interface Savings {
  cash?: number
  providentFund?: number
}

const budgetOf = ({cash = 0, providentFund = 0}: Savings, maximumLoan: number) => maximumLoan + cash + providentFund

/** Without financial details nobody can tell. */
export function determineAffordabilityState(details: Savings | undefined, maximumLoan: number, propertyPrice: number): AffordabilityState {
  if (!details) return AffordabilityState.Default
  return budgetOf(details, maximumLoan) >= propertyPrice ? AffordabilityState.InBudget : AffordabilityState.OverBudget
}

export function calculateTopUpAmount(details: Savings | undefined, maximumLoan: number, propertyPrice: number): number {
  return details ? Math.max(0, propertyPrice - budgetOf(details, maximumLoan)) : 0
}
