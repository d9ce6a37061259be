/*
 * Turns a listing's project, price and use into the three values that a search for loans needs,
 * filling gaps from the country's config.
 */
import {BuildingStatus, PropertyType} from '@/core/finance/loanTerms'
import type {MortgageConfig} from '@/core/finance/mortgageConfig'
import {LISTING_TYPE_GROUP_HDB} from '@/core/market-data/codes'
import {getLoanPercent} from './mortgage'

export interface Financed {
  projectTypeData?: {newProject?: boolean; property?: {type?: {code?: string}}} | null
  propertyPrice?: number | null
  isCommercial: boolean
}

/** How the best loan for a listing is asked for. */
export function getFintechPackagesParams({
  projectTypeData,
  propertyPrice,
  isCommercial,
  mortgageConfig,
}: Financed & {mortgageConfig: MortgageConfig}) {
  // The default steps in for null and undefined; a price of 0 stays 0. With a share of 75 per
  // cent, 333,333 gives a loan of 249,999.
  const price = propertyPrice ?? mortgageConfig.defaultPrice
  return {
    propertyStatus: projectTypeData?.newProject ? BuildingStatus.UnderConstruction : BuildingStatus.Complete,
    propertyType: projectTypeData?.property?.type?.code === LISTING_TYPE_GROUP_HDB ? PropertyType.Hdb : PropertyType.Private,
    loanAmount: Math.floor(price * getLoanPercent({mortgageConfig, isCommercial})),
  }
}
