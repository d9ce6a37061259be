// Set as plain test ids in every build: the outside UI suite finds the listing page by them. Projects once had a page of
// their own: what it knows there by another name is in `ldpScreen`.

export const AboutPropertyTestId = {
  aboutProperty: 'aboutProperty',
  description: 'description',
  descriptionHeader: 'descriptionHeader',
  descriptionReadMore: 'descriptionReadMore',
} as const

/**
 * The agent's rating can be found in two places, the sticky bar and the bottom of the page. Each
 * place has ids of its own, so that a lookup by id doesn't match both.
 */
export const ContactAgentTestId = {
  enquireButton: 'enquireButton',
  callButton: 'callButton',
  socialButton: 'socialButton',
  stickyBarAgentName: 'stickyBarAgentName',
  stickyBarAgentRatingValue: 'stickyBarAgentRatingValue',
  bottomAgentAvatar: 'bottomAgentAvatar',
  ratingButtonAtTheBottomOfThePage: 'ratingButtonAtTheBottomOfThePage',
  ratingValueAtTheBottomOfThePage: 'ratingValueAtTheBottomOfThePage',
  ratingDescriptionAtTheBottomOfThePage: 'ratingDescriptionAtTheBottomOfThePage',
} as const

/**
 * The const assertion keeps the value a literal type here as in the other groups, so a mistyped
 * key fails to compile.
 */
export const FacilitiesTestId = {
  projectFacilities: 'projectFacilities',
} as const

/**
 * Bedrooms, bathrooms and sizes have an id each, so a check can read one figure without depending
 * on the order of the row.
 */
export const InteriorInfoTestId = {
  interiorInfo: 'interiorInfo',
  interiorListingPsf: 'interiorListingPsf',
  listingBedroomCount: 'listingBedroomCount',
  listingBathroomCount: 'listingBathroomCount',
  listingRoomType: 'listingRoomType',
  listingMaxTenants: 'listingMaxTenants',
  listingSqftSize: 'listingSqftSize',
  listingLandSize: 'listingLandSize',
} as const

/**
 * The affordability text has three ids, one for each state, so the state can be told without
 * reading translated words. In `priceComparison` the key `title` stands for 'priceInsight': the
 * suite finds the value, not the key, so a key may be renamed but a value may not.
 */
export const LdpScreenTestId = {
  backButton: 'backButton',
  shareIcon: 'shareIcon',
  headerRightMore: 'headerRightMore',
  headerReport: 'headerReport',
  listingName: 'listingName',
  address: 'address',
  price: 'price',
  mediaShortcut: 'mediaShortcut',
  verifiedBadgeTooltip: 'verifiedBadgeTooltip',
  mrtInfo: 'mrtInfo',
  eligibilityLink: 'eligibilityLink',
  propertyDetails: 'propertyDetails',
  propertyDetailsSeeAllButton: 'propertyDetailsSeeAllButton',
  viewProjectDetails: 'viewProjectDetails',
  viewPastTransactionsLink: 'viewPastTransactionsLink',
  filterChipItem: 'filterChipItem',
  sizeSelectionModalItem: 'sizeSelectionModalItem',
  affordabilityWidget: 'affordabilityWidget',
  affordabilityTextDefault: 'affordabilityTextDefault',
  affordabilityTextInBudget: 'affordabilityTextInBudget',
  affordabilityTextOverBudget: 'affordabilityTextOverBudget',
  bottomReportListingLink: 'bottomReportListingLink',
  bottomListingReportedStatus: 'bottomListingReportedStatus',
  priceComparison: {
    title: 'priceInsight',
    similarListing: 'similarListing',
    pastTransaction: 'pastTransaction',
    seeMoreInsights: 'seeMoreInsights',
  },
} as const

/**
 * The picture and the count are told apart by id, so neither has to be found through the other.
 */
export const MediaGalleryTestId = {
  galleryImage: 'galleryImage',
  mediaCount: 'mediaCount',
} as const

/**
 * Bars, breakdowns and percentages are separate ids although they concern the same loan. No value
 * here is used in another group of this file; a new one should keep to that, since the group's
 * name is not part of the id.
 */
export const MortgageTestId = {
  principalPercent: 'principalPercent',
  interestPercent: 'interestPercent',
  downPaymentPercent: 'downPaymentPercent',
  loanToValuePercent: 'loanToValuePercent',
  monthlyPaymentBar: 'monthlyPaymentBar',
  downPaymentBar: 'downPaymentBar',
  mortgageBreakdown: 'mortgageBreakdown',
  ltvBreakdown: 'ltvBreakdown',
  monthlyPaymentBreakdown: 'monthlyPaymentBreakdown',
  checkAffordabilityButton: 'checkAffordabilityButton',
  getPreQualifiedButton: 'getPreQualifiedButton',
  editDetailsButton: 'editDetailsButton',
  refreshAffordabilityButton: 'refreshAffordabilityButton',
  yourDetailsSection: 'yourDetailsSection',
} as const

/**
 * `greenScoreLink` and `viewGreenScore` are two different ids in spite of their likeness, and
 * can't stand in for each other.
 */
export const ProjectOverviewTestId = {
  greenScoreLink: 'greenScoreLink',
  viewGreenScore: 'viewGreenScore',
  viewProjectReview: 'viewProjectReview',
} as const

/**
 * The type of this object is part of `OwnParts.star`, so a change to its keys also reaches the
 * stars that the apps hand in.
 */
export const ShortlistTestId = {
  shortlistedIcon: 'shortlistedIcon',
  unShortlistIcon: 'unShortlistIcon',
} as const
