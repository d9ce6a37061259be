import type {Answers} from '../http/answers.ts'
import {flag, number, oneOf, optional, text, wholeNumber} from '../http/checks.ts'

/** Sample rates; small loans get none. */
const LEAST_LOAN = 50000

export const finance: Answers = {
  'GET /v2/sg/packages': call => {
    const {propertyType, loanAmount} = call.query({
      propertyStatus: oneOf('BUC', 'Completed'),
      propertyType: oneOf('HDB', 'Private'),
      loanAmount: number,
      loanType: optional(oneOf('New Purchase')),
      isDeviated: optional(flag),
      limit: optional(wholeNumber),
    })
    if (loanAmount < LEAST_LOAN) return {data: []}
    return {data: [{bankName: 'Sample Bank', interestRates: [{year1: {interestRate: propertyType === 'HDB' ? '2.45' : '2.6'}}]}]}
  },

  'GET /v1/my/packages': call => {
    const {minLoanAmount} = call.query({
      propertyStatus: optional(oneOf('Under Construction', 'Completed')),
      minLoanAmount: number,
      sortOrder: optional(oneOf('ASC', 'DESC')),
      sortKey: optional(text),
      offset: optional(wholeNumber),
      limit: optional(wholeNumber),
    })
    return {packages: minLoanAmount < LEAST_LOAN ? [] : [{bankName: 'Sample Bank', interestRate: 3.9}]}
  },
}
