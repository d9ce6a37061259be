import type {ListingFacts} from '@/core/listing/ListingFacts'
import {namesOf} from '@/core/text/namesOf'
import type {AnalyticOrigin} from './AnalyticOrigin'

export const FinanceAddDetailAction = namesOf('FinanceAddDetailStart', 'FinanceAddDetailApply')
export type FinanceAddDetailAction = keyof typeof FinanceAddDetailAction

interface FinanceEvent {
  currentPage: AnalyticOrigin
  listing?: ListingFacts
}

export interface MortgageCalculation extends FinanceEvent {
  financeInterestRate?: number | string
  financeLoanAmount?: number | string
  financeLoanTenure?: number | string
  financePropertyPrice?: number | string
  financePropertyStatus?: string
  financePropertyType?: string
  listingSection?: string
}

export interface FinanceDetailsEvent extends FinanceEvent {
  action: FinanceAddDetailAction
  financialDetailsData?: {
    /** The year of birth. */
    dob?: string
    downpayment?: number | string
    monthlyCommitments?: number | string
    /** Spelled as reports know it. */
    montlyIncome?: number | string
  }
}

/** How an app counts what people reckon with on the pages that it shares with the other one. */
export interface FinanceEvents {
  trackFinanceCalculateMortgage(calculation: MortgageCalculation): void
  trackFinanceAddDetail(event: FinanceDetailsEvent): void
}
