import {BuildingStatus, type HomeLoan, LoanType, PropertyType} from '@/core/finance/loanTerms'

/** What somebody asks the banks for. The service takes it by these names. */
export interface LoanSearch extends HomeLoan {
  loanType: LoanType
  interestRateType: PreferredRateType
  /** Before it was rounded. */
  askedAmount?: number
  /** In per cent, as typed. */
  currentInterestRate: string
  currentBank: string | null
  /** Ids of the banks to choose from; none for all. */
  banks: string[]
}

export const PreferredRateType = {Any: 'Any', Fixed: 'Fixed', Floating: 'Floating'} as const
export type PreferredRateType = (typeof PreferredRateType)[keyof typeof PreferredRateType]

export const DEFAULT_LOAN_RESULTS_FILTER_MAP: LoanSearch = {
  loanType: LoanType.NewPurchase,
  propertyType: PropertyType.Private,
  propertyStatus: BuildingStatus.Complete,
  interestRateType: PreferredRateType.Any,
  loanAmount: 1_000_000,
  loanTenure: 30,
  currentInterestRate: '4.5',
  currentBank: null,
  banks: [],
}

/** Banks count in these steps. */
const LOAN_AMOUNT_ROUND_OFF_VALUE = 50_000

/** Both ends are allowed. */
export const limits = {
  loanAmount: {min: 100_000, max: 999_999_999},
  interestRate: {min: 0.5, max: 9.99},
  loanTenure: (propertyType: PropertyType) => ({min: 5, max: propertyType === PropertyType.Hdb ? 30 : 35}),
}

export const roundDownDigits = (value: number) => Math.floor(value / LOAN_AMOUNT_ROUND_OFF_VALUE) * LOAN_AMOUNT_ROUND_OFF_VALUE

/** What events tell of a search, in words and an order of their own. */
export function reportOf(search: LoanSearch) {
  const {loanType, propertyType, propertyStatus, interestRateType, loanAmount, loanTenure, currentInterestRate, currentBank, banks} = search
  return JSON.stringify({
    loanType,
    propertyType,
    buildingStatus: propertyStatus,
    rateType: interestRateType,
    loanAmount,
    loanTenure,
    currentInterestRate,
    currentBank,
    selectedBanks: banks,
  })
}

/** Banks ask only what belongs to the kind of loan. */
export function mapTopPackagesApiParams(search: LoanSearch) {
  const {loanType, propertyType, propertyStatus, interestRateType, loanAmount, loanTenure, currentInterestRate, currentBank, banks} = search
  const isNew = loanType === LoanType.NewPurchase
  return {
    propertyType,
    loanType,
    loanTenure,
    loanAmount,
    banks: banks.length > 0 ? banks.join(',') : undefined,
    interestRateType: interestRateType === PreferredRateType.Any ? undefined : interestRateType,
    ...(isNew ? {propertyStatus} : {currentBank: currentBank ?? undefined, currentInterestRate}),
  }
}
