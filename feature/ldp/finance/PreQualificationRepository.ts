/*
 * Asks the server for the largest loan somebody can get, then works out here whether loan and
 * savings reach the price. The form's texts become numbers on the way out, and both results are
 * derived from one budget, so they can't contradict each other.
 */
import {MobileBffApi} from '@/core/api/mobile-bff/MobileBffApi'
import {inject, injectable} from '@/core/container/injectable'
import {AffordabilityState, PropertyType} from '@/core/finance/loanTerms'
import type {FinancialForm} from '@/core/storage/persistent/FinancialFormDao'
import {asNumber} from '@/core/text/numbers'
import {amountOf, getAffordabilityState, getTopUpAmount} from './affordability'

export interface Purchase {
  propertyPrice: number
  isHdb: boolean
}

/** What somebody can borrow, and whether that and their savings reach the price. */
export interface PreQualification {
  totalMaxLoanSize: number
  affordabilityState: AffordabilityState
  /**
   * 0 once loan and savings reach the price.
   */
  topUpAmount: number
}

@injectable()
export class PreQualificationRepository {
  constructor(@inject(MobileBffApi) private readonly api: MobileBffApi) {}

  async fetchPreQualification(financeForm: FinancialForm, {propertyPrice, isHdb}: Purchase): Promise<PreQualification> {
    // The form holds just a year, so the birthday is taken as 1 January. Empty fields go out as 0
    // and "12,500" as 12500. The provident fund is not sent; it counts later, among the savings.
    const answer = await this.api.verifyPreQualification({
      dob: `${financeForm.yearOfBirth}-01-01`,
      fixedMonthlyIncome: amountOf(financeForm.monthlyIncome),
      totalOtherLoanEmi: amountOf(financeForm.monthlyExpenses),
      downpaymentCash: amountOf(financeForm.cash),
      propertyPrice,
      propertyType: isHdb ? PropertyType.Hdb : PropertyType.Private,
    })
    const told = asNumber(answer.totalMaxLoanSize)
    // Without it the home would seem out of reach.
    if (told === undefined) throw new Error('The pre-qualification names no loan')
    // Cut down to whole units: 499,999.7 becomes 499,999. A negative answer becomes 0, or the
    // missing amount could exceed the price.
    const totalMaxLoanSize = Math.max(0, Math.floor(told))
    const budget = {financeForm, propertyPrice, totalMaxLoanSize}
    return {totalMaxLoanSize, affordabilityState: getAffordabilityState(budget), topUpAmount: getTopUpAmount(budget)}
  }
}
