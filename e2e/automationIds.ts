import {globSync, readFileSync} from 'node:fs'
import * as account from '@/core/automation/tables/account'
import * as agents from '@/core/automation/tables/agents'
import * as finance from '@/core/automation/tables/finance'
import * as home from '@/core/automation/tables/home'
import * as listing from '@/core/automation/tables/listing'
import * as search from '@/core/automation/tables/search'
import * as ofListingPage from '@/feature/ldp/testIds'
import * as ofListingActions from '@/feature/listing-actions/testIds'
import type {visitors} from './waysToScreens'

type Ids = {[key: string]: string | Ids}

const tables = {account, agents, finance, home, listing, search}

/** Of the first in a list, and of a view's parts: screens form them from others. */
const formedIds = [
  ...['otpField', 'agentName', 'agentProfilePic', 'service', 'reviewContainer'].map(id => `${id}-0`),
  ...['address', 'district', 'rating-icon', 'rating-count'].map(part => `projectHeader-${part}`),
  ...['content', 'icon', 'trend', 'description'].flatMap(part => [
    `trend-median-psf-growth-summary-${part}`,
    `trend-last-year-psf-growth-summary-${part}`,
  ]),
  'marker',
  'price-section-0',
  'propertyDetails-title',
  'propertyDetails-button',
  'verifiedListing-button',
  'verifiedAgentModal-button',
  'priceFilter-text',
  'checkbox-beds-0',
  'tenancyConditions-0',
  'property_type-0',
  'property-type-list-item',
  'bottom-shelf-left-button',
  'bottom-shelf-right-button',
]

/** Every id of the tables, under the names by which screens read it. Their keys are types: they stand in the source alone. */
export const automationIds = new Map([
  ...Object.entries(tables).flatMap(([file, module]) => {
    const [, ...consts] = readFileSync(`core/automation/tables/${file}.ts`, 'utf8').split('export const ')
    return consts.flatMap(source => {
      const name = /\w+/.exec(source)![0]
      const table = (module as unknown as Record<string, Ids>)[name]
      return [...source.matchAll(/(?:(\w+): )?ids<([^>]*)>/g)].flatMap(([, group, keys]) =>
        [...keys.matchAll(/\w+/g)].map(([key]): [string, string] => {
          const ids = group ? (table[group] as Ids) : table
          return [[name, group, key].filter(Boolean).join('.'), ids[key] as string]
        }),
      )
    })
  }),
  ...Object.entries({...ofListingPage, ...ofListingActions} as Ids).flatMap(([name, ids]) => flat(name, ids)),
  ...formedIds.map((id): [string, string] => [id, id]),
])

function flat(name: string, ids: string | Ids): [string, string][] {
  return typeof ids === 'string' ? [[name, ids]] : Object.entries(ids).flatMap(([key, inner]) => flat(`${name}.${key}`, inner))
}

interface Errand {
  visitor: keyof typeof visitors
  screen: string
  params?: object
  /** The ids to press one after the other; "id=text" types into a field. */
  steps: string[]
}

/** Homes of the sandbox that show something special, in the order of `GET /sandbox/homes`. */
const sample = (market: 'sg' | 'my', name: 'house' | 'auction' | 'office') => ({
  listing: {id: {sg: 25_000_000, my: 41_000_000}[market] + {house: 7, auction: 12, office: 14}[name]},
})
const project = {listing: {id: 25_000_001, isDeveloperProject: true}, isDeveloperProject: true}
const me = ['enquiryNameInput=Dana Lim', 'enquiryEmailInput=dana@zorvani.example', 'enquiryPhoneInput=91234567']

/** What shows only once somebody has pressed or typed something. */
export const errands: Errand[] = [
  {visitor: 'sg', screen: 'HOME', steps: ['profileButton']},
  {visitor: 'th', screen: 'HOME', steps: ['profileButton']},
  {visitor: 'my', screen: 'HOME', steps: []},
  {visitor: 'user', screen: 'HOME', steps: ['profileButton', 'logout']},
  {visitor: 'user', screen: 'SHORTLIST', steps: ['shortlistEditIcon', 'shortlistSelectionCircle', 'shortlistDeleteButton']},
  {visitor: 'agent', screen: 'SHORTLIST', steps: []},
  {visitor: 'agent', screen: 'HIDDEN_PROPERTIES', steps: []},
  {visitor: 'agent', screen: 'MY_ENQUIRIES_SCREEN', steps: []},
  {visitor: 'agent', screen: 'MY_SAVED_SEARCHES_SCREEN', steps: []},
  {visitor: 'user', screen: 'SEARCH_RESULT', steps: ['saveSearchButton']},
  {visitor: 'user', screen: 'SEARCH_OPTIONS_SCREEN', steps: ['savedTab']},
  {visitor: 'user', screen: 'MY_SAVED_SEARCHES_SCREEN', steps: []},
  {visitor: 'user', screen: 'MY_SAVED_SEARCHES_SCREEN', steps: ['savedSearchDeleteButton-0', 'savedSearchDeleteButton-0']},
  {visitor: 'user', screen: 'SEARCH_OPTIONS_SCREEN', steps: ['savedTab']},
  {visitor: 'user', screen: 'SEARCH_RESULT', steps: ['hideIcon', 'moreReasonButton']},
  {visitor: 'user', screen: 'SEARCH_RESULT', steps: ['hideIcon', 'reasonChip_0']},
  {visitor: 'user', screen: 'LISTING_DETAILS_SCREEN', steps: ['headerRightMore', 'headerReport', 'section-1', 'reportReasonChip-0']},
  {visitor: 'user', screen: 'LISTING_DETAILS_SCREEN', steps: ['headerRightMore', 'hideIconLdp', 'section-1']},
  {visitor: 'user', screen: 'LISTING_DETAILS_SCREEN', steps: ['headerRightMore']},
  {
    visitor: 'user',
    screen: 'LISTING_DETAILS_SCREEN',
    params: sample('sg', 'auction'),
    steps: ['headerRightMore', 'headerReport', 'section-3'],
  },
  {
    visitor: 'user',
    screen: 'LISTING_DETAILS_SCREEN',
    params: sample('sg', 'auction'),
    steps: ['headerRightMore', 'hideIconLdp', 'section-5'],
  },
  {visitor: 'user', screen: 'LISTING_DETAILS_SCREEN', params: project, steps: ['headerRightMore']},
  {visitor: 'sg', screen: 'LISTING_DETAILS_SCREEN', params: project, steps: ['greenScoreLink']},
  {visitor: 'sg', screen: 'LISTING_DETAILS_SCREEN', params: {listing: {id: 1}}, steps: []},
  {visitor: 'sg', screen: 'LISTING_DETAILS_SCREEN', params: sample('sg', 'house'), steps: ['loanTenureInput=20']},
  {visitor: 'sg', screen: 'SEND_ENQUIRY_SCREEN', steps: ['countryCodeField']},
  {visitor: 'sg', screen: 'SEND_ENQUIRY_SCREEN', steps: ['countryCodeField', 'searchField=zzz']},
  {visitor: 'sg', screen: 'SEND_ENQUIRY_SCREEN', params: project, steps: ['sendEnquiryButton']},
  {visitor: 'user', screen: 'SEND_ENQUIRY_SCREEN', params: {listing: {id: 25_000_008, isRent: true}}, steps: ['sendEnquiryButton']},
  {visitor: 'sg', screen: 'SEARCH_RESULT', steps: ['contactAgentCTA']},
  {visitor: 'sg', screen: 'NEW_HOMES_SCREEN', steps: ['bedroomsFilter']},
  {visitor: 'sg', screen: 'NEW_HOMES_SCREEN', steps: ['propertyTypeFilter']},
  {visitor: 'sg', screen: 'FILTER', steps: ['buildYearDropDown']},
  {visitor: 'sg', screen: 'FILTER', steps: ['propertyTypeDropDown', 'tab-Condo']},
  {visitor: 'sg', screen: 'FILTER', steps: ['rentTab', 'checkbox-beds-0']},
  {visitor: 'sg', screen: 'SEARCH_OPTIONS_SCREEN', steps: ['searchByTab']},
  {visitor: 'sg', screen: 'SEARCH_OPTIONS_SCREEN', steps: ['recentTab']},
  {visitor: 'sg', screen: 'SEARCH_OPTIONS_SCREEN', steps: ['savedTab']},
  {visitor: 'my', screen: 'SEARCH_OPTIONS_SCREEN', steps: ['recentTab']},
  {visitor: 'th', screen: 'SEARCH_OPTIONS_SCREEN', steps: ['searchByTab']},
  {visitor: 'sg', screen: 'SEARCH_OPTIONS_SCREEN', steps: ['searchBarText=Tampines', 'suggestionText']},
  {visitor: 'sg', screen: 'SEARCH_OPTIONS_SCREEN', steps: ['searchBarText=zzzz', 'suggestionText']},
  {visitor: 'sg', screen: 'SEARCH_BY_DISTRICT_SCREEN', steps: ['searchLocationBox=zzzz']},
  {visitor: 'sg', screen: 'ADD_SAVED_LOCATION_SCREEN', steps: ['addressField=Tampines', 'suggestion', 'locationTypeOption-3']},
  {visitor: 'sg', screen: 'ADD_SAVED_LOCATION_SCREEN', steps: ['addressField=zzzz']},
  {visitor: 'sg', screen: 'LISTING_DETAILS_SCREEN', steps: ['verifiedBadgeTooltip']},
  {visitor: 'sg', screen: 'AGENT_PROFILE_SCREEN', steps: ['verifiedAgentBadge']},
  {
    visitor: 'sg',
    screen: 'LISTING_DETAILS_SCREEN',
    params: sample('sg', 'house'),
    steps: ['checkAffordabilityButton', 'yearOfBirthInput=1985', 'monthlyIncomeInput=20000', 'updateDetailsButton', 'editDetailsButton'],
  },
  {visitor: 'sg', screen: 'LISTING_DETAILS_SCREEN', steps: ['filtersCta']},
  {visitor: 'sg', screen: 'LOAN_RESULTS_SCREEN', steps: ['loanTypeTab-1', 'refineBtn']},
  {visitor: 'sg', screen: 'PROJECT_INSIGHT_SCREEN', steps: ['projectInsight-1']},
  {visitor: 'sg', screen: 'PROJECT_INSIGHT_SCREEN', steps: ['projectInsight-2']},
  {visitor: 'sg', screen: 'LOAN_RESULTS_ENQUIRY_SCREEN', steps: [...me, 'enquireNowBtn']},
  {visitor: 'sg', screen: 'MAP_SEARCH_SCREEN', steps: ['clusterPin']},
  {visitor: 'user', screen: 'SETTINGS_SCREEN', steps: []},
  {visitor: 'user', screen: 'HELP_AND_SUPPORT_SCREEN', steps: []},
  {visitor: 'user', screen: 'ENQUIRY_PREFERENCES_SCREEN', steps: ['whatHappensText', 'revokePermissions']},
  {visitor: 'sg', screen: 'NEW_HOMES_SCREEN', steps: ['new-homes-filter-tab-map_view-option']},
  // Agents who have an office to let, and one for sale.
  {visitor: 'sg', screen: 'AGENT_PROFILE_SCREEN', params: {agentId: 510_003}, steps: []},
  {visitor: 'sg', screen: 'AGENT_PROFILE_SCREEN', params: {agentId: 510_008}, steps: []},
  {visitor: 'sg', screen: 'LISTING_DETAILS_SCREEN', steps: ['verifiedAgentBadge']},
  {visitor: 'sg', screen: 'LISTING_DETAILS_SCREEN', params: sample('sg', 'office'), steps: ['propertyDetailsSeeAllButton']},
  {visitor: 'sg', screen: 'LISTING_DETAILS_SCREEN', params: sample('sg', 'auction'), steps: ['propertyDetailsSeeAllButton']},
  {visitor: 'my', screen: 'LISTING_DETAILS_SCREEN', params: sample('my', 'house'), steps: ['propertyDetailsSeeAllButton']},
  {visitor: 'my', screen: 'LISTING_DETAILS_SCREEN', params: sample('my', 'office'), steps: ['propertyDetailsSeeAllButton']},
  {visitor: 'user', screen: 'LISTING_DETAILS_SCREEN', steps: ['unShortlistIcon']},
  ...[
    ['ipa_plan_refinancing', 'ipa_lock_in_soon', 'letsGoButton'],
    ['ipa_plan_new', 'ipa_stage_viewing', 'ipa_purchase_high', 'ipa_next_calculator', 'letsGoButton', 'lookingForAdviceButton'],
    ['ipa_plan_new', 'ipa_stage_viewing', 'ipa_purchase_high', 'ipa_next_rates', 'letsGoButton'],
    ['ipa_plan_new', 'ipa_stage_shortlisted'],
    ['ipa_plan_new', 'ipa_stage_selling'],
  ].map((steps): Errand => ({visitor: 'sg', screen: 'IN_PRINCIPLE_APPROVAL_ON_BOARDING_SCREEN', steps})),
]

const namesOf = (table: string, keys: string) => keys.split(' ').map(key => `${table}.${key}`)

/** Their views are no more, or carry the id that another table has for them. */
export const withoutView = [
  // The home tab leads to the search options, which ask for all that its quick choices asked for.
  ...namesOf('homeScreen', 'anyPriceDropdown bedroomDropdown typeDropdown roomRentalTopFilter saleButton rentButton'),
  ...namesOf('homeScreen', 'searchButton searchLocationBar'),
  // Its advertisements are the masthead, the showcase and the callout cards.
  ...namesOf('homeScreen', 'commercialAddButton commercialAddSearchLogo commercialAddSubtitle developerAdd developerAddLogo'),
  // Services that nobody offers any more, or that stand among the tab's tiles.
  ...namesOf('homeScreen', 'notificationIcon veravariduButton profileOptions.homeSeller'),
  ...namesOf('moreScreen', 'homeServicesTab'),
  ...namesOf('tabNavigator', 'myShortlistTab searchTab'),
  ...namesOf('onboardingScreen', 'finishButton nextButton onboardingText'),
  ...namesOf('settingsScreen', 'buttons.developerOptionsButton'),
  // One list shows all kinds of homes. Those of an agent have the agent's name in the title.
  ...namesOf('searchResultScreen', 'srpAllTab srpAuctionTab srpNewProjectTab agentHeaderCloseButton agentHeaderText'),
  ...namesOf('searchResultScreen', 'addToSearchButton resultsCountText'),
  ...namesOf('newHomesScreen', 'srpAllTab srpNewProjectTab agentHeaderCloseButton agentHeaderText'),
  // New launches share header, place picker and count with the results.
  ...namesOf('newHomesScreen', 'addToSearchButton applyLocationButton backButton cancelButton clearLocationButton crossButton'),
  ...namesOf('newHomesScreen', 'mapButton noResultSuggestion resultsLocationText resultsPropertiesText saveSearchButton'),
  ...namesOf('newHomesScreen', 'searchLocationBox searchLocationText suggestionText contentLoader viewAllButton'),
  ...namesOf('searchOptions', 'popularSearchTitle recentSearchText roomRentalTopFilter searchBarCrossButton'),
  // Facts of a home that have other ids on its page, or that no service tells.
  ...namesOf('ldpScreen', 'listingDescription liftCapacity locationDistrictText locationFullAddress pillLabels size subType'),
  // Pictures, plans and films are counted together.
  ...namesOf('ldpScreen', 'floorPlanCount galleryViewButton imageCount videoCount virtualTourCount'),
  // The loan is worked out on the page, and begins with the best rate.
  ...namesOf('ldpScreen', 'applyBestRateButton customizeMortgageLink'),
  // Nobody rates developers, and the button says that they are one. The bar at the foot has one button for all ways to a lister.
  ...namesOf('ldpScreen', 'agentAccountTitle bottomAgentRatingValue bottomRatingChip developerAccountTitle stickyBarCallButton'),
  ...namesOf('agentProfileScreen', 'agentAccountTitle stickyBarCallButton'),
  // What becomes of personal details is said where they are asked for.
  ...namesOf('ldpScreen.bottomAgentActionButton', 'privacyPolicyButton privacyPolicyText'),
  ...namesOf('ldpScreen', 'priceComparison.common'),
  // The viewer has neither small pictures nor buttons to keep one.
  ...namesOf('mediaGalleryScreen', 'floorPlanCount imageCount shareButton thumbnailImage videoCount virtualTourCount'),
  ...namesOf('mediaListingScreen', 'shareButton thumbnailImage'),
  // Past deals stand in one list, the newest first.
  ...namesOf('transactionHistoryScreen', 'leftArrowButton rightArrowButton selectedYearOptionText yearsOption yearsOptionButton'),
  // Failures say what is wrong in one text, under the ids of the empty list.
  ...namesOf('loanResultScreen', 'enquiryErrorCardTitle loanPackagesErrorCardDesc loanPackagesErrorCardTitle loanPackagesTryAgainBtn'),
  // A question has an answer for each case, and a sent enquiry a word in passing.
  ...namesOf('ipaScreen', 'skipButton'),
  ...namesOf('sendEnquiryScreen', 'closeButtonSuccessView'),
]

/** Failures and rare contents that the journey doesn't bring about. */
export const rarelyShown = [
  // Only agents in Thailand are reached there.
  ...['searchResultScreen', 'myEnquiriesScreen', 'contactAgentActionSheetScreen'].flatMap(table => namesOf(table, 'lineButton')),
  ...namesOf('ldpScreen.bottomAgentActionButton', 'callButton socialButton'),
  ...namesOf('ldpScreen', 'priceComparison.error'),
  ...namesOf('searchResultScreen', 'everyoneWelcomeModal'),
  ...namesOf('newHomesScreen', 'everyoneWelcomeModal heroVideoCard'),
  ...['agentProfileScreen', 'mapSearchScreen', 'transactionHistoryScreen'].flatMap(table => namesOf(table, 'noResultText')),
  ...namesOf('searchOptions', 'savedSearchesNoLoginContainer'),
  ...namesOf('priceHistory', 'emptyView'),
  ...namesOf('ldpScreen', 'priceComparison.countText'),
  ...namesOf('AboutPropertyTestId', 'aboutProperty'),
  ...namesOf('HiddenListingsTestId', 'buttonSubmit hideListingSectionLeftButton'),
  ...namesOf('LdpScreenTestId', 'affordabilityTextInBudget sizeSelectionModalItem'),
  ...namesOf('MortgageTestId', 'refreshAffordabilityButton'),
  ...namesOf('ReportListingTestId', 'reportSubmitButton'),
  ...namesOf('agentProfileScreen', 'aboutReadMoreButton externalReviewDescription lineAppCallBtnAtBottomOfThePage'),
  ...namesOf('agentProfileScreen', 'linkedInLink stickyBarSocialButton'),
  ...namesOf('amenitiesScreen', 'showTrafficButton'),
  ...namesOf('contactAgentActionSheetScreen', 'overlayButton'),
  ...namesOf('developerOptionsScreen', 'featureGroup userOptions'),
  ...namesOf('enquiryAlert', 'action close message'),
  ...namesOf('hiddenListings', 'feedbackSubmissionFailedMessage'),
  ...namesOf('homeScreen', 'actionBtnCalloutBanner1 actionBtnCalloutBanner2 calloutBanner1 calloutBanner2 commercialAddTitle'),
  ...namesOf('homeScreen', 'searchBarCrossButton sellTopFilter'),
  ...namesOf('ldpScreen', 'affordabilityInfoModal affordabilityTextInBudget calculateAgainButton emptyListing highCeiling'),
  ...namesOf('ldpScreen', 'listingErrorAlertOk listingFetchErrorAlertRetry maintenanceFee maskedLocationCircle moveInDate'),
  ...namesOf('ldpScreen', 'noCommuteAlertTitle noCommuteRetryButton petFriendly priceComparison.retryButton'),
  ...namesOf('ldpScreen', 'promptCriticalVariantIcon ramp refreshAffordabilityButton seeMoreButton stickyBarSocialButton'),
  ...namesOf('ldpScreen', 'unitNumber wifiIncluded'),
  ...namesOf('listingFeedbackScreen', 'additionalText alreadyReportedSection buttonSubmit'),
  ...namesOf('loanCardWrapper', 'promotionalPackage savingsLabel savingsValue'),
  ...namesOf('loanResultScreen', 'benefitWaiverDueToSales currentBankInput currentInterestRateInput enquiryErrorCard'),
  ...namesOf('loanResultScreen', 'enquiryErrorCardDesc enquiryTryAgainBtn loanPackagesEmptyErrorCard'),
  ...namesOf('loanResultScreen', 'loanPackagesEmptyErrorCardDesc loanPackagesEmptyErrorCardTitle'),
  ...namesOf('loanResultScreen', 'loanPackagesEmptyErrorCardTryAgainBtn loanPackagesErrorCard'),
  ...namesOf('loanResultScreen', 'packageBreakdownCellMonthlySaving remainingLoanAmountInput'),
  ...namesOf('maintenanceScreen', 'container'),
  ...namesOf('mapSearchScreen', 'viewMoreListText'),
  ...namesOf('mediaGalleryScreen', 'galleryVideo imageCaptionText'),
  ...namesOf('mediaListingScreen', 'galleryVideo'),
  ...namesOf('moreScreen', 'mortgagesTab watchListTab'),
  ...namesOf('myEnquiriesScreen', 'alertCancelButton alertCloseButton removeEnquiryAlert removeEnquiryButton'),
  ...namesOf('newHomesScreen', 'callButton campaignContainer campaignDescription campaignImage campaignReadMore'),
  ...namesOf('newHomesScreen', 'campaignSubtitle campaignTitle contactAgentCTA emailButton floorPlanCount imageCount'),
  ...namesOf('newHomesScreen', 'lineButton listingTitleText noSearchResult promotedTagLister videoCount virtualTourCount'),
  ...namesOf('newHomesScreen', 'whatsappButton'),
  ...namesOf('priceHistory', 'errorView filterFlatType transactionFlatType'),
  ...namesOf('priceInsightsScreen', 'retryButton seeSimilarListing'),
  ...namesOf('projectInsightScreen', 'primarySchool secondarySchool within1km within2km'),
  ...namesOf('savedSearch', 'savedSearchLimitButton'),
  ...namesOf('searchOptions', 'goToSettings noThanks recentSearchesEmptyContainer savedSearchText savedSearchesTab'),
  ...namesOf('searchOptions', 'sellTopFilter'),
  ...namesOf('searchResultScreen', 'crossButton dataInsights floorPlanCount imageCount noResultSuggestion noSearchResult'),
  ...namesOf('searchResultScreen', 'resultsLocationText videoCount virtualTourCount'),
  ...namesOf('sendEnquiryScreen', 'errorText reason reasonListTitle toastMessage'),
  ...namesOf('settingsScreen', 'buttons.changeLocaleButton'),
  ...namesOf('storiesScreen', 'viewDetailsButton'),
  ...namesOf('supportScreen', 'latestVersionText rateUs updateAppButton'),
  ...namesOf('webViewScreen', 'errorCard errorText errorTitle'),
]

const code = globSync('{apps/zv/src,core,design-system,feature}/**/*.{ts,tsx}')
  .filter(file => !/\.(test|phone|stories)\.|testIds\.ts|automation.tables|analytics/.test(file))
  .map(file => readFileSync(file, 'utf8'))

/** Whether some view still names the id. Some add a number, or begin with a capital. */
export function isInCode(name: string) {
  const [key, id] = [name.split('.').at(-1)!, automationIds.get(name)!].map(text => text.replace(/\d$/, ''))
  const either = new RegExp(`\\b(${key}|${id})`, 'i')
  return code.some(text => either.test(text))
}
