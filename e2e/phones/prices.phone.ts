import {leave, phone, see, start, tap, tapOnTop} from '../../scripts/phone/person'

afterEach(leave)

test('what was paid around a home, by filters, and how its price stands', async () => {
  start()
  await tap('More')
  await tap('Developer options')
  await see('verified')
  await tap('TRANSACTION_HISTORY_SCREEN')
  await see('Transactions in The Fennel')
  await tap('Filters')
  await tap('2')
  await tapOnTop('Apply')
  await see('2 bedrooms')
  await tapOnTop('Rentals')
  // Their size is told only roughly.
  await see(/^\d+ – \d+ sqft$/)
  expect(phone.problems).toEqual([])
})

test('what homes in a project cost, and the schools around it', async () => {
  start()
  await tap('More')
  await tap('Developer options')
  await see('verified')
  await tap('PROJECT_INSIGHT_SCREEN')
  await tap('Prices')
  await tap(/^\d+ listings$/)
  await tap('About these prices')
  await see(/^These are the asking prices/)
  await tapOnTop('Close')
  await tap('Location')
  await tap('Schools')
  await tap('Primary schools')
  await see('Distance and admission')
  expect(phone.problems).toEqual([])
})
