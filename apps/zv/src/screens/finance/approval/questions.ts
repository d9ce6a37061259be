/*
 * Lists the questions put to somebody on the way to an approval in principle, each with its text
 * keys, its choices and the model method that takes the answer. The rows keep no state and say
 * nothing about what comes next: a choice goes through `answer` to the lead that is passed in, and
 * the model holds the answers. `index` ties a row to the model's place in the questions, and
 * `name` to the answer it fills.
 */
import type {ipaScreen} from '@/core/automation/tables/finance'
import type {TextKey} from '@/core/i18n/older/TextKey'
import {type Answers, MortgagePlan, QueryType, QuestionOffer, QuestionPurchase, QuestionSell, SearchStage} from './approvalAnswers'
import {type InPrincipleApprovalLeadModel, QuestionIndex} from './InPrincipleApprovalLeadModel'

/**
 * The key types tie a row to the answers, the texts and the automation ids, so a name missing from
 * any of these doesn't compile.
 */
interface QuestionRow {
  name: keyof Answers
  title: TextKey
  id: keyof typeof ipaScreen
  /**
   * Shown in this order. A `value` is what the matching update method has to understand, not a
   * text for the reader.
   */
  options: {label: TextKey; value: string}[]
  /** After which question the model comes to it. */
  index: QuestionIndex | 0
  /**
   * Each update method takes its own kind of value, hence `any`. The compiler can't tell whether a
   * row's options suit its method, so change the two together.
   */
  answer: (lead: InPrincipleApprovalLeadModel, value: any) => void
}

/** All that is asked. Which of them somebody sees follows from the answers before. */
export const questions: QuestionRow[] = [
  {
    name: 'mortgagePlan',
    title: 'ipa_question_plan',
    id: 'mortgagePlanQuestionCard',
    index: 0,
    options: [
      {label: 'ipa_plan_new', value: MortgagePlan.NewPurchase},
      {label: 'ipa_plan_refinancing', value: MortgagePlan.Refinancing},
    ],
    // The lead comes in as an argument, so the table can be built once, when the module loads, and
    // serve any model.
    answer: (lead, value) => lead.updateMortgagePlan(value),
  },
  {
    name: 'lockInPeriod',
    title: 'ipa_question_lock_in',
    id: 'lockInPeriodQuestionCard',
    index: QuestionIndex.LockIn,
    options: [
      {label: 'ipa_lock_in_none', value: 'None'},
      {label: 'ipa_lock_in_soon', value: 'Within 6 months'},
      {label: 'ipa_lock_in_later', value: 'More than 6 months'},
      {label: 'ipa_lock_in_unknown', value: 'Not sure'},
    ],
    // These values are plain strings, not members of an enum. Events report `lockInPeriod` just as
    // the lead's answers hold it.
    answer: (lead, value) => lead.updateLockInPeriod(value),
  },
  {
    name: 'propertyTimeline',
    title: 'ipa_question_stage',
    id: 'propertyTimelineQuestionCard',
    index: QuestionIndex.PropertyTimeLine,
    options: [
      {label: 'ipa_stage_searching', value: SearchStage.Searching},
      {label: 'ipa_stage_viewing', value: SearchStage.Viewing},
      {label: 'ipa_stage_shortlisted', value: SearchStage.Shortlisted},
      {label: 'ipa_stage_selling', value: SearchStage.SellThenBuy},
    ],
    answer: (lead, value) => lead.updatePropertyTimeLine(value),
  },
  {
    name: 'purchaseTime',
    title: 'ipa_question_purchase',
    id: 'purchaseTimeQuestionCard',
    index: QuestionIndex.PurchaseTimeLine,
    options: [
      {label: 'ipa_purchase_high', value: QuestionPurchase.High},
      {label: 'ipa_purchase_medium', value: QuestionPurchase.Medium},
      {label: 'ipa_purchase_low', value: QuestionPurchase.Low},
      {label: 'ipa_not_sure', value: QuestionPurchase.Unknown},
    ],
    // Events don't report this answer by itself: together with `offerPlan` and `saleTimeline` it
    // is mapped to one time to purchase.
    answer: (lead, value) => lead.updatePurchaseTime(value),
  },
  {
    name: 'offerPlan',
    title: 'ipa_question_offer',
    id: 'offerPlanQuestionCard',
    index: QuestionIndex.OfferPlan,
    options: [
      {label: 'ipa_offer_yes', value: QuestionOffer.Yes},
      {label: 'ipa_offer_no', value: QuestionOffer.No},
      {label: 'ipa_offer_made', value: QuestionOffer.Offer},
    ],
    answer: (lead, value) => lead.updateOfferPlan(value),
  },
  {
    name: 'saleTimeline',
    title: 'ipa_question_sale',
    id: 'saleTimelineQuestionCard',
    index: QuestionIndex.SaleTimeLine,
    options: [
      {label: 'ipa_sale_not_listed', value: QuestionSell.NotListed},
      {label: 'ipa_sale_listed', value: QuestionSell.Listed},
      {label: 'ipa_sale_accepted', value: QuestionSell.AcceptedOffer},
      {label: 'ipa_sale_not_decided', value: QuestionSell.NotDecided},
    ],
    answer: (lead, value) => lead.updateSaleTimeLine(value),
  },
  {
    name: 'nextStep',
    title: 'ipa_question_next',
    id: 'nextStepQuestionCard',
    index: QuestionIndex.NextStep,
    options: [
      {label: 'ipa_next_approval', value: QueryType.InPrincipleApproval},
      {label: 'ipa_next_calculator', value: QueryType.Calculator},
      {label: 'ipa_next_rates', value: QueryType.Rates},
    ],
    // Reported in events as the query type.
    answer: (lead, value) => lead.updateNextStep(value),
  },
]
