import {leave, phone, see, start, tap} from '../../scripts/phone/person'

afterEach(leave)

test('somebody looks into a loan of a bank and asks for a call', async () => {
  start()
  await tap('More')
  await tap('Developer options')
  await tap('LOAN_RESULTS_SCREEN')
  await see('Why Zorvani Finance')
  await tap('Refine')
  await tap('HDB flat')
  await tap('Search loans')
  await tap('S$\u00a03,596')
  await see('Rates and payments')
  await tap('Ask about this loan')
  await see('Leave your number and an expert will call you. It’s free.')
  expect(phone.problems).toEqual([])
})
