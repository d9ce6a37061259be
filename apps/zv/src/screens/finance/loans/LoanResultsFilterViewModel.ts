import {makeAutoObservable, observableRef} from 'mobx'
import {type HomeLoan, LoanType} from '@/core/finance/loanTerms'
import {t} from '@/core/i18n/older/t'
import {removeCommas, thousandSeparator} from '@/core/text/numbers'
import {DEFAULT_LOAN_RESULTS_FILTER_MAP, limits, type LoanSearch, roundDownDigits} from './loanSearch'

/** What somebody asks the banks for. Changes hold once they are saved. */
export class LoanResultsFilterViewModel {
  search = DEFAULT_LOAN_RESULTS_FILTER_MAP
  /** What the filter screen shows. */
  draft = DEFAULT_LOAN_RESULTS_FILTER_MAP

  constructor() {
    makeAutoObservable(this, {search: observableRef, draft: observableRef})
  }

  change(changes: Partial<LoanSearch>) {
    this.draft = {...this.draft, ...changes}
  }

  /** Switching between a first loan and a better one holds at once. */
  selectLoanType(loanType: LoanType) {
    this.search = {...this.search, loanType}
    this.draft = {...this.draft, loanType}
  }

  /** Asks for the loan of a home, as near as banks go. */
  searchFor({loanAmount, loanTenure, ...home}: HomeLoan) {
    const amount = limits.loanAmount
    const tenure = limits.loanTenure(home.propertyType)
    this.search = {
      ...this.search,
      ...home,
      loanType: LoanType.NewPurchase,
      askedAmount: loanAmount,
      loanAmount: Math.min(Math.max(roundDownDigits(loanAmount), amount.min), amount.max),
      loanTenure: Math.min(Math.max(loanTenure, tenure.min), tenure.max),
    }
    this.draft = this.search
  }

  /** Text that is no number changes nothing. */
  typeLoanAmount(text: string) {
    const loanAmount = Number(removeCommas(text))
    if (!Number.isNaN(loanAmount)) this.change({loanAmount, askedAmount: loanAmount})
  }

  typeInterestRate(text: string) {
    // Some keyboards have no other point.
    this.change({currentInterestRate: text.replace(',', '.')})
  }

  roundLoanAmount() {
    this.change({loanAmount: roundDownDigits(this.draft.loanAmount)})
  }

  get loanAmountError() {
    const {min, max} = limits.loanAmount
    const loanAmount = roundDownDigits(this.draft.loanAmount)
    if (loanAmount > max) return t('loan_result_max_loan_amount_error', {loanAmount: thousandSeparator(max)})
    if (loanAmount < min) return t('loan_result_min_loan_amount_error', {loanAmount: thousandSeparator(min)})
    return undefined
  }

  get loanTenureError() {
    const {loanTenure, propertyType} = this.draft
    const {min, max} = limits.loanTenure(propertyType)
    if (loanTenure < min) return t('loan_result_min_loan_tenure_error', {loanTenure: min})
    if (loanTenure > max) return t('loan_result_max_loan_tenure_error', {loanTenure: max})
    return undefined
  }

  /** A text that is no number is no rate. */
  get currentInterestRateError() {
    return this.draft.loanType === LoanType.NewPurchase ? undefined : this.rateError
  }

  private get rateError() {
    const {min, max} = limits.interestRate
    const rate = Number(this.draft.currentInterestRate)
    if (rate > max) return t('loan_result_max_interest_rate_error', {interestRate: max})
    if (!(rate >= min)) return t('loan_result_min_interest_rate_error', {interestRate: min})
    return undefined
  }

  /** What stands in the way of the search. */
  get error() {
    return this.loanAmountError ?? this.loanTenureError ?? this.currentInterestRateError
  }

  get isFormValid() {
    return !this.error
  }

  save() {
    // A first loan has no rate to check, but the search may be turned to a better one afterwards.
    const {currentInterestRate} = this.rateError ? this.search : this.draft
    this.draft = {...this.draft, currentInterestRate, loanAmount: roundDownDigits(this.draft.loanAmount)}
    this.search = this.draft
  }

  /** Leaves out what was not saved. */
  discard() {
    this.draft = this.search
  }

  resetToDefaultValues() {
    this.draft = {...DEFAULT_LOAN_RESULTS_FILTER_MAP, loanType: this.draft.loanType}
  }

  /** What somebody owes is nothing for the next user. */
  reset() {
    this.search = DEFAULT_LOAN_RESULTS_FILTER_MAP
    this.discard()
  }
}
