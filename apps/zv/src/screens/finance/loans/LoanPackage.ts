import type {LoanType} from '@/core/finance/loanTerms'

export interface Bank {
  id: number | string
  /** As packages call it. */
  name: string
  displayName: string
  bankLogo: string
}

/** What a year costs, as the bank words it. */
export interface LoanYear {
  interestRate?: number | string
  referenceRate?: string
  monthlyInstallment?: number | string
  /** Against the present loan. */
  monthlySavings?: number | string
}

export interface LoanPackage {
  id: number | string
  packageName: string
  /** The bank's name. */
  bank: string
  /** A promotion. */
  isDeviated: boolean
  loanType: LoanType
  /** In years. */
  lockIn: number
  /** The first three years and the time thereafter, in this order, each under its own name. */
  interestRates: Record<string, LoanYear>[]
  packageFeatures?: {freePackageConversion?: boolean; capitalPartialPrepayment?: boolean; waiverDueToSale?: boolean}
}

/** The years that a package tells of; some tell of fewer. */
export const yearsOf = ({interestRates}: LoanPackage): LoanYear[] => interestRates.map(year => Object.values(year)[0] ?? {})

/** In the market's currency, as the bank sends it, but for the space that all our amounts have. */
export const monthlyAmountOf = ({monthlyInstallment, monthlySavings}: LoanYear = {}) =>
  String(monthlyInstallment || monthlySavings || '').replace(/(S\$|RM)(?=\d)/, '$1 ')
