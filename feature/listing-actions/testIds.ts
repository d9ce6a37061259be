// Set as plain test ids in every build: the outside UI suite finds these views by them.

export const HiddenListingsTestId = {
  hideIconLdp: 'hideIconLdp',
  unHideIconLdp: 'unHideIconLdp',
  buttonHide: 'buttonHide',
  buttonRestore: 'buttonRestore',
  buttonSubmit: 'buttonSubmit',
  reasonChip: 'reasonChip',
  feedbackReasonTitle: 'feedbackReasonTitle',
  hideListingSectionLeftButton: 'hideListingSectionLeftButton',
  section: 'section',
  listingItemContainer: 'listingItemContainer',
} as const

export const ReportListingTestId = {
  reportReasonChip: 'reportReasonChip',
  reportReasonTitle: 'reportReasonTitle',
  reportSectionLeftButton: 'reportSectionLeftButton',
  reportSubmitButton: 'reportSubmitButton',
} as const
