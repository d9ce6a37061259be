import {IPMT, PMT, PPMT} from '@/core/finance/payments'
import {thousandSeparator} from '@/core/text/numbers'
import type {ListingEntity} from '@/core/storage/app/tables/ListingEntity'
import type {MortgageConfig} from './mortgageConfig'

interface Share {
  mortgageConfig: MortgageConfig
  isCommercial?: boolean
}

/** How much of the price banks lend at most. */
export function getLoanPercent({mortgageConfig, isCommercial = false}: Share): number {
  const {commercialLoanMaxPercent, loanMaxPercent} = mortgageConfig
  return (isCommercial && commercialLoanMaxPercent) || loanMaxPercent
}

interface Estimate {
  listing: Pick<ListingEntity, 'propertyPrice' | 'isCommercial' | 'interestRate'>
  mortgageConfig: MortgageConfig
}

/** What the listing costs a month, with thousands separated. Nothing while no interest rate is known: a loan without interest would mislead. */
export function getMonthlyTotal({listing, mortgageConfig}: Estimate): string | undefined {
  const {propertyPrice, isCommercial, interestRate} = listing
  if (!interestRate) return undefined
  const loan = Math.floor((propertyPrice ?? mortgageConfig.defaultPrice) * getLoanPercent({mortgageConfig, isCommercial}))
  const payment = PMT({rate: interestRate / 100 / 12, periods: mortgageConfig.defaultTenure * 12, present: loan})
  return thousandSeparator(Math.floor(payment)) ?? undefined
}

interface Mortgage {
  loan: number
  /** The length in years. */
  tenure: number
  /** The rate in per cent a year. */
  interestRate: number
  price: number
}

/** Payments split as they stand at the end of the first year. */
export function calculateMortgage({loan, tenure, interestRate, price}: Mortgage) {
  const plan = {rate: interestRate / 100 / 12, periods: tenure * 12, present: loan}
  const payment = PMT(plan)
  const principal = PPMT({...plan, period: 12})
  const principalPercent = Math.floor((principal / payment) * 100)
  const downpayment = price - loan
  const downpaymentPercent = Math.floor((downpayment / price) * 100)
  return {
    loan: {amount: loan},
    monthly: {
      total: Math.floor(payment),
      principal: Math.floor(principal),
      principalPercent: principalPercent || 0,
      interest: Math.floor(IPMT({...plan, period: 12})),
      interestPercent: 100 - principalPercent || 0,
    },
    downpayment: {total: downpayment, percent: downpaymentPercent},
    loanToValue: {percent: 100 - downpaymentPercent},
  }
}
