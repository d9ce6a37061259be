/*
 * Holds the range of each finance field and judges a typed text by it.
 */
import {getFieldError, type Limits} from '../mortgageInput'

export type FinanceField = 'yearOfBirth' | 'monthlyIncome' | 'monthlyExpenses' | 'cash' | 'providentFund'

/**
 * Worked out anew on each call, as the years move on: in 2025 they run from 1955 to 2004, both
 * included.
 */
export function getFinanceLimits(): Record<FinanceField, Limits> {
  const year = new Date().getFullYear()
  return {
    yearOfBirth: [year - 70, year - 21],
    monthlyIncome: [1000, 99_999],
    monthlyExpenses: [0, 99_999],
    cash: [0, 99_999_999],
    providentFund: [0, 99_999_999],
  }
}

/** Not everybody has a provident fund. */
export function isFinanceFieldValid({field, value}: {field: FinanceField; value: string}): boolean {
  // Empty text is settled first, since getFieldError would call it too low.
  return value ? !getFieldError(value, getFinanceLimits()[field]) : field === 'providentFund'
}
