/*
 * Checks the sums behind the finance part of a listing with fixed numbers: the monthly instalment
 * in several countries, the calculator's typing and limits, the question for the best loan, and
 * the budget. The cases call plain functions on the real country configs, without network or
 * storage. A change to a config's loan share, default price or usual rate therefore shows up here
 * as a different total.
 */
import type {BuildProfile} from '@/core/config/BuildProfile'
import {mortgageConfigs} from '@/core/finance/mortgageConfig'
import {getAffordabilityState, getTopUpAmount} from './affordability'
import {getFintechPackagesParams} from './getFintechPackagesParams'
import {calculateMortgage, getMortgage} from './mortgage'
import {getFieldError, getLimits, type MortgageField, type MortgageInput, toInput, typeMortgage} from './mortgageInput'

/**
 * Runs a listing through getMortgage and calculateMortgage with one country's config. The given
 * listing is spread last, so a case names just what differs from a home without a price at 2.6 per
 * cent.
 */
const monthOf = (profile: BuildProfile, listing: object) => {
  const filled = {propertyPrice: null, isCommercial: false, interestRate: 2.6, ...listing}
  const mortgageConfig = mortgageConfigs[profile]
  return calculateMortgage(getMortgage({listing: filled, mortgageConfig}), mortgageConfig.wholeInstalment).monthly.total
}

// The first two totals agree because a missing price falls back to Singapore's default. A rate of
// 0 counts as unknown: 3580 is what 750,000 costs at 4 per cent over 30 years, as the next test
// shows. The office comes to 3819, the instalment for 800,000 at that same 4 per cent, although
// its listing carries 2.6.
test.each<[string, BuildProfile, object, number]>([
  ['a home', 'sg', {propertyPrice: 1_000_000}, 3002],
  ['a home without a price', 'sg', {propertyPrice: null}, 3002],
  ['a home while no rate is known, at a usual one', 'sg', {propertyPrice: 1_000_000, interestRate: 0}, 3580],
  ['an office, for which Singapore lends more and nobody looks for a rate', 'sg', {propertyPrice: 1_000_000, isCommercial: true}, 3819],
  ['an office in Malaysia', 'my', {propertyPrice: 1_000_000, isCommercial: true}, 4296],
  ['a home in Kelmora, whose own calculator says the same', 'kvt', {propertyPrice: 500_000}, 1886],
  ['a Thai home, whose banks tell no rates', 'th', {propertyPrice: 1_000_000}, 4296],
])('a month of %s (%s)', (_, profile, listing, total) => {
  expect(monthOf(profile, listing)).toBe(total)
})

// The parts must add up after rounding: 1120 + 2460 = 3580, and 31 + 69 = 100.
test('a mortgage is broken down into whole amounts that add up', () => {
  expect(calculateMortgage({price: 1_000_000, loan: 750_000, interestRate: 4, tenure: 30})).toEqual({
    loan: {amount: 750_000},
    monthly: {total: 3580, principal: 1120, principalPercent: 31, interest: 2460, interestPercent: 69},
    downpayment: {total: 250_000, percent: 25},
    loanToValue: {percent: 75},
  })
  // A second loan shows that the share follows the amounts: 710,000 of 1,000,000 is 71, where a
  // fixed 75 would have passed above.
  expect(calculateMortgage({price: 1_000_000, loan: 710_000, interestRate: 4, tenure: 30}).loanToValue.percent).toBe(71)
})

describe('the calculator', () => {
  const mortgageConfig = mortgageConfigs.sg
  const market = {mortgageConfig, isCommercial: false}
  // The listing's own mortgage is the starting point for typing and is also handed to getLimits.
  const own = getMortgage({listing: {propertyPrice: 1_000_000, isCommercial: false, interestRate: 2.6}, mortgageConfig})
  const input = toInput(own)

  test.each<[string, MortgageField, string, Partial<MortgageInput>]>([
    ['a new price brings its loan', 'price', '1234567', {price: '1,234,567', loanAmount: '925,925'}],
    ['an emptied price leaves the loan', 'price', '', {price: ''}],
    ['a price has no zero in front', 'price', '0500000', {}],
    ['a price has no letters', 'price', '5OOOOO', {}],
    ['nothing costs a trillion', 'price', '1000000000000', {}],
    ['a loan is grouped afresh', 'loanAmount', '70,0000', {loanAmount: '700,000'}],
    ['a rate on its way', 'interestRate', '3.', {interestRate: '3.'}],
    ['a rate from a keyboard with a comma', 'interestRate', '3,5', {interestRate: '3.5'}],
    ['a rate has one point', 'interestRate', '3.5.', {}],
    ['years are whole', 'tenure', '2.5', {}],
  ])('%s', (_, field, typed, change) => {
    // An empty change means that the typed text is refused and the whole input stays as it was. A
    // new price recalculates the loan: 75 per cent of 1,234,567 is 925,925.25, cut to 925,925.
    expect(typeMortgage(input, field, typed, market)).toEqual({...input, ...change})
  })

  // Each limit is tried on its edge. The loan's upper limit hangs on the price: 750,000 is 75 per
  // cent of 1,000,000, so one more is above. Texts that hold no number, such as "" and ".", count
  // as below.
  test.each<[MortgageField, string, 'above' | 'below' | undefined]>([
    ['price', '200,000', undefined],
    ['price', '199,999', 'below'],
    ['loanAmount', '750,000', undefined],
    ['loanAmount', '750,001', 'above'],
    ['loanAmount', '', 'below'],
    ['interestRate', '.', 'below'],
    ['interestRate', '10.1', 'above'],
    ['tenure', '36', 'above'],
  ])('%s "%s": %s', (field, text, error) => {
    // The limits are taken from the input with the tried text already in it, as they are while
    // somebody types.
    expect(getFieldError(text, getLimits({...input, [field]: text}, own, market)[field])).toBe(error)
  })

  // A price of 90,000 is under the 200,000 asked for elsewhere. The listing's own values must
  // widen the limits, or an untouched calculator would open with errors.
  test('takes a cheap home as it is', () => {
    const cheap = getMortgage({listing: {propertyPrice: 90_000, isCommercial: false, interestRate: 0.4}, mortgageConfig})
    const limits = getLimits(toInput(cheap), cheap, market)
    expect(Object.entries(toInput(cheap)).map(([field, text]) => getFieldError(text, limits[field as MortgageField]))).toEqual(
      Array(4).fill(undefined),
    )
  })
})

test('the best loan is asked for by what is bought', () => {
  // Each case names just what matters to it; without a price Singapore's default of 1,000,000 is
  // used.
  const ask = (financed: Partial<Parameters<typeof getFintechPackagesParams>[0]>) =>
    getFintechPackagesParams({isCommercial: false, mortgageConfig: mortgageConfigs.sg, ...financed})
  expect(ask({})).toEqual({propertyStatus: 'Completed', propertyType: 'Private', loanAmount: 750_000})
  // 75 per cent of 333,333 is 249,999.75, and the question carries it cut to 249,999.
  expect(ask({projectTypeData: {newProject: true, property: {type: {code: 'H'}}}, propertyPrice: 333_333})).toEqual({
    propertyStatus: 'Under Construction',
    propertyType: 'HDB',
    loanAmount: 249_999,
  })
})

// Savings of "0" and empty texts count as nothing told, yet the missing amount is still worked
// out. In the last case 1,000,000 - 500,000 - 1,000.50 leaves 498,999.50, cents included.
test.each([
  ['nothing told', undefined, 500_000, 'default', 500_000],
  ['empty texts and no savings', {monthlyIncome: '', cash: '0'}, 500_000, 'default', 500_000],
  ['exactly enough', {cash: '400,000', providentFund: '100,000'}, 500_000, 'in_budget', 0],
  ['more than enough', {cash: '900,000'}, 500_000, 'in_budget', 0],
  ['too little', {monthlyIncome: '0', providentFund: '1,000.50'}, 500_000, 'over_budget', 498_999.5],
])('a home for a million with %s', (_, financeForm, totalMaxLoanSize, state, missing) => {
  const budget = {financeForm, totalMaxLoanSize, propertyPrice: 1_000_000}
  expect([getAffordabilityState(budget), getTopUpAmount(budget)]).toEqual([state, missing])
})
