import {HiddenListingsTestId, ReportListingTestId} from '../testIds'

/** By what the feedback is for. `around`: outside a home's page suites know reports by the ids of hiding, too. */
export const testIdsOf = {
  hide: {
    title: HiddenListingsTestId.feedbackReasonTitle,
    back: HiddenListingsTestId.hideListingSectionLeftButton,
    reason: HiddenListingsTestId.reasonChip,
    submit: HiddenListingsTestId.buttonSubmit,
    text: 'hideListingFeedbackText',
    around: undefined,
  },
  report: {
    title: ReportListingTestId.reportReasonTitle,
    back: ReportListingTestId.reportSectionLeftButton,
    reason: ReportListingTestId.reportReasonChip,
    submit: ReportListingTestId.reportSubmitButton,
    text: 'reportFeedbackText',
    around: {header: HiddenListingsTestId.feedbackReasonTitle, submit: HiddenListingsTestId.buttonSubmit},
  },
}
