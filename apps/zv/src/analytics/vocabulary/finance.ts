/*
 * Lists the names allowed in navigation, mortgage onboarding and loan result events. They fall
 * into three groups, each with its own actions and labels, and with page types to tell where the
 * event arose. As elsewhere in the vocabulary, every constant shares its name with the union type
 * of its keys, so the list is the one place to edit.
 */
import {namesOf} from '@/core/text/namesOf'

/**
 * The five Navigate lists hold one name each, so their types admit a single value until a name is
 * added.
 */
export const NavigateAction = namesOf('Navigate')
export type NavigateAction = keyof typeof NavigateAction

export const NavigateLabel = namesOf('LinkSaleLDPOVIPA')
export type NavigateLabel = keyof typeof NavigateLabel

export const NavigateCategory = namesOf('SaleEngagement')
export type NavigateCategory = keyof typeof NavigateCategory

export const NavigateIntentType = namesOf('Sale')
export type NavigateIntentType = keyof typeof NavigateIntentType

export const NavigatePageType = namesOf('ListingDetail')
export type NavigatePageType = keyof typeof NavigatePageType

/**
 * MortgageLead is an action of loan results as well, so the action alone does not tell the two
 * groups apart.
 */
export const IpaOnBoardingEventAction = namesOf(
  'MortgagesClick',
  'ClickAffordability',
  'ClickMortgageRates',
  'MortgageBenefits',
  'MortgageEnquiry',
  'MortgageEnquirySkip',
  'MortgageFAQs',
  'MortgageLead',
  'MortgageOnBoardingStartOver',
  'RoutingAffAdvice',
  'RoutingAffordability',
  'RoutingMortgageRates',
  'RoutingRatesAdvice',
  'RoutingRefiAdvice',
  'RoutingMorvix',
)
export type IpaOnBoardingEventAction = keyof typeof IpaOnBoardingEventAction

/**
 * Engagement and conversion are kept apart here, while the loan result lists below have no
 * category of their own.
 */
export const IpaOnBoardingEventCategory = namesOf('MortgageEngagement', 'MortgageConversion')
export type IpaOnBoardingEventCategory = keyof typeof IpaOnBoardingEventCategory

/**
 * Labels start with LOC or with Link; those of the loan results all start with LOC.
 */
export const IpaOnBoardingEventLabel = namesOf(
  'LOCHamburgerMenu',
  'LOCIPALandingApp',
  'LOCMortgageLanding',
  'LOCMortgageLandingStart',
  'LOCRefiLandingApp',
  'LOCStartOverLanding',
  'LOCSuggestedTools',
  'LinkAffordabilityCalculator',
  'LinkCompareMortgages',
  'LinkEnquiryWidget',
  'LinkLandingScreen',
  'LinkMorvix',
)
export type IpaOnBoardingEventLabel = keyof typeof IpaOnBoardingEventLabel

/**
 * MortgageBenefits is also the name of an onboarding action.
 */
export const IpaOnBoardingEventPageType = namesOf(
  'AffCalcNavigation',
  'MortgageRatesNavigation',
  'MorvixNavigation',
  'MortgageLandingScreen',
  'MortgageEnquiryScreen',
  'MortgageBenefits',
)
export type IpaOnBoardingEventPageType = keyof typeof IpaOnBoardingEventPageType

/**
 * Two of these, MortgageEnquiryWidget and MortgageLead, concern enquiries; the others start with
 * Loans.
 */
export const LoanResultEventAction = namesOf(
  'LoansHome',
  'LoansSearch',
  'LoansDetails',
  'LoansTabSwitch',
  'LoansError',
  'MortgageEnquiryWidget',
  'MortgageLead',
)
export type LoanResultEventAction = keyof typeof LoanResultEventAction

export const LoanResultEventLabel = namesOf(
  'LOCAppLoansDetails',
  'LOCAppLoansGeneric',
  'LOCLoansB2Home',
  'LOCLoansDetailsEnq',
  'LOCLoansDetailsView',
  'LOCLoansEditBank',
  'LOCLoansEditLoanAmount',
  'LOCLoansEditPropStatus',
  'LOCLoansEditPropType',
  'LOCLoansEditRateType',
  'LOCLoansGenericEnq',
  'LOCLoansLowestInterest',
  'LOCLoansNewPurchase',
  'LOCLoansNewSearch',
  'LOCLoansRefinance',
  'LOCLoansRefine',
  'LOCLoansResetSearch',
  'LOCLoansTopSelling',
  'LOCLoansTryAgain',
)
export type LoanResultEventLabel = keyof typeof LoanResultEventLabel

export const LoanResultPageType = namesOf('LoanResultsScreen', 'LoanDetailsScreen', 'LoanEnquiryScreen', 'LoanFilterScreen')
export type LoanResultPageType = keyof typeof LoanResultPageType

/**
 * Separate from the Sale and Rent of the general IntentType: the two unions share no name, so
 * neither can be passed for the other.
 */
export const LoanResultIntentType = namesOf('NewPurchase', 'Refinance')
export type LoanResultIntentType = keyof typeof LoanResultIntentType
