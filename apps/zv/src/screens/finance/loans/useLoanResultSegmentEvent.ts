/*
 * Gives a component a function that sends one analytics event about loans. The page type is fixed
 * when the hook is used; action and label come with each call.
 */
import {LoanType} from '@/core/finance/loanTerms'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import type {LoanResultEventAction, LoanResultEventLabel, LoanResultPageType} from '@zv/analytics/vocabulary/finance'
import {useStore} from '@zv/base/hooks/useStore'
import {financeMembers} from '../financeMembers'

/** Reports what somebody does among the loans of banks. */
export function useLoanResultSegmentEvent(pageType: LoanResultPageType) {
  const {trackLoanResultEvents} = useAnalytics()
  const {loanResultsFilterViewModel: filter} = useStore(financeMembers)
  // The search is read at the moment of the call, not at render, so an event sent just after a
  // change of loan type carries the new one. A caller may pass another object with a loan type
  // instead. Only the action MortgageLead counts as a conversion.
  return (action: LoanResultEventAction, label: LoanResultEventLabel, eventPayload?: string, {loanType} = filter.search) =>
    trackLoanResultEvents({
      action,
      category: action === 'MortgageLead' ? 'MortgageConversion' : 'MortgageEngagement',
      label,
      eventData: {eventPayload},
      metaData: {pageType, intentType: loanType === LoanType.NewPurchase ? 'NewPurchase' : 'Refinance'},
    })
}
