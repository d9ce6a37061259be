/*
 * Answers questions about home loans with sample packages and banks, and takes the details of
 * people who want to be called. Much of the code is checks built from smaller checks, which the
 * handlers run on the query or the body before they use anything from it. A lead isn't stored
 * here: once it passes, it is delivered as a message to the address it names.
 */
import {bankLogo, topPackages} from '../answers/loans.ts'
import {banks} from '../data/banks.ts'
import type {Answers, Call} from '../http/answers.ts'
import {
  BadRequest,
  type Check,
  flag,
  members,
  number,
  oneOf,
  optional,
  plainFlag,
  plainNumber,
  record,
  recordWith,
  text,
  wholeNumber,
} from '../http/checks.ts'
import {fromApp} from '../http/headers.ts'

/** Sample rates; small loans get none. */
const LEAST_LOAN = 50000

const propertyType = oneOf('HDB', 'Private')
const loanType = oneOf('New Purchase', 'Refinancing')
const propertyStatus = oneOf('BUC', 'Completed')

/**
 * Compares with the boolean itself, so the text "true", the number 1 and a missing value are
 * refused just like false.
 */
const isTrue: Check<boolean> = (value, name) => {
  if (value !== true) throw new BadRequest(`"${name}" is ${JSON.stringify(value)}; nobody is called without having agreed to it`)
  return value
}

/** The service knows leads of one kind of phone. */
const device: Check<string> = (value, name) => {
  // Must be a text before its case can be ignored. "ANDROID" passes, and is returned as it was
  // sent.
  const given = text(value, name)
  if (given.toLowerCase() !== 'android') throw new BadRequest(`"${name}" is "${given}"; expected Android`)
  return given
}

const purchaseTime = oneOf(
  '',
  '0-3 Months',
  '4-6 Months',
  '7+ Months',
  'Not Sure',
  'Less than 14 days',
  'More than 14 days',
  'Made an offer',
  'Yet to list the current property',
  'Waiting to sell the current property',
  'Finalized the deal to sell current property',
)

/**
 * Spread into both kinds of lead, so a change here changes what either accepts.
 */
const contact = {
  email: text,
  firstName: text,
  phoneNo: text,
  pdpaConsent: isTrue,
  marketingConsent: plainFlag,
  deviceCustomCategory: device,
}

/** Somebody has looked at loans. */
const loanLead = record({
  ...contact,
  sourceConversion: oneOf('Loc=AppLoans_Details', 'Loc=AppLoans_Generic'),
  sourceType: oneOf('Online'),
  source: oneOf('direct'),
  medium: oneOf('none'),
  campaign: oneOf('(empty)'),
  enquiryData: record({
    common: record({
      propertyType,
      propertyStatus,
      loanType,
      loanName: text,
      loanPurpose: oneOf('HDB Loan', 'Housing Loan'),
      queryType: text,
      searchStage: optional(text),
      purchaseTime: optional(purchaseTime),
    }),
    loan: record({
      loanTenure: plainNumber,
      loanAmountApplied: plainNumber,
      refinancingInterestRate: optional(plainNumber),
      refinancingBank: optional(text),
      packageId: optional(number),
    }),
  }),
})

/** Somebody wants to know what a bank would lend. */
const approvalLead = record({
  ...contact,
  sourceConversion: oneOf('Loc=IPALanding_App'),
  source: oneOf('Online'),
  enquiryData: record({
    common: optional(record({queryType: text, leadType: text, loanType, purchaseTime, ...members('searchStage lockInExpiry', text)})),
  }),
})

/**
 * Checks each parameter by itself first, and then whether they go together, which a check of
 * single parameters can't tell. `topPackages` gets the result.
 */
function loanSearch(call: Call) {
  const asked = call.query({
    propertyType,
    loanType,
    loanTenure: wholeNumber,
    loanAmount: wholeNumber,
    banks: optional(text),
    interestRateType: optional(oneOf('Fixed', 'Floating')),
    propertyStatus: optional(propertyStatus),
    currentBank: optional(text),
    currentInterestRate: optional(number),
  })
  // The parameters that don't belong to the type asked for: a refinancing may not name a property
  // status, and a new purchase may not name a current bank or rate. `as const` keeps the names
  // exact, so that they can index `asked`.
  const others = asked.loanType === 'Refinancing' ? (['propertyStatus'] as const) : (['currentBank', 'currentInterestRate'] as const)
  // Stops at the first one present, so the error names one parameter even if two are wrong. A new
  // purchase with a current rate of 3 is refused for "currentInterestRate".
  const unknown = others.find(name => asked[name] !== undefined)
  if (unknown) throw new BadRequest(`"${unknown}" says nothing about a loan of the type "${asked.loanType}"`)
  return asked
}

export const finance: Answers = {
  'GET /v2/sg/packages': call => {
    const {propertyType: type, loanAmount = 0} = call.query({
      propertyStatus: oneOf('BUC', 'Under Construction', 'Completed'),
      propertyType,
      loanAmount: optional(number),
      loanType: oneOf('New Purchase'),
      isDeviated: flag,
      limit: wholeNumber,
    })
    // A missing amount counts as 0 and so finds nothing. 49999 finds nothing either, while exactly
    // 50000 gets the sample.
    if (loanAmount < LEAST_LOAN) return {data: []}
    // The rate is a text for HDB and a number otherwise, so whoever reads it has to take both.
    return {data: [{bankName: 'Sample Bank', interestRates: [{year1: {interestRate: type === 'HDB' ? '2.45' : 2.6}}]}]}
  },

  'GET /v1/my/packages': call => {
    const {minLoanAmount = 0} = call.query({
      propertyStatus: oneOf('Under Construction', 'Completed'),
      minLoanAmount: optional(number),
      sortOrder: oneOf('ASC'),
      sortKey: oneOf('interestRate'),
      offset: optional(wholeNumber),
      limit: wholeNumber,
    })
    // The same bound as for Singapore, but the list stands under `packages` and the rate directly
    // in the entry.
    return {packages: minLoanAmount < LEAST_LOAN ? [] : [{bankName: 'Sample Bank', interestRate: 3.9}]}
  },

  'GET /v1/sg/banks': call => {
    fromApp(call)
    call.query({})
    const {origin} = call.answering
    // Ids are numbers with some, texts with others.
    return banks.map(({id, name}) => ({
      id: id % 2 ? id : String(id),
      name,
      displayName: name,
      bankLogo: `${origin}/v1/sg/banks/${id}/logo.svg`,
    }))
  },

  'GET /v1/sg/banks/:id/logo.svg': call =>
    new Response(bankLogo(banks.find(({id}) => id === call.id())!), {headers: {'Content-Type': 'image/svg+xml'}}),

  'GET /v2/sg/packages/top': call => {
    fromApp(call)
    return topPackages(loanSearch(call))
  },

  'POST /v1/sg/enquiry/lead': call => {
    fromApp(call)
    call.query({})
    // A first, loose look at the body that only decides which strict check follows. `loanLead`
    // requires a source type and `approvalLead` has none, so a missing or empty one leads to the
    // latter.
    const {sourceType} = call.body(recordWith({sourceType: optional(text)}))
    // What is left after the three contact fields, the consents and the device included, goes into
    // the message as JSON.
    const {email, firstName, phoneNo, ...about} = sourceType ? call.body(loanLead) : call.body(approvalLead)
    call.world.deliver(email, 'An expert will call you', `${firstName}, we call ${phoneNo}. You asked about: ${JSON.stringify(about)}`)
    return call.context.json({}, 201)
  },
}
