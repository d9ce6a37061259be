import type {MortgageConfig} from '@/core/finance/mortgageConfig'
import {formatAmount, removeCommas} from '@/core/text/numbers'
import {getLoanPercent, type Mortgage} from './mortgage'

/** A mortgage as the calculator's fields show it: amounts grouped in thousands, the rate in per cent a year, the length in years. */
export type MortgageInput = Record<'price' | 'loanAmount' | 'interestRate' | 'tenure', string>
export type MortgageField = keyof MortgageInput

interface Market {
  mortgageConfig: MortgageConfig
  isCommercial: boolean
}

/** Billions are prices, more digits a slip. */
const AMOUNT = /^(?:[1-9](?:,*\d){0,11},*)?$/

const accepted: Record<MortgageField, RegExp> = {
  price: AMOUNT,
  loanAmount: AMOUNT,
  interestRate: /^(?:0|[1-9]\d*)?(?:\.\d*)?$/,
  tenure: /^(?:[1-9]\d*)?$/,
}

export const toInput = ({price, loan, interestRate, tenure}: Mortgage): MortgageInput => ({
  price: formatAmount(String(price)),
  loanAmount: formatAmount(String(loan)),
  interestRate: String(interestRate),
  tenure: String(tenure),
})

/** Not a number where a field holds none. */
export const toMortgage = ({price, loanAmount, interestRate, tenure}: MortgageInput): Mortgage => ({
  price: parseFloat(removeCommas(price)),
  loan: parseFloat(removeCommas(loanAmount)),
  interestRate: parseFloat(interestRate),
  tenure: parseFloat(tenure),
})

/** What the fields hold after somebody has typed into one of them. What can't be part of its number is left out; a new price brings the most that banks lend on it. */
export function typeMortgage(input: MortgageInput, field: MortgageField, typed: string, market: Market): MortgageInput {
  // Some keyboards have no other point.
  const text = field === 'interestRate' ? typed.replace(',', '.') : typed
  if (!accepted[field].test(text)) return input
  if (field === 'interestRate' || field === 'tenure') return {...input, [field]: text}
  const next = {...input, [field]: formatAmount(text)}
  const {price} = toMortgage(next)
  return field === 'price' && price ? {...next, loanAmount: formatAmount(String(Math.floor(price * getLoanPercent(market))))} : next
}

export type Limits = readonly [least: number, most: number]

/** Between which numbers a field makes sense. The home's own price, loan and rate always do. */
export function getLimits(input: MortgageInput, own: Mortgage, market: Market): Record<MortgageField, Limits> {
  const {priceMin, loanMin, interestMin, interestMax, tenureMin, tenureMax} = market.mortgageConfig
  const {price} = toMortgage(input)
  return {
    price: [Math.min(priceMin, own.price), Infinity],
    loanAmount: [Math.min(loanMin, own.loan), price ? Math.floor(price * getLoanPercent(market)) : Infinity],
    interestRate: [Math.min(interestMin, own.interestRate), Math.max(interestMax, own.interestRate)],
    tenure: [tenureMin, tenureMax],
  }
}

/** What is wrong with a number; one that isn't there yet is too little. */
export function getFieldError(text: string, [least, most]: Limits): 'above' | 'below' | undefined {
  const number = parseFloat(removeCommas(text))
  if (number > most) return 'above'
  return number >= least ? undefined : 'below'
}
