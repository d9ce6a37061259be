import {type MortgageForm, mortgageFormFor, resultOf, typeInto} from './mortgageForm'

type Typed = [field: keyof MortgageForm, text: string]
const after = (price: number, ...typed: Typed[]) =>
  typed.reduce((form, [field, text]) => typeInto(form, field, text), mortgageFormFor(price))

test.each<[string, number, Typed[], Partial<MortgageForm>]>([
  ['a home’s price brings a tenth of it', 500_000, [], {propertyPrice: '500,000', downPaymentPrice: '50,000', interestRate: '3.60'}],
  ['a new price keeps the share', 500_000, [['propertyPrice', '800,0001']], {propertyPrice: '8,000,001', downPaymentPrice: '800,000'}],
  ['an amount brings its share', 500_000, [['downPaymentPrice', '123457']], {downPaymentPercentage: '24.69', downPaymentPrice: '123,457'}],
  ['a share brings its amount', 500_000, [['downPaymentPercentage', '12,5']], {downPaymentPercentage: '12.5', downPaymentPrice: '62,500'}],
  ['nobody pays more than the price', 500_000, [['downPaymentPrice', '500001']], {downPaymentPrice: '50,000'}],
  ['nor a part of no price', 0, [['downPaymentPrice', '5']], {propertyPrice: '', downPaymentPrice: ''}],
  ['no share is over a hundred', 500_000, [['downPaymentPercentage', '100.01']], {downPaymentPercentage: '10'}],
  ['letters are no rate', 500_000, [['interestRate', '3.x']], {interestRate: '3.60'}],
])('%s', (_, price, typed, shown) => expect(after(price, ...typed)).toMatchObject(shown))

test('while the term makes no sense, only the monthly payment is missing', () => {
  const wrong = after(500_000, ['loanTerm', '46'], ['propertyPrice', '400000'])
  expect(resultOf(wrong)).toEqual({loanAmount: 360_000, shownLoan: 360_000, loanShare: 90, monthlyPayment: undefined, isTermWrong: true})
  expect(resultOf(typeInto(wrong, 'loanTerm', '35'))).toMatchObject({monthlyPayment: 1509, isTermWrong: false})
})

test('people read the loan that they get by subtracting, and the month is counted for the share beside it', () => {
  const {shownLoan, loanAmount, loanShare} = resultOf(after(665_000, ['downPaymentPrice', '70000']))
  expect([shownLoan, loanAmount, loanShare]).toEqual([595_000, 594_976, 89.47])
})
