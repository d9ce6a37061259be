/*
 * Defines the possible answers, the empty set of them, and the translation of three of them into
 * one time of purchase. The lead model fills an Answers object, and the repository turns it into
 * the words of a request.
 */
import {LoanType} from '@/core/finance/loanTerms'

// What somebody answers before an expert calls. The finance service takes these words.

export const MortgagePlan = LoanType
export type MortgagePlan = LoanType

export const SearchStage = {
  Searching: 'Searching',
  Viewing: 'Viewing',
  Shortlisted: 'Shortlisted',
  SellThenBuy: 'Sell then buy',
} as const
export type SearchStage = (typeof SearchStage)[keyof typeof SearchStage]

/**
 * These values are also the keys by which the model picks the enquiry type, and they are sent
 * unchanged as the query type.
 */
export const QueryType = {InPrincipleApproval: 'In-principle approval', Calculator: 'Affordability calculator', Rates: 'Rates'} as const
export type QueryType = (typeof QueryType)[keyof typeof QueryType]

export const QuestionPurchase = {
  High: '0 to 3 months',
  Medium: '4 to 6 months',
  Low: 'More than 7 months',
  Unknown: "I'm not sure",
} as const
export type QuestionPurchase = (typeof QuestionPurchase)[keyof typeof QuestionPurchase]

/**
 * No is the one answer that leads on to the next step; the other two complete the questions.
 */
export const QuestionOffer = {Yes: 'Yes', No: 'No', Offer: "I've already made an offer"} as const
export type QuestionOffer = (typeof QuestionOffer)[keyof typeof QuestionOffer]

export const QuestionSell = {
  NotListed: 'My property is not listed for sale yet',
  Listed: 'My property is already listed for sale',
  AcceptedOffer: "I've accepted an offer from a buyer",
  NotDecided: "I haven't decided when to sell yet",
} as const
export type QuestionSell = (typeof QuestionSell)[keyof typeof QuestionSell]

/** Empty as long as a question is open. */
export interface Answers {
  mortgagePlan: MortgagePlan | ''
  /** Refinancing only. */
  lockInPeriod: string
  propertyTimeline: SearchStage | ''
  purchaseTime: QuestionPurchase | ''
  offerPlan: QuestionOffer | ''
  saleTimeline: QuestionSell | ''
  nextStep: QueryType | ''
}

/**
 * The model assigns this very object when it starts over and spreads it elsewhere, so it must not
 * be changed in place.
 */
export const noAnswers: Answers = {
  mortgagePlan: '',
  lockInPeriod: '',
  propertyTimeline: '',
  purchaseTime: '',
  offerPlan: '',
  saleTimeline: '',
  nextStep: '',
}

/**
 * One flat table serves three questions, so no two of them may share a wording that needs
 * different translations. The type demands an entry for every value, which makes a reworded answer
 * fail to compile until its key here follows.
 */
const purchaseTimes: Record<QuestionPurchase | QuestionOffer | QuestionSell, string> = {
  '0 to 3 months': '0-3 Months',
  '4 to 6 months': '4-6 Months',
  'More than 7 months': '7+ Months',
  "I'm not sure": 'Not Sure',
  Yes: 'Less than 14 days',
  No: 'More than 14 days',
  "I've already made an offer": 'Made an offer',
  'My property is not listed for sale yet': 'Yet to list the current property',
  'My property is already listed for sale': 'Waiting to sell the current property',
  "I've accepted an offer from a buyer": 'Finalized the deal to sell current property',
  "I haven't decided when to sell yet": 'Not Sure',
}

/** When somebody buys, by the first question that was answered. */
export function mapQuestionToTimeToPurchase(...answers: (keyof typeof purchaseTimes | '')[]): string {
  // The caller's order decides when several are filled. With no offer or sale and '0 to 3 months'
  // as the purchase time, the result is '0-3 Months'; with all three empty, as after choosing
  // refinancing, it is an empty string.
  const given = answers.find(answer => answer !== '')
  return given ? purchaseTimes[given] : ''
}
