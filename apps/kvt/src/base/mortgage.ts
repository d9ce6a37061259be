import {mortgageConfigs} from '@/core/finance/mortgageConfig'
import {PMT} from '@/core/finance/payments'
import type {PriceObject} from './price'

const {loanMaxPercent, defaultInterest, defaultTenure, tenureMax, wholeInstalment} = mortgageConfigs.kvt

/** What a loan is counted with until somebody says otherwise: shares and interest in per cent, terms in years. */
export const mortgageDefaults = {
  downPaymentPercentage: Math.round(100 - loanMaxPercent * 100),
  interestRate: defaultInterest,
  loanTerm: defaultTenure,
  maxLoanTerm: tenureMax,
}

/** What is counted for one price; a listing told by its highest price only goes by that one. */
export const listingPrice = ({min, max}: PriceObject = {}): number => min || max || 0

/** Whole ringgit. */
export const calculateLoanAmount = (price: number, downPaymentPercentage: number) => Math.round(price * (1 - downPaymentPercentage / 100))

export interface Terms {
  downPaymentPercentage?: number
  interestRate?: number
  loanTerm?: number
}

/** Whole ringgit a month; nothing for a term that no bank offers. */
export function calculateMonthlyPayment(price: number, terms: Terms = {}): number | undefined {
  const {downPaymentPercentage, interestRate, loanTerm} = {...mortgageDefaults, ...terms}
  if (!(loanTerm > 0 && loanTerm <= mortgageDefaults.maxLoanTerm)) return undefined
  const present = calculateLoanAmount(price, downPaymentPercentage)
  return wholeInstalment(PMT({rate: interestRate / 100 / 12, periods: loanTerm * 12, present}))
}

/** The share of the price in per cent, to two digits: the loan is counted with what people read. */
export const calculateDownPaymentPercentage = (price: number, amount: number) => (price ? Number(((amount / price) * 100).toFixed(2)) : 0)
