/*
 * Adds the models of the web pages to the core members of the store. Each model gets the whole
 * store as its PageDependencies, so the store must offer appState, authModel, urlService and
 * developerOptionsModel.
 */
import {coreMembers} from '@zv/base/store/AppStore'
import * as pages from './pageModels'

export const pageMembers = coreMembers.with({
  profileViewModel: store => new pages.ProfileViewModel(store),
  termsOfServiceViewModel: store => new pages.TermsOfServiceViewModel(store),
  aboutUsViewModel: store => new pages.AboutUsViewModel(store),
  feedbackViewModel: store => new pages.FeedbackViewModel(store),
  privacyPolicyViewModel: store => new pages.PrivacyPolicyViewModel(store),
  emailPreferencesViewModel: store => new pages.EmailPreferencesViewModel(store),
  propertyGuidesViewModel: store => new pages.PropertyGuidesViewModel(store),
  renterProfileViewModel: store => new pages.RenterProfileViewModel(store),
  affordabilityCalculatorViewModel: store => new pages.AffordabilityCalculatorViewModel(store),
  refinancingToolViewModel: store => new pages.RefinancingToolViewModel(store),
  eligibilityToolViewModel: store => new pages.EligibilityToolViewModel(store),
  // Has two addresses, one for guests and one for users; the screen chooses between them, not the
  // model.
  preQualificationToolViewModel: store => new pages.PreQualificationToolViewModel(store),
  homeFinanceViewModel: store => new pages.HomeFinanceViewModel(store),
  inPrincipleApprovalQuestionViewModel: store => new pages.InPrincipleApprovalQuestionViewModel(store),
  // Its dashboard has an address of its own, which the screen opens after the questions.
  homeValueToolViewModel: store => new pages.HomeValueToolViewModel(store),
  homeSellerViewModel: store => new pages.HomeSellerViewModel(store),
  // Extends the model above and changes only baseUrl, so one component can show both.
  sellerPropertySearchViewModel: store => new pages.SellerPropertySearchViewModel(store),
})
