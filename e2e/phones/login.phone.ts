import {back, follow, gone, leave, phone, see, signIn, start, swipeBack, tap, tapOnTop} from '../../scripts/phone/person'

afterEach(leave)

test('a guest signs in with a code and out again, and nothing of them is left', async () => {
  start()
  await tap('Account')
  await tap('Log in')
  await signIn()

  const kept = () => [...phone.stored.texts.values()].flatMap(({values}) => [...values.values()]).join()
  const traces = /access-|refresh-|Mei|code@/
  await see('MS')
  expect(kept()).toMatch(traces)
  await tap('MS')
  await see('Mei Sandoval')
  await tap('Help & support')
  await gone('Close')
  await tap('Copy details for support')
  await see(/^Copied/)
  expect(phone.clipboard).toMatch(/^Logged-in: yes\nUser: \d+\nDevice: \(Test phone\)/)

  // Whoever reads on in a page of the site goes back the same way.
  await tap('About us')
  await follow('team')
  await follow('offices')
  await tap('Back')
  await swipeBack()
  await back()
  await see('Copy details for support')
  await back()
  await tap('MS')
  await tap('Log out')
  await see('Do you want to log out?')
  await tapOnTop('Log out')
  await see('Log in')
  expect(kept()).not.toMatch(traces)
  expect(phone.problems).toEqual([])
})
