/*
 * Sorts a search or a listing into one family of homes and, for searches, turns that family into
 * the category name. The checks run from the most specific to the plain intent, so their order
 * decides the result.
 */
import {LISTING_TYPE_GROUP_CONDO, LISTING_TYPE_GROUP_HDB, ListingIntent, SubTypeCodes} from '@/core/market-data/codes'
import type {SearchParams} from '@zv/criteria/searchParams'
import type {SearchCategory} from './categories'

interface Homes {
  isSale: boolean
  isCommercial?: boolean
  isNewHome?: boolean
  propertyTypeGroup?: string
}

/** The family of homes that a search or a listing is counted in; the first that fits. */
export function familyOf({isSale, isCommercial, isNewHome, propertyTypeGroup}: Homes) {
  const intent = isSale ? 'Sale' : 'Rent'
  // Commercial wins over new: a commercial project for sale is CommercialSale. NewHome carries no
  // intent.
  if (isCommercial) return `Commercial${intent}` as const
  if (isNewHome) return 'NewHome'
  if (propertyTypeGroup === LISTING_TYPE_GROUP_CONDO) return `Condo${intent}` as const
  if (propertyTypeGroup === LISTING_TYPE_GROUP_HDB) return `Hdb${intent}` as const
  return intent
}

export function getSearchCategory(param?: SearchParams): SearchCategory | undefined {
  if (!param) return undefined
  // Whatever is not a sale counts as rent, a missing listing type included.
  const isSale = param.listingType === ListingIntent.Sale
  // The spread comes first so that the two computed flags win over fields of the same name in
  // param.
  return `${familyOf({...param, isSale, isNewHome: param.listingSubType === SubTypeCodes.Project})}Core`
}
