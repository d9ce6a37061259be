import {bankLogo, topPackages} from '../answers/loans.ts'
import {banks} from '../data/banks.ts'
import type {Answers} from '../http/answers.ts'
import {flag, number, oneOf, optional, recordWith, text, wholeNumber} from '../http/checks.ts'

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

  'GET /v1/sg/banks': ({answering: {origin}}) =>
    banks.map(({id, name}) => ({id, name, displayName: name, bankLogo: `${origin}/v1/sg/banks/${id}/logo.svg`})),

  'GET /v1/sg/banks/:id/logo.svg': call =>
    new Response(bankLogo(banks.find(({id}) => id === call.id())!), {headers: {'Content-Type': 'image/svg+xml'}}),

  'GET /v2/sg/packages/top': call =>
    topPackages(
      call.query({
        propertyType: oneOf('HDB', 'Private'),
        loanType: oneOf('New Purchase', 'Refinancing'),
        loanTenure: wholeNumber,
        loanAmount: wholeNumber,
        banks: optional(text),
        interestRateType: optional(oneOf('Fixed', 'Floating')),
        propertyStatus: optional(oneOf('BUC', 'Completed')),
        currentBank: optional(text),
        currentInterestRate: optional(number),
      }),
    ),

  'POST /v1/sg/enquiry/lead': call => {
    const {email, firstName, phoneNo, ...about} = call.body(
      recordWith({email: text, firstName: text, phoneNo: text, pdpaConsent: flag, marketingConsent: flag, enquiryData: recordWith({})}),
    )
    call.world.deliver(email, 'An expert will call you', `${firstName}, we call ${phoneNo}. You asked about: ${JSON.stringify(about)}`)
    return call.context.json({}, 201)
  },
}
