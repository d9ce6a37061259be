/*
 * Turns steps on the way to an approval into analytics events. The two ready-made senders look up
 * the lead's enquiry type in `ways` and hand the names found there to `sendMortgageEvent`, which
 * adds the answers and tracks the event. Callers with names of their own use `sendMortgageEvent`
 * directly.
 */
import {useAnalytics} from '@zv/analytics/useAnalytics'
import type {IpaOnBoardingEventAction, IpaOnBoardingEventLabel, IpaOnBoardingEventPageType} from '@zv/analytics/vocabulary/finance'
import {useStore} from '@zv/base/hooks/useStore'
import {financeMembers} from '../financeMembers'
import {mapQuestionToTimeToPurchase} from './approvalAnswers'
import type {EnquiryType} from './InPrincipleApprovalLeadModel'

type Kind = 'LoanResults' | 'Refinancing' | 'other'

/**
 * Enquiry types without an entry of their own in `ways` share `other`, so the lookup finds
 * something for each of them.
 */
const kindOf = (type: EnquiryType): Kind => (type === 'LoanResults' || type === 'Refinancing' ? type : 'other')

/** How events name the way to each tool, and to the expert in its place. */
const ways: Record<
  Kind,
  {tool: IpaOnBoardingEventAction; advice: IpaOnBoardingEventAction; label: IpaOnBoardingEventLabel; pageType: IpaOnBoardingEventPageType}
> = {
  LoanResults: {
    tool: 'RoutingMortgageRates',
    advice: 'RoutingRatesAdvice',
    label: 'LinkCompareMortgages',
    pageType: 'MortgageRatesNavigation',
  },
  Refinancing: {tool: 'RoutingMorvix', advice: 'RoutingRefiAdvice', label: 'LinkMorvix', pageType: 'MorvixNavigation'},
  other: {tool: 'RoutingAffordability', advice: 'RoutingAffAdvice', label: 'LinkAffordabilityCalculator', pageType: 'AffCalcNavigation'},
}

/** Reports what somebody does on the way to an approval in principle, with what they have answered so far. */
export function useMortgageSegmentEvent() {
  const {trackMortgageEvents} = useAnalytics()
  const {inPrincipleApprovalLeadModel: lead} = useStore(financeMembers)

  function sendMortgageEvent(action: IpaOnBoardingEventAction, label: IpaOnBoardingEventLabel, pageType: IpaOnBoardingEventPageType) {
    // Read when the event is sent, not when the hook runs, so an answer given since the last
    // render is in it. Questions not yet answered go out as the lead holds them.
    const {mortgagePlan, propertyTimeline, nextStep, purchaseTime, offerPlan, saleTimeline, lockInPeriod} = lead.answers
    trackMortgageEvents({
      action,
      category: action === 'MortgageLead' ? 'MortgageConversion' : 'MortgageEngagement',
      label,
      metaData: {pageType},
      eventData: {
        eventPayload: {
          loanPurpose: mortgagePlan,
          searchStage: propertyTimeline,
          queryType: nextStep,
          timeToPurchase: mapQuestionToTimeToPurchase(purchaseTime, offerPlan, saleTimeline),
          lockInPeriod,
        },
      },
    })
  }

  return {
    sendMortgageEvent,
    // For 'Refinancing' this sends 'RoutingMorvix' with 'LinkMorvix' and 'MorvixNavigation'.
    sendMortgageWebViewNavigateEvent() {
      const {tool, label, pageType} = ways[kindOf(lead.enquiryType)]
      sendMortgageEvent(tool, label, pageType)
    },
    // The page type is that of the tool, but the label is the same for each kind: for
    // 'Refinancing', 'RoutingRefiAdvice' goes out with 'LinkEnquiryWidget'.
    sendIpaEnquiryScreenEvent() {
      const {advice, pageType} = ways[kindOf(lead.enquiryType)]
      sendMortgageEvent(advice, 'LinkEnquiryWidget', pageType)
    },
  }
}
