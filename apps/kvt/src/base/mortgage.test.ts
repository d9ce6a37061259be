import {calculateDownPaymentPercentage, calculateMonthlyPayment, listingPrice} from './mortgage'

test.each([
  ['as usual', {}, 1886],
  ['without interest', {interestRate: 0}, 1071],
  ['over the longest term', {loanTerm: 45}, 1684],
  ['over a term that no bank offers', {loanTerm: 46}, undefined],
  ['over no term at all', {loanTerm: 0}, undefined],
  // The typed amount is 24.6914 per cent of the price.
  ['after a down payment to the ringgit', {downPaymentPercentage: calculateDownPaymentPercentage(500_000, 123_457)}, 1578],
])('a loan for RM 500,000 %s', (_, terms, monthly) => expect(calculateMonthlyPayment(500_000, terms)).toBe(monthly))

test.each([
  [{min: 500_000, max: 900_000}, 500_000],
  [{min: 0, max: 500_000}, 500_000],
  [{min: null, max: 500_000}, 500_000],
  [undefined, 0],
])('%j is counted with %d', (price, counted) => expect(listingPrice(price)).toBe(counted))
