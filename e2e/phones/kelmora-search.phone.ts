/** @product kvt */
import {back, drag, leave, phone, see, start, swipeBack, tap, tapOnTop, type} from '../../scripts/phone/person'

afterEach(leave)

test('a place that is typed in part, the homes there, and what a guest is asked who keeps one or writes about one', async () => {
  start()
  await tap('Skip')
  await tap('Place, building or station')
  await type('bangs')
  await tap(/^Bangsar$/)
  await tapOnTop('Search')
  await see('in Bangsar')
  await tap('Save')
  await see('Log in to save this')
  await tap('Not now')
  await tap('Contact')
  await type('0123456789', 'Mobile number')
  await tap('Send to agent')
  await back()
  await tap('All filters')
  await drag('Price: lowest', 100)
  // A small phone has less room to drag in.
  const [lowest] = /\d+k/.exec(phone.fabric.textOf((await see(/^RM \d+k/)).current!))!

  await tap(/Add another$/)
  await tap('States and areas')
  await tap('Kuala Lumpur')
  await tap('Damansara Heights')
  // Its button leads to the states first.
  if (phone.OS === 'android') {
    await swipeBack()
    await see('Selangor')
  }
  await swipeBack()
  await see('Train lines')
  await back()
  await see('Remove Damansara Heights')

  await tap('Freehold')
  await tapOnTop('Search')
  await see(new RegExp(`^RM ${lowest}`))
  await see('1 more filter')
  expect(phone.problems).toEqual([])
})
