/*
 * Turns an enquirer and their answers into the fields of a finance lead and hands them to the
 * inherited sendLead. Without answers, enquiryData goes out as an empty object.
 */
import type {Enquirer} from '../enquirer/enquirer'
import {FinanceServiceRepository} from '../FinanceServiceRepository'
import {type Answers, mapQuestionToTimeToPurchase, MortgagePlan} from './approvalAnswers'

/** Asks for an expert's call about an approval in principle. */
export class InPrincipleLeadRepository extends FinanceServiceRepository {
  /** Who skipped the questions has no answers. */
  sendEnquiry({name, email, phone, marketingConsent}: Enquirer, answers?: Answers) {
    return this.sendLead('sendEnquiry Failure in InPrincipleApprovalLeadModel', {
      email,
      marketingConsent,
      firstName: name,
      phoneNo: phone,
      pdpaConsent: true,
      enquiryData: answers ? {common: wordsOf(answers)} : {},
      source: 'Online',
      sourceConversion: 'Loc=IPALanding_App',
    })
  }
}

function wordsOf({mortgagePlan, lockInPeriod, propertyTimeline, purchaseTime, offerPlan, saleTimeline, nextStep}: Answers) {
  // Empty stages and lock-in periods become undefined, which JSON leaves out, whereas an open next
  // step is sent as an empty string. Of the three times, the offer plan comes first, then the
  // sale, then the purchase.
  return {
    queryType: nextStep,
    leadType: mortgagePlan === MortgagePlan.Refinancing ? 'Formal' : 'Aip',
    loanType: mortgagePlan,
    purchaseTime: mapQuestionToTimeToPurchase(offerPlan, saleTimeline, purchaseTime),
    searchStage: propertyTimeline || undefined,
    lockInExpiry: lockInPeriod || undefined,
  }
}
