import {HiddenListingsTestId, ReportListingTestId} from '../testIds'

/** By what the feedback is for. */
export const testIdsOf = {
  hide: {
    title: HiddenListingsTestId.feedbackReasonTitle,
    back: HiddenListingsTestId.hideListingSectionLeftButton,
    reason: HiddenListingsTestId.reasonChip,
    submit: HiddenListingsTestId.buttonSubmit,
    text: 'hideListingFeedbackText',
  },
  report: {
    title: ReportListingTestId.reportReasonTitle,
    back: ReportListingTestId.reportSectionLeftButton,
    reason: ReportListingTestId.reportReasonChip,
    submit: ReportListingTestId.reportSubmitButton,
    text: 'reportFeedbackText',
  },
}
