import {FV, IPMT, PMT, PPMT, PV} from './payments'

const loan = {rate: 0.04 / 12, periods: 360, present: 750_000}

test.each([
  ['at the end of each month', false, 3580.6147, 2500, 2459.7104],
  ['at the beginning of each month', true, 3568.719, 0, undefined],
])('a loan that is paid back %s', (_, isBeginning, payment, firstInterest, twelfthInterest) => {
  const plan = {...loan, isBeginning}
  expect(PMT(plan)).toBeCloseTo(payment, 4)
  expect(IPMT({...plan, period: 1})).toBeCloseTo(firstInterest, 4)
  if (twelfthInterest) expect(IPMT({...plan, period: 12})).toBeCloseTo(twelfthInterest, 4)
  const paidBack = Array.from({length: 360}, (_value, index) => PPMT({...plan, period: index + 1}))
  expect(paidBack.reduce((sum, part) => sum + part)).toBeCloseTo(750_000, 4)
})

test('paid at the beginning, the second month bears the first interest', () => {
  expect(IPMT({...loan, isBeginning: true, period: 2})).toBeCloseTo(2488.1043, 4)
})

test('without interest a loan is split evenly', () => {
  expect(PMT({...loan, rate: 0})).toBeCloseTo(2083.3333, 4)
  expect(FV({rate: 0, periods: 3, payment: -10, value: 30})).toBeCloseTo(0)
  expect(PV({rate: 0, periods: 3, payment: 10})).toBe(30)
})

test('value today and value at the end are two sides of one loan', () => {
  const payment = PMT(loan)
  expect(PV({...loan, payment})).toBeCloseTo(750_000, 4)
  expect(FV({...loan, payment: -payment, value: 750_000})).toBeCloseTo(0, 4)
})

test.each([{period: 0}, {period: 361}, {period: 1, rate: 0}, {period: 1, rate: -0.01}])(
  'there is no interest in the payment of %p',
  change => {
    expect(IPMT({...loan, ...change})).toBeNaN()
    expect(PPMT({...loan, ...change})).toBeNaN()
  },
)
