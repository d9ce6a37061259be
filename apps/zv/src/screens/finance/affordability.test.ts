import {calculateTopUpAmount, determineAffordabilityState} from './affordability'

test.each([
  [undefined, 'default', 0],
  [{}, 'over_budget', 300],
  [{cash: 100, providentFund: 200}, 'in_budget', 0],
  [{cash: 900}, 'in_budget', 0],
])('with %p a home for 1000 and a loan of 700 is %s', (details, state, missing) => {
  expect([determineAffordabilityState(details, 700, 1000), calculateTopUpAmount(details, 700, 1000)]).toEqual([state, missing])
})
