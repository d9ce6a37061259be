import {makeAutoObservable} from 'mobx'
import {persist} from '@/core/older/persist'
import {type Enquirer, nobody} from '../enquirer/enquirer'
import {
  type Answers,
  MortgagePlan,
  noAnswers,
  QueryType,
  QuestionOffer,
  type QuestionPurchase,
  type QuestionSell,
  SearchStage,
} from './approvalAnswers'
import type {InPrincipleLeadRepository} from './InPrincipleLeadRepository'

/** What the enquiry is about, which decides the tool that is offered. */
export const EnquiryType = {
  Generic: 'Generic',
  Refinancing: 'Refinancing',
  InPrincipleApproval: 'InPrincipleApproval',
  AffordabilityCalculator: 'AffordabilityCalculator',
  LoanResults: 'LoanResults',
} as const
export type EnquiryType = keyof typeof EnquiryType

/** In the order in which they may come. */
export const QuestionIndex = {LockIn: 1, PropertyTimeLine: 2, PurchaseTimeLine: 3, OfferPlan: 4, SaleTimeLine: 5, NextStep: 6} as const
export type QuestionIndex = (typeof QuestionIndex)[keyof typeof QuestionIndex]

/** In days. After these an expert has called, and the answers have grown old. */
const EXPERT_CALLS = 3
const ANSWERS_HOLD = 30

const enquiryTypes: Record<QueryType, EnquiryType> = {
  [QueryType.InPrincipleApproval]: EnquiryType.InPrincipleApproval,
  [QueryType.Calculator]: EnquiryType.AffordabilityCalculator,
  [QueryType.Rates]: EnquiryType.LoanResults,
}

/** The way to an approval in principle: some questions, then an expert's call. */
export class InPrincipleApprovalLeadModel {
  answers = noAnswers
  /** 0 before the first answer. */
  activeQuestionIndex: QuestionIndex | 0 = 0
  enquirer: Enquirer = nobody
  /** What the device keeps. */
  data = {dateOfOnBoarding: 0, phone: '', skippedOnBoarding: false}

  private resets = 0
  readonly hydrateStore: () => Promise<void>

  constructor(private readonly repository: Pick<InPrincipleLeadRepository, 'sendEnquiry'>) {
    makeAutoObservable<this, 'repository'>(this, {repository: false, hydrateStore: false})
    this.hydrateStore = persist(this, 'in-principle-approval-lead', ['data']).hydrateStore
  }

  updateMortgagePlan(mortgagePlan: MortgagePlan) {
    const isRefinancing = mortgagePlan === MortgagePlan.Refinancing
    const {lockInPeriod} = this.answers
    this.take(isRefinancing ? {...noAnswers, mortgagePlan, lockInPeriod} : {...this.answers, mortgagePlan, lockInPeriod: ''})
    this.activeQuestionIndex = isRefinancing ? QuestionIndex.LockIn : QuestionIndex.PropertyTimeLine
  }

  updateLockInPeriod(lockInPeriod: string) {
    this.take({...this.answers, lockInPeriod})
  }

  updatePropertyTimeLine(propertyTimeline: SearchStage) {
    const {mortgagePlan, purchaseTime, offerPlan, saleTimeline} = this.answers
    const [question, kept] = {
      [SearchStage.Searching]: [QuestionIndex.PurchaseTimeLine, {purchaseTime}],
      [SearchStage.Viewing]: [QuestionIndex.PurchaseTimeLine, {purchaseTime}],
      [SearchStage.Shortlisted]: [QuestionIndex.OfferPlan, {offerPlan}],
      [SearchStage.SellThenBuy]: [QuestionIndex.SaleTimeLine, {saleTimeline}],
    }[propertyTimeline] as [QuestionIndex, Partial<Answers>]
    this.take({...noAnswers, mortgagePlan, propertyTimeline, ...kept})
    this.activeQuestionIndex = question
  }

  updatePurchaseTime(purchaseTime: QuestionPurchase) {
    this.answerTime({purchaseTime})
  }

  updateSaleTimeLine(saleTimeline: QuestionSell) {
    this.answerTime({saleTimeline})
  }

  /** Who is about to make an offer needs the expert's call, not a tool. */
  updateOfferPlan(offerPlan: QuestionOffer) {
    this.answerTime({offerPlan})
    if (offerPlan !== QuestionOffer.No) this.activeQuestionIndex = QuestionIndex.OfferPlan
  }

  updateNextStep(nextStep: QueryType) {
    this.take({...this.answers, nextStep})
  }

  get enquiryType(): EnquiryType {
    const {mortgagePlan, nextStep} = this.answers
    if (this.data.skippedOnBoarding) return EnquiryType.Generic
    if (mortgagePlan === MortgagePlan.Refinancing) return EnquiryType.Refinancing
    return nextStep ? enquiryTypes[nextStep] : EnquiryType.Generic
  }

  /** The way begins with the benefits again. */
  get resetToOnBoarding() {
    return this.isLongerAgoThan(ANSWERS_HOLD)
  }

  get hasEnquired() {
    return this.data.dateOfOnBoarding !== 0 && !this.data.skippedOnBoarding
  }

  get mortgageExpertReachedOut() {
    return this.hasEnquired && this.isLongerAgoThan(EXPERT_CALLS)
  }

  /** Whoever says when they buy is asked what comes next, also when they said so before they changed another answer. */
  get asksNextStep() {
    const {purchaseTime, saleTimeline, offerPlan} = this.answers
    return Boolean(purchaseTime || saleTimeline || offerPlan === QuestionOffer.No)
  }

  /** Nothing more is asked. */
  get isAnswered() {
    const {lockInPeriod, nextStep, offerPlan} = this.answers
    return Boolean(lockInPeriod || nextStep || (offerPlan && offerPlan !== QuestionOffer.No))
  }

  keepEnquirer(enquirer: Enquirer) {
    this.enquirer = enquirer
  }

  async sendEnquiry(enquirer: Enquirer) {
    const {resets} = this
    const {skippedOnBoarding} = this.data
    const now = Date.now()
    if (skippedOnBoarding) this.answers = noAnswers
    const answer = await this.repository.sendEnquiry(enquirer, skippedOnBoarding ? undefined : this.answers)
    // Otherwise its user has left, and the number is nobody else’s business.
    if (answer.isSuccessful && resets === this.resets) this.end({dateOfOnBoarding: now, phone: enquirer.phone, skippedOnBoarding: false})
    return answer
  }

  skip() {
    this.end({dateOfOnBoarding: Date.now(), skippedOnBoarding: true})
  }

  /** Starts over; the next person on this phone finds nothing, either. */
  reset() {
    this.resets++
    this.answers = noAnswers
    this.activeQuestionIndex = 0
    this.enquirer = nobody
    this.end({dateOfOnBoarding: 0, phone: '', skippedOnBoarding: false})
  }

  private end(data: Partial<InPrincipleApprovalLeadModel['data']>) {
    this.data = {...this.data, ...data}
  }

  /** Whoever answers now no longer skips, however long ago they did. */
  private take(answers: Answers) {
    if (this.data.skippedOnBoarding) this.end({dateOfOnBoarding: 0, skippedOnBoarding: false})
    this.answers = answers
  }

  /** Another time makes the last question open again. */
  private answerTime(answer: Partial<Answers>) {
    const isSame = Object.entries(answer).every(([name, value]) => this.answers[name as keyof Answers] === value)
    this.take({...this.answers, ...answer, nextStep: isSame ? this.answers.nextStep : ''})
    this.activeQuestionIndex = QuestionIndex.NextStep
  }

  private isLongerAgoThan(days: number) {
    const then = new Date(this.data.dateOfOnBoarding)
    then.setDate(then.getDate() + days)
    return this.data.dateOfOnBoarding === 0 || then.getTime() < Date.now()
  }
}
