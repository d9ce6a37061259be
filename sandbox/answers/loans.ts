/*
 * Answers a loan search with sample packages worked out from the list of banks. Each chosen bank
 * yields a fixed and a floating package, whose rates add up from a benchmark, the bank's margin
 * and surcharges, and PMT turns a rate into a monthly payment. Filters then drop unwanted kinds
 * and refinancing offers that save nothing, before two short rankings are cut from what is left.
 */
import {PMT} from '../../core/finance/payments.ts'
import {banks} from '../data/banks.ts'

export interface LoanSearch {
  propertyType: string
  loanType: string
  /**
   * In years; it is multiplied by 12 for the number of payments.
   */
  loanTenure: number
  loanAmount: number
  /** Ids, with commas between them. */
  banks?: string
  interestRateType?: string
  /**
   * In percent a year. Left out, it counts as 0, so a refinancing search keeps no package with a
   * positive rate.
   */
  currentInterestRate?: number
}

/** A name in its colour, as wide as apps make room for. */
export const bankLogo = ({name, color}: (typeof banks)[number]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="174" height="48" viewBox="0 0 174 48"><path d="M4 38V18L18 8L32 18V38H24V26H12V38Z" fill="${color}"/>
  <text x="40" y="32" font-family="Arial,sans-serif" font-weight="700" font-size="21" textLength="130" lengthAdjust="spacingAndGlyphs" fill="${color}">${name}</text></svg>`

const BENCHMARK = 2.3
/**
 * Cents are cut off, not rounded, and the sign goes before the currency: -12.7 becomes -S$12.
 */
const amount = (value: number) => `${value < 0 ? '-' : ''}S$${Math.floor(Math.abs(value)).toLocaleString('en')}`

/** Sample loans, computed as banks do. */
export function topPackages({propertyType, loanType, loanTenure, loanAmount, currentInterestRate = 0, ...wanted}: LoanSearch) {
  const monthly = (rate: number) => PMT({rate: rate / 1200, periods: loanTenure * 12, present: loanAmount})
  // Left undefined, it lets every bank through. An empty string splits into one blank id, which
  // matches no bank.
  const chosen = wanted.banks?.split(',')
  const packages = banks
    .filter(({id}) => !chosen || chosen.includes(String(id)))
    .flatMap(({id, name, margin}) =>
      ['Fixed', 'Floating'].map((kind, index) => {
        const isFixed = kind === 'Fixed'
        // Rates for years one to three, then thereafter. A fixed HDB loan at a margin of 0.5
        // starts at 2.3 + 0.5 + 0.3 - 0.15 = 2.95.
        const rates = [0, 0.05, 0.1, 0.4].map(
          more => BENCHMARK + margin + more + (isFixed ? 0.3 : 0.5) + (propertyType === 'HDB' ? -0.15 : 0),
        )
        const yearOf = (rate: number) => ({
          interestRate: rate.toFixed(2),
          referenceRate: isFixed ? 'fixed' : `3M SORA + ${(rate - BENCHMARK).toFixed(2)}%`,
          ...(loanType === 'Refinancing'
            ? {monthlySavings: amount(monthly(currentInterestRate) - monthly(rate))}
            : {monthlyInstallment: amount(monthly(rate))}),
        })
        const [year1, year2, year3, thereafter] = rates.map(yearOf)
        return {
          kind,
          rate: rates[0],
          id: id * 10 + index,
          packageName: `${name} ${kind}`,
          bank: name,
          isDeviated: id === 4 && !isFixed,
          loanType,
          lockIn: isFixed ? 2 : id % 2,
          // One bank tells of two years only.
          interestRates: id === 6 ? [{year1}, {year2}] : [{year1}, {year2}, {year3}, {thereafter}],
          packageFeatures: {freePackageConversion: id % 2 === 0, capitalPartialPrepayment: isFixed, waiverDueToSale: id % 3 === 0},
        }
      }),
    )
    .filter(({kind}) => !wanted.interestRateType || kind === wanted.interestRateType)
    // Nobody changes banks to pay more.
    .filter(({rate}) => loanType !== 'Refinancing' || rate < currentInterestRate)
  // Sorting makes copies, so both rankings start from the same list. The second order hangs on the
  // package id alone and is the same for each search.
  return {
    lowestInterestTopThreePackages: packages.toSorted((a, b) => a.rate - b.rate).slice(0, 3),
    topSellingPackages: packages.toSorted((a, b) => (a.id % 7) - (b.id % 7)).slice(0, 5),
  }
}
