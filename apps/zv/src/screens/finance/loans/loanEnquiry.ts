/*
 * Gathers the search, the chosen package and the answers from the approval questions into one
 * request, split into a common part and a loan part. It only maps what it is given.
 */
import {LoanType, PropertyType} from '@/core/finance/loanTerms'
import {type Answers, MortgagePlan, mapQuestionToTimeToPurchase} from '../approval/approvalAnswers'
import type {Bank, LoanPackage} from './LoanPackage'
import type {LoanSearch} from './loanSearch'

export type LoanEnquiry = ReturnType<typeof loanEnquiry>

interface About {
  search: LoanSearch
  /**
   * Without a package the loan name is empty and packageId is undefined.
   */
  selectedPackage?: LoanPackage
  banks: Bank[]
  answers: Answers
  skippedOnBoarding: boolean
}

/** What the expert should know before the call. */
export function loanEnquiry({search, selectedPackage, banks, answers, skippedOnBoarding}: About) {
  // The last two matter for refinancing only: the rate goes from '3.2' to 3.2, and the bank's id
  // is exchanged for its name.
  const {loanType, propertyType, propertyStatus, loanTenure, loanAmount, currentInterestRate, currentBank} = search
  // The search stage follows mortgagePlan from these answers, not the loan type of the search.
  const {mortgagePlan, lockInPeriod, propertyTimeline, offerPlan, saleTimeline, purchaseTime, nextStep} = answers
  return {
    common: {
      propertyType,
      propertyStatus,
      loanType,
      loanName: selectedPackage?.packageName ?? '',
      loanPurpose: propertyType === PropertyType.Hdb ? 'HDB Loan' : 'Housing Loan',
      queryType: nextStep,
      ...(!skippedOnBoarding && {
        searchStage: mortgagePlan === MortgagePlan.Refinancing ? lockInPeriod : propertyTimeline,
        purchaseTime: mapQuestionToTimeToPurchase(offerPlan, saleTimeline, purchaseTime),
      }),
    },
    loan: {
      loanTenure,
      loanAmountApplied: loanAmount,
      ...(loanType === LoanType.Refinancing && {
        refinancingInterestRate: Number(currentInterestRate),
        refinancingBank: currentBank && banks.find(({id}) => String(id) === currentBank)?.name,
      }),
      packageId: selectedPackage?.id,
    },
  }
}
