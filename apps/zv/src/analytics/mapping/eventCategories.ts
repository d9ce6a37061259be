/*
 * Chooses the category under which an event is counted, such as 'SaleEngagement'. For searches and
 * listings, familyOf weighs intent, commercial use, new homes and property group, and Engagement
 * is appended to its answer. Leads, engagements and screens go through ordered tests instead,
 * where the first match wins and what is not a sale ends as rent. Clicks are looked up in a table.
 */
import {ListingIntent} from '@/core/market-data/codes'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {
  AgentRatingReviewCategory,
  ClickCategory,
  ClickLabel,
  LeadEventCategory,
  ListingCategory,
  ViewScreenCategory,
} from '../vocabulary/categories'
import {familyOf} from '../vocabulary/familyOf'

/** The category of the results of a search. */
export function getEventCategory(
  isCommercial: boolean | undefined,
  listingType: string | undefined,
  propertyTypeGroup: string | undefined,
  isNewHome: boolean,
): ListingCategory {
  return `${familyOf({isSale: listingType === ListingIntent.Sale, isCommercial, isNewHome, propertyTypeGroup})}Engagement`
}

export function getListingEventCategory(listing: ListingRecord): ListingCategory {
  const {isCommercial, isNewLaunch: isNewHome, propertyTypeGroup} = listing
  return `${familyOf({isSale: isForSale(listing), isCommercial, isNewHome, propertyTypeGroup})}Engagement`
}

/**
 * The case of typeCode does not matter. No listing or no typeCode gives false, which counts as not
 * for sale.
 */
function isForSale(listing?: ListingRecord) {
  return listing?.typeCode?.toLowerCase() === ListingIntent.Sale
}

interface Subject {
  listing?: ListingRecord
  isAgentPage?: boolean
}

export function getLeadCategory({listing, isNewLaunch, isAgentPage}: Subject & {isNewLaunch?: boolean}): LeadEventCategory {
  // The order decides: a new launch on an agent page is 'NewHomeConversion', not
  // 'Agent-Conversion'.
  if (isNewLaunch) return 'NewHomeConversion'
  if (isAgentPage) return 'Agent-Conversion'
  return isForSale(listing) ? 'SaleConversion' : 'RentConversion'
}

export function getEngagementCategory({listing, isAgentPage}: Subject): AgentRatingReviewCategory {
  if (isAgentPage) return 'Agent-Engagement'
  return isForSale(listing) ? 'SaleEngagement' : 'RentEngagement'
}

interface Screen {
  searchCriteria?: Pick<SearchCriteria, 'listing_type'>
  isAgentPage?: boolean
}

export function getScreenEngagementCategory({searchCriteria, isAgentPage}: Screen): ViewScreenCategory {
  if (isAgentPage) return 'Agent-Engagement'
  // Without criteria there is no listing type to go by, so the screen counts as neither sale nor
  // rent.
  if (!searchCriteria) return 'OtherEngagement'
  return searchCriteria.listing_type === ListingIntent.Sale ? 'SaleEngagement' : 'RentEngagement'
}

/**
 * A Record over ClickLabel, so a new label does not compile until it has a category here.
 */
const clickCategories: Record<ClickLabel, ClickCategory> = {
  Buy: 'SaleEngagement',
  Rent: 'RentEngagement',
  New: 'NewHomeEngagement',
  Commercial: 'CommercialEngagement',
  Help: 'OtherEngagement',
  Mortgage: 'MortgageEngagement',
  Veravaridu: 'CoreEngagement',
  HomeOwner: 'HomeOwnerEngagement',
  HomeServices: 'HomeServicesEngagement',
  VerifiedAgentBadge: 'VerifiedAgentEngagement',
  ReportVerifiedAgent: 'VerifiedAgentEngagement',
  Seller: 'SellerEngagement',
  ClickTab: 'SellerEngagement',
  ClickSearchBar: 'SellerEngagement',
}

export function getClickCategory(label?: ClickLabel): ClickCategory {
  return (label && clickCategories[label]) ?? 'OtherEngagement'
}
