/*
 * Shapes the queries for the best rate in each country. Both ask for a single package, and turn an
 * amount of 0 into undefined. The first also asks for the lowest interest to come first, because
 * its one package is read as the cheapest.
 */
import {BuildingStatus, LoanType, type PropertyType} from '@/core/finance/loanTerms'

interface V1 {
  propertyStatus: BuildingStatus
  minLoanAmount: number
}

/** Malaysia's cheapest loan. The service takes no 0 for an amount. */
export const mapBestInterestRateV1ApiParams = ({propertyStatus, minLoanAmount}: V1) => ({
  minLoanAmount: minLoanAmount || undefined,
  propertyStatus,
  sortKey: 'interestRate',
  sortOrder: 'ASC',
  limit: 1,
})

interface V2 {
  propertyStatus: BuildingStatus
  propertyType: PropertyType
  loanAmount: number
}

/** Singapore's, without promotions. */
export const mapBestInterestRateV2ApiParams = ({propertyStatus, propertyType, loanAmount}: V2) => ({
  isDeviated: false,
  limit: 1,
  propertyType,
  loanType: LoanType.NewPurchase,
  loanAmount: loanAmount || undefined,
  propertyStatus,
})
