import {ids} from './ids'

export const homeScreen = Object.assign(
  ids<
    | 'homePageAppLogo'
    | 'notificationIcon'
    | 'takeOverAdd'
    | 'developerAddLogo'
    | 'developerAdd'
    | 'commercialAddTitle'
    | 'commercialAddSubtitle'
    | 'commercialAddSearchLogo'
    | 'commercialAddButton'
    | 'financeAddTitle'
    | 'financeAddButton'
    | 'latestProjectLabel'
    | 'latestProjectCounter'
    | 'newProjectSeeAllButton'
    | 'buyTopFilter'
    | 'rentTopFilter'
    | 'roomRentalTopFilter'
    | 'sellTopFilter'
    | 'bedroomDropdown'
    | 'anyPriceDropdown'
    | 'typeDropdown'
    | 'searchLocationBar'
    | 'searchButton'
    | 'saleButton'
    | 'rentButton'
    | 'newLaunchButton'
    | 'commercialButton'
    | 'mortgageButton'
    | 'veravariduButton'
    | 'homeValueButton'
    | 'homeSellerButton'
    | 'profileButton'
    | 'profileButtonText'
    | 'calloutBanner1'
    | 'calloutBanner2'
    | 'actionBtnCalloutBanner1'
    | 'actionBtnCalloutBanner2'
    | 'recommendationsWidgetTitle'
    | 'recommendedListing'
    | 'pageHeader'
    | 'searchBarText'
    | 'searchBarContainer'
    | 'searchBarCrossButton'
    | 'searchBarCta'
    | 'navbarContainer'
  >({
    latestProjectCounter: 'latestProject',
    bedroomDropdown: 'BedroomDropdown',
    anyPriceDropdown: 'AnyPriceDropdown',
    typeDropdown: 'TypeDropdown',
    navbarContainer: 'homeScreenNavbarContainer',
  }),
  {
    profileOptions: ids<'login' | 'logout' | 'myProfile' | 'settings' | 'helpSupport' | 'devSettings' | 'homeValue' | 'homeSeller'>(),
  },
)

export const tabNavigator = ids<'homeTab' | 'searchTab' | 'myShortlistTab' | 'myActivitiesTab' | 'moreTab' | 'pageHeader'>()

export const moreScreen = ids<
  | 'residentialTab'
  | 'commercialTab'
  | 'newLaunchesTab'
  | 'mortgagesTab'
  | 'loanApprovalTab'
  | 'compareLoansTab'
  | 'preQualificationTab'
  | 'homeFinanceTab'
  | 'findAgentTab'
  | 'enquiriesTab'
  | 'savedSearchTab'
  | 'hiddenPropTab'
  | 'homeValueTab'
  | 'homeSellerTab'
  | 'watchListTab'
  | 'homeServicesTab'
>()

export const activityScreen = ids<'shortlistTab' | 'enquiriesTab' | 'savedSearchTab' | 'hiddenPropTab' | 'tabItemWrapperView'>()

export const onboardingScreen = ids<'onboardingText' | 'nextButton' | 'finishButton'>()

export const newHomesScreen = ids<
  | 'addToSearchButton'
  | 'agentHeaderCloseButton'
  | 'agentHeaderText'
  | 'agentName'
  | 'agentProfileCta'
  | 'agentProfilePhoto'
  | 'applyLocationButton'
  | 'backButton'
  | 'callButton'
  | 'cancelButton'
  | 'filterButton'
  | 'sortButton'
  | 'clearLocationButton'
  | 'campaignContainer'
  | 'campaignDescription'
  | 'campaignImage'
  | 'campaignReadMore'
  | 'campaignSubtitle'
  | 'campaignTitle'
  | 'contactAgentCTA'
  | 'contentLoader'
  | 'crossButton'
  | 'emailButton'
  | 'floorPlanCount'
  | 'headingContainer'
  | 'headingViewOptions'
  | 'heroVideoCard'
  | 'imageCount'
  | 'lineButton'
  | 'listContainer'
  | 'listingBathroomCount'
  | 'listingBedroomCount'
  | 'listingCardCta'
  | 'listingHeadline'
  | 'listingItemContainer'
  | 'listingLabel'
  | 'listingPriceText'
  | 'listingSqftSize'
  | 'listingTitleText'
  | 'listingType'
  | 'loader'
  | 'map'
  | 'mapButton'
  | 'mapContainer'
  | 'noResultSuggestion'
  | 'noSearchResult'
  | 'promotedTag'
  | 'promotedTagLister'
  | 'resultsCountText'
  | 'searchLocationBox'
  | 'srpAllTab'
  | 'srpNewProjectTab'
  | 'suggestionText'
  | 'viewAllButton'
  | 'videoCount'
  | 'virtualTourCount'
  | 'whatsappButton'
  | 'videoOverlay'
  | 'everyoneWelcomeModal'
  | 'saveSearchButton'
  | 'searchLocationText'
  | 'resultsLocationText'
  | 'resultsPropertiesText'
  | 'listingCardHeaderTitle'
>(
  {
    filterButton: 'filterButton',
    sortButton: 'sortButton',
    videoOverlay: 'videoOverlay',
    everyoneWelcomeModal: 'everyoneWelcomeModal',
    saveSearchButton: 'newHomeSaveSearchButton',
    searchLocationText: 'newHomeSearchLocationText',
    resultsLocationText: 'newHomeResultsLocationText',
    resultsPropertiesText: 'newHomeResultsPropertiesText',
    listingCardHeaderTitle: 'newHomeListingCardHeaderTitle',
    listingType: 'newHomesSrp-listingType',
  },
  key => `newHomes${key[0].toUpperCase()}${key.slice(1)}`,
)

export const storiesScreen = ids<
  | 'onBoardingText'
  | 'onBoardingCta'
  | 'storyContainer'
  | 'crossIcon'
  | 'shareIcon'
  | 'swipeUpText'
  | 'profilePic'
  | 'listingHeadlineText'
  | 'listingAddressText'
  | 'listedByText'
  | 'storyImage'
  | 'priceText'
  | 'priceType'
  | 'bedroomsCount'
  | 'bathroomsCount'
  | 'details'
  | 'sqftText'
  | 'pillText'
  | 'viewDetailsButton'
>({listingHeadlineText: 'listingDetailsText'})
