import type {MortgageConfig} from '@/core/finance/mortgageConfig'
import {PMT, PPMT} from '@/core/finance/payments'
import type {ListingEntity} from '@/core/storage/in-memory/tables/ListingEntity'

interface Share {
  mortgageConfig: MortgageConfig
  isCommercial?: boolean
}

/** How much of the price banks lend at most. */
export function getLoanPercent({mortgageConfig, isCommercial = false}: Share): number {
  const {commercialLoanMaxPercent, loanMaxPercent} = mortgageConfig
  return (isCommercial && commercialLoanMaxPercent) || loanMaxPercent
}

type Borrowed = Pick<ListingEntity, 'propertyPrice' | 'isCommercial' | 'interestRate'>

/** Whether the best rate that banks offer is looked up for a listing. */
export const hasBestRate = ({mortgageConfig, isCommercial}: Share) => mortgageConfig.isBestRateAvailable && !isCommercial

/** What the listing's loan is counted with until somebody says otherwise. A loan without interest would mislead: then a usual rate stands in. */
export function getMortgage({listing, mortgageConfig}: {listing: Borrowed; mortgageConfig: MortgageConfig}): Mortgage {
  const {isCommercial, interestRate} = listing
  const {defaultPrice, defaultInterest, defaultTenure} = mortgageConfig
  const price = listing.propertyPrice ?? defaultPrice
  return {
    price,
    loan: Math.floor(price * getLoanPercent({mortgageConfig, isCommercial})),
    interestRate: (hasBestRate({mortgageConfig, isCommercial}) && interestRate) || defaultInterest,
    tenure: defaultTenure,
  }
}

export interface Mortgage {
  loan: number
  /** The length in years. */
  tenure: number
  /** The rate in per cent a year. */
  interestRate: number
  price: number
}

/** Payments split as they stand at the end of the first year. Whole amounts and shares that add up to what they are part of. */
export function calculateMortgage({loan, tenure, interestRate, price}: Mortgage, wholeInstalment = Math.floor) {
  const plan = {rate: interestRate / 100 / 12, periods: tenure * 12, present: loan}
  const payment = PMT(plan)
  const paidBack = PPMT({...plan, period: 12})
  const total = wholeInstalment(payment)
  const principal = Math.floor(paidBack)
  const principalPercent = Math.floor((paidBack / payment) * 100)
  const downpayment = price - loan
  // Multiplied first: 0.29 * 100 is less than 29.
  const downpaymentPercent = Math.floor((downpayment * 100) / price)
  return {
    loan: {amount: loan},
    monthly: {total, principal, principalPercent, interest: total - principal, interestPercent: 100 - principalPercent},
    downpayment: {total: downpayment, percent: downpaymentPercent},
    loanToValue: {percent: 100 - downpaymentPercent},
  }
}
