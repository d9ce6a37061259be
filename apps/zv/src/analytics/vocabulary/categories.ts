/*
 * Holds the fixed names used as categories, labels, intents and actions of events. Each list is
 * exported twice under one name: as an object keyed by the names, and as the union type of those
 * keys. A name added to a list therefore widens its type too, and one removed stops compiling
 * wherever it is still used.
 */
import {namesOf} from '@/core/text/namesOf'

/** Events are counted in families: what a page, a search, a click or a lead is about. */

export const ViewScreenCategory = namesOf(
  'Agent-Engagement',
  'SaleEngagement',
  'RentEngagement',
  'MortgageEngagement',
  'HomeOwnerEngagement',
  'SellerEngagement',
  'ProfileEngagement',
  'OtherEngagement',
)
export type ViewScreenCategory = keyof typeof ViewScreenCategory

/**
 * These are the families that familyOf can return, each with Core added. A new family there needs
 * its name here, or getSearchCategory no longer compiles.
 */
export const SearchCategory = namesOf(
  'CommercialSaleCore',
  'CommercialRentCore',
  'NewHomeCore',
  'CondoSaleCore',
  'CondoRentCore',
  'HdbSaleCore',
  'HdbRentCore',
  'SaleCore',
  'RentCore',
)
export type SearchCategory = keyof typeof SearchCategory

/**
 * The same nine families as for searches, ending in Engagement.
 */
export const ListingCategory = namesOf(
  'CommercialSaleEngagement',
  'CommercialRentEngagement',
  'NewHomeEngagement',
  'CondoSaleEngagement',
  'CondoRentEngagement',
  'HdbSaleEngagement',
  'HdbRentEngagement',
  'SaleEngagement',
  'RentEngagement',
)
export type ListingCategory = keyof typeof ListingCategory

/**
 * Coarser than the listing families: condo, HDB and commercial have no names of their own.
 * Agent-Conversion is for leads on an agent's page without a listing.
 */
export const LeadEventCategory = namesOf('NewHomeConversion', 'Agent-Conversion', 'SaleConversion', 'RentConversion')
export type LeadEventCategory = keyof typeof LeadEventCategory

export const AgentRatingReviewCategory = namesOf('Agent-Engagement', 'SaleEngagement', 'RentEngagement')
export type AgentRatingReviewCategory = keyof typeof AgentRatingReviewCategory

/**
 * Commercial is one category here, not split into sale and rent as it is for searches and
 * listings.
 */
export const ClickCategory = namesOf(
  'SaleEngagement',
  'RentEngagement',
  'NewHomeEngagement',
  'CommercialEngagement',
  'OtherEngagement',
  'MortgageEngagement',
  'CoreEngagement',
  'HomeOwnerEngagement',
  'HomeServicesEngagement',
  'VerifiedAgentEngagement',
  'SellerEngagement',
)
export type ClickCategory = keyof typeof ClickCategory

/**
 * trackClickEvent derives the click category from the label, so a new label also concerns
 * getClickCategory.
 */
export const ClickLabel = namesOf(
  'Buy',
  'Rent',
  'New',
  'Commercial',
  'Help',
  'Mortgage',
  'Veravaridu',
  'HomeOwner',
  'HomeServices',
  'VerifiedAgentBadge',
  'ReportVerifiedAgent',
  'Seller',
  'ClickTab',
  'ClickSearchBar',
)
export type ClickLabel = keyof typeof ClickLabel

/**
 * Both names are also click labels.
 */
export const ClickDiscoverMoreServicesLabel = namesOf('HomeOwner', 'Mortgage')
export type ClickDiscoverMoreServicesLabel = keyof typeof ClickDiscoverMoreServicesLabel

export const IntentType = namesOf('Sale', 'Rent')
export type IntentType = keyof typeof IntentType

export const EnquiryContent = namesOf('Buying', 'Leasing', 'Renting', 'Selling', 'Others', 'Pricing', 'Unit', 'FloorPlan', 'Brochure')
export type EnquiryContent = keyof typeof EnquiryContent

export const MarketWatchAction = namesOf(
  'ClickMarketWatchSaveWatchList',
  'ClickMarketWatchSavedWatchList',
  'ClickMarketWatchWatchListDeleteWatchList',
  'ClickMarketWatchWatchListSettingEditNameSave',
)
export type MarketWatchAction = keyof typeof MarketWatchAction
