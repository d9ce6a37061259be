/**
 * Turns the nested answer about a mortgage into one flat object of texts and amounts. Amounts pass
 * through as they come, number or text, so whoever shows them has to cope with both.
 */
type Amount = number | string

/** A loan for a home, as the back-end's own pages show it. */
interface MortgageWidget {
  widget?: {title?: string; button?: {label?: string; promoText?: string; url?: string}; logo?: {url?: string}}
  calculator?: {
    price: {currencySymbol?: string; value: Amount}
    deposit: {percentage: number}
    loan: {value: Amount}
    tenure: {value: Amount}
    interestRate: {value: Amount}
    monthlyRepayment: {value: Amount}
    /** Theirs is the spelling. */
    principle: {value: Amount}
    interest: {value: Amount}
  }
}

/** Flattens it for whoever shows it in the app. */
export class MortgageMapper {
  map(mortgage: MortgageWidget) {
    return this.toMortgageItem(mortgage)
  }

  toMortgageItem({widget, calculator}: MortgageWidget) {
    // Needs both halves: with only one of them there is no item at all. Inside the calculator the
    // amounts are required, and a missing one throws.
    if (!widget || !calculator) return undefined
    const {price, deposit} = calculator
    const {title, button, logo} = widget
    // The share of the loan is derived, not read: a deposit of 25 percent gives a loan of 75. The
    // service's principle becomes principal here.
    return {
      title,
      currencySymbol: price.currencySymbol,
      price: price.value,
      depositPercentage: deposit.percentage,
      loanPercentage: 100 - deposit.percentage,
      loan: calculator.loan.value,
      tenure: calculator.tenure.value,
      interestRate: calculator.interestRate.value,
      monthlyRepayment: calculator.monthlyRepayment.value,
      principal: calculator.principle.value,
      interest: calculator.interest.value,
      buttonLabel: button?.label,
      buttonPromoText: button?.promoText,
      buttonUrl: button?.url,
      buttonImgUrl: logo?.url,
    }
  }
}
