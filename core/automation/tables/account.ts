import {ids} from './ids'

export const loginScreen = ids<
  | 'loginPageLabel'
  | 'emailTextBox'
  | 'continueBtn'
  | 'continueGoogleBtn'
  | 'continueFacebookBtn'
  | 'termsOfServiceLink'
  | 'privacyPolicyLink'
  | 'verifyEmailBtn'
  | 'subscriptionCheckBox'
  | 'otpField'
  | 'confirmationEmailText'
  | 'passwordTextBox'
  | 'saveMyPasswordBtn'
  | 'loginBtn'
  | 'forgotPasswordLink'
  | 'loginWithOtpBtn'
  | 'confirmBtn'
  | 'pageHeading'
  | 'logoutBtn'
  | 'logoutCancelBtn'
  | 'logoutPopup'
>()

export const savedSearch = ids<
  | 'savedSearchContainer'
  | 'savedSearchTitle'
  | 'savedSearchLocationText'
  | 'savedSearchDetails'
  | 'savedSearchEditButton'
  | 'savedSearchDeleteButton'
  | 'emailAlertButton'
  | 'savedSearchCountTitle'
  | 'emptyStateText'
  | 'startSearchButton'
  | 'savedSearchTitleEditField'
  | 'savedSearchLimitButton'
  | 'savedSearchToastButton'
  | 'savedSearchUndoDeleteButton'
>()

export const shortlist = ids<
  | 'pageHeader'
  | 'backButton'
  | 'mapButton'
  | 'shortlistEditIcon'
  | 'shortlistDeleteButton'
  | 'cancelEditButton'
  | 'shortlistCountLabel'
  | 'shortListingName'
  | 'shortlistSelectionCircle'
  | 'noResult'
  | 'startSearch'
  | 'shortListIcon'
  | 'unShortlistIcon'
  | 'cancelButton'
  | 'confirmButton'
>()

export const hiddenListings = ids<
  | 'hideIcon'
  | 'hideListingViewTitle'
  | 'reasonChip'
  | 'moreReasonButton'
  | 'listingFeedback'
  | 'thanksForFeedback'
  | 'feedbackSubmissionFailedMessage'
  | 'buttonHide'
  | 'buttonRestore'
  | 'manageHiddenListingsButton'
  | 'listingItemContainer'
  | 'listingName'
  | 'hiddenListingImage'
  | 'restoreButton'
  | 'noResults'
  | 'startSearchButton'
>()

export const settingsScreen = Object.assign(ids<'pageHeading' | 'backButton' | 'pageHeader'>(), {
  buttons: ids<
    | 'financialDetailsButton'
    | 'deleteAccountButton'
    | 'enquiryPreferenceButton'
    | 'developerOptionsButton'
    | 'emailPreferenceButton'
    | 'changeLocaleButton'
  >(),
})

export const supportScreen = ids<
  | 'propertyGuides'
  | 'termsService'
  | 'privacyPolicy'
  | 'aboutUs'
  | 'feedback'
  | 'rateUs'
  | 'updateAppButton'
  | 'appVersionText'
  | 'copyAppVersionButton'
  | 'latestVersionText'
  | 'backButton'
  | 'pageHeader'
>()

export const maintenanceScreen = ids<'container'>({container: 'maintenanceScreenContainer'})

export const webViewScreen = ids<'errorTitle' | 'errorText' | 'errorCard'>({errorTitle: 'errorCardTitle', errorText: 'errorCardText'})

export const developerOptionsScreen = ids<
  | 'environmentOptions'
  | 'featureGroup'
  | 'networkMock'
  | 'mapClusterBounds'
  | 'brazeContextData'
  | 'userOptions'
  | 'experiment'
  | 'switchExperimentVariant'
  | 'firebaseToken'
  | 'notificationToken'
  | 'blockButton'
  | 'featureToggle'
  | 'statsig'
>()
