import type {BuildProfile} from '@/core/config/BuildProfile'
import {getAffordabilityState, getTopUpAmount} from './affordability'
import {getFintechPackagesParams} from './getFintechPackagesParams'
import {calculateMortgage, getMonthlyTotal} from './mortgage'
import {mortgageConfigs} from './mortgageConfig'

test.each<[string, BuildProfile, object, string | undefined]>([
  ['a home', 'sg', {propertyPrice: 1_000_000}, '3,580'],
  ['an office, for which Singapore lends more', 'sg', {propertyPrice: 1_000_000, isCommercial: true}, '3,819'],
  ['an office in Malaysia', 'my', {propertyPrice: 1_000_000, isCommercial: true}, '4,296'],
  ['a home without a price', 'sg', {propertyPrice: null}, '3,580'],
  ['a home while no rate is known', 'sg', {propertyPrice: 1_000_000, interestRate: 0}, undefined],
  ['a home for nothing', 'sg', {propertyPrice: 0}, undefined],
])('a month of %s (%s)', (_, profile, listing, total) => {
  const filled = {propertyPrice: null, isCommercial: false, interestRate: 4, ...listing}
  expect(getMonthlyTotal({listing: filled, mortgageConfig: mortgageConfigs[profile]})).toBe(total)
})

test('a mortgage is broken down into whole amounts', () => {
  expect(calculateMortgage({price: 1_000_000, loan: 750_000, interestRate: 4, tenure: 30})).toEqual({
    loan: {amount: 750_000},
    monthly: {total: 3580, principal: 1120, principalPercent: 31, interest: 2459, interestPercent: 69},
    downpayment: {total: 250_000, percent: 25},
    loanToValue: {percent: 75},
  })
  const {monthly} = calculateMortgage({price: 1_000_000, loan: 750_000, interestRate: 0, tenure: 30})
  expect(monthly).toEqual({total: 2083, principal: NaN, principalPercent: 0, interest: NaN, interestPercent: 0})
})

test('the best loan is asked for by what is bought', () => {
  const ask = (financed: Partial<Parameters<typeof getFintechPackagesParams>[0]>) =>
    getFintechPackagesParams({isCommercial: false, mortgageConfig: mortgageConfigs.sg, ...financed})
  expect(ask({})).toEqual({propertyStatus: 'Completed', propertyType: 'Private', loanAmount: 750_000})
  expect(ask({projectTypeData: {newProject: true, property: {type: {code: 'H'}}}, propertyPrice: 333_333})).toEqual({
    propertyStatus: 'Under Construction',
    propertyType: 'HDB',
    loanAmount: 249_999,
  })
})

test.each([
  ['nothing told', undefined, 500_000, 'default', 500_000],
  ['empty texts and no savings', {monthlyIncome: '', cash: '0'}, 500_000, 'default', 500_000],
  ['exactly enough', {cash: '400,000', providentFund: '100,000'}, 500_000, 'in_budget', 0],
  ['more than enough', {cash: '900,000'}, 500_000, 'in_budget', 0],
  ['too little', {monthlyIncome: '0', providentFund: '1,000.50'}, 500_000, 'over_budget', 498_999.5],
  ['no word from the bank', {cash: '900,000'}, undefined, 'over_budget', NaN],
])('a home for a million with %s', (_, financeForm, totalMaxLoanSize, state, missing) => {
  const budget = {financeForm, totalMaxLoanSize, propertyPrice: 1_000_000}
  expect([getAffordabilityState(budget), getTopUpAmount(budget)]).toEqual([state, missing])
})
