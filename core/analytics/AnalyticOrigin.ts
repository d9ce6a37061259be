/*
 * Defines the fixed vocabularies that events draw on for pages, navigation labels, member types,
 * enquiry places and station presses. Each list is built by namesOf and exported twice under one
 * name: as a constant to read at run time and as the union of that constant's keys. The types are
 * derived from the lists, so a name added to or removed from a call changes what the compiler
 * accepts wherever the type is used.
 */
import {namesOf} from '@/core/text/namesOf'

/** Pages as events and navigation parameters name them. */
export const AnalyticOrigin = namesOf(
  'HomePage',
  'ListingSearch',
  'MapSearch',
  'NewLaunches',
  'NewLaunchesMap',
  'ListingDetail',
  'ProjectListingDetail',
  'VeravAridu',
  'MyEnquiry',
  'MyActivities',
  'More',
  'Profile',
  'Shortlist',
  'SavedSearch',
  'SavedProperties',
  'SimilarProperties',
  'ManageHiddenListings',
  'MoreFilters',
  'SearchOptions',
  'AgentDirectoryDetail',
  'AgentSearchResult',
  'UserRenterProfile',
  'FinancialDetails',
  'EnquiryPreference',
  'PriceInsights',
  'ProjectInsights',
  'FullScreenMap',
  'MapPoi',
  'MainGallery',
  'MainGalleryShortcut',
  'GridGallery',
  'GridGalleryTab',
  'ImmersiveGallery',
  'ListingMediaGallery',
  'ProjectMediaGallery',
  'Shortcut',
  'CondoDirectoryLanding',
  'CondoDirectorySearch',
  'CondoDirectoryDetail',
  'ArticleDetailPage',
  'WatchLists',
  'VerifiedAgentModal',
  'FindAgent',
  'AgentSubcategory',
  'AgentOperatesDetails',
  'AboutAgent',
  'AgentVideo',
  'AgentReviews',
  'SendEnquiry',
  'EmailAgent',
  'HomeSeller',
  'SellerPropertySearch',
  'HomeValue',
  'HomeFinance',
  'LoanResults',
  'LoanDetails',
  'LoanFilter',
  'LoanEnquiry',
  'MortgageBenefits',
  'LoanApprovalLanding',
  'LoanApprovalOnBoarding',
  'LoanApprovalEnquiry',
  'LoanApprovalResult',
  'AffordabilityCalculator',
  'RefinancingTool',
  'EligibilityTool',
  'PreQualificationTool',
  'SearchEngine',
  'External',
)
/**
 * Sharing the constant's name is allowed because types and values live apart. The event interfaces
 * take only this side, through import type.
 */
export type AnalyticOrigin = keyof typeof AnalyticOrigin

/** Labels of presses on navigation entries. */
export const AppNavigationLabel = namesOf(
  'Home',
  'Search',
  'Activities',
  'More',
  'MyEnquiries',
  'MyShortlist',
  'MySavedSearches',
  'MyWatchLists',
  'MyHiddenProperties',
  'Residential',
  'Commercial',
  'New',
  'FindAgent',
  'Mortgages',
  'LoanApproval',
  'CompareLoans',
  'PreQualification',
  'HomeFinance',
  'HomeOwner',
  'Seller',
)
export type AppNavigationLabel = keyof typeof AppNavigationLabel

/**
 * With a single name the type below has one possible value. AnalyticsClient.identify takes its
 * traits as a plain object, so the compiler does not hold a memberType given there to this list.
 */
export const MemberType = namesOf('Guest')
export type MemberType = keyof typeof MemberType

/** Where on a page an enquiry began. */
export const AnalyticEnquiryOrigins = namesOf('AgentProfile', 'BottomWidget')
export type AnalyticEnquiryOrigins = keyof typeof AnalyticEnquiryOrigins
/**
 * The only places that trackClickContactDeveloper accepts as its location.
 */
export const AnalyticEnquireLocation = namesOf('Sticky', 'Top')
export type AnalyticEnquireLocation = keyof typeof AnalyticEnquireLocation

/**
 * Selecting and deselecting have separate names for line, list and map, so the name alone tells
 * both what was done and where.
 */
export const ClickMrtStationAction = namesOf(
  'SelectMRTLine',
  'DeselectMRTLine',
  'SelectMRTList',
  'DeselectMRTList',
  'SelectMRTMap',
  'DeselectMRTMap',
)
export type ClickMrtStationAction = keyof typeof ClickMrtStationAction
