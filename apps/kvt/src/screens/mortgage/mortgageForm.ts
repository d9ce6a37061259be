import {formatAmount, removeCommas} from '@/core/text/numbers'
import {calculateDownPaymentPercentage, calculateLoanAmount, calculateMonthlyPayment, mortgageDefaults} from '@kvt/base/mortgage'

/** What the fields show: amounts grouped in thousands, shares and interest in per cent, the term in years. */
export interface MortgageForm {
  propertyPrice: string
  downPaymentPrice: string
  downPaymentPercentage: string
  interestRate: string
  loanTerm: string
}

const {downPaymentPercentage, interestRate, loanTerm, maxLoanTerm} = mortgageDefaults

const numberOf = (text: string) => Number(removeCommas(text))
const amountText = (amount: number) => (amount ? formatAmount(String(Math.round(amount))) : '')

export function mortgageFormFor(price: number): MortgageForm {
  const form = {
    propertyPrice: '',
    downPaymentPrice: '',
    downPaymentPercentage: String(downPaymentPercentage),
    interestRate: interestRate.toFixed(2),
    loanTerm: String(loanTerm),
  }
  return price ? typeInto(form, 'propertyPrice', String(Math.round(price))) : form
}

/** Billions are prices, more digits a slip. */
const AMOUNT = /^\d{0,10}$/
const PERCENT = /^\d*\.?\d{0,2}$/

/** What the fields show once somebody has typed into one of them. The down payment stands there twice, and the other one follows. What can't be meant is left out. */
export function typeInto(form: MortgageForm, field: keyof MortgageForm, typed: string): MortgageForm {
  const price = numberOf(form.propertyPrice)
  switch (field) {
    case 'propertyPrice': {
      const digits = typed.replaceAll(/\D/g, '')
      if (!AMOUNT.test(digits)) return form
      const next = {...form, propertyPrice: amountText(Number(digits))}
      return {...next, downPaymentPrice: amountText((Number(digits) * numberOf(form.downPaymentPercentage)) / 100)}
    }
    case 'downPaymentPrice': {
      const amount = Number(typed.replaceAll(/\D/g, ''))
      if (!price || amount > price) return form
      return {...form, downPaymentPrice: amountText(amount), downPaymentPercentage: String(calculateDownPaymentPercentage(price, amount))}
    }
    case 'downPaymentPercentage':
    case 'interestRate': {
      // Some keyboards have no other point.
      const text = typed.replace(',', '.')
      if (!PERCENT.test(text) || Number(text) > 100) return form
      const next = {...form, [field]: text}
      return field === 'interestRate' ? next : {...next, downPaymentPrice: amountText((price * Number(text)) / 100)}
    }
    case 'loanTerm':
      return /^\d{0,3}$/.test(typed) ? {...form, loanTerm: typed} : form
  }
}

/** No monthly payment for a term that no bank offers. */
export function resultOf(form: MortgageForm) {
  const [price, percentage, rate, term] = [form.propertyPrice, form.downPaymentPercentage, form.interestRate, form.loanTerm].map(numberOf)
  return {
    /** What the month is counted for. It follows the share, which is rounded, and may be off by some ringgit. */
    loanAmount: calculateLoanAmount(price, percentage),
    /** What people get when they subtract. */
    shownLoan: price - numberOf(form.downPaymentPrice),
    /** Of the price, in per cent. */
    loanShare: Number((100 - percentage).toFixed(2)),
    monthlyPayment: calculateMonthlyPayment(price, {downPaymentPercentage: percentage, interestRate: rate, loanTerm: term}),
    isTermWrong: !(term > 0 && term <= maxLoanTerm),
  }
}
