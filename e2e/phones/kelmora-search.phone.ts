/** @product kvt */
import {back, leave, phone, see, start, tap, type} from '../../scripts/phone/person'

afterEach(leave)

test('a place that is typed in part, the homes there, and what a guest is asked who keeps one or writes about one', async () => {
  start()
  await tap('Skip')
  await tap('Place, building or station')
  await type('bangs')
  await tap(/^Bangsar$/)
  await tap('Search')
  await see('in Bangsar')
  await tap('Save')
  await see('Log in to save this')
  await tap('Not now')
  await tap('Contact')
  await see('Send to agent')
  await back()
  await tap('All filters')
  await tap('Freehold')
  await tap('Search')
  await see('1 more')
  expect(phone.problems).toEqual([])
})
