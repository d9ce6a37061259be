import {back, follow, gone, leave, phone, see, signIn, start, swipeBack, tap, tapOnTop, type, typeCode} from '../../scripts/phone/person'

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
  await tap(/Copy details for support$/)
  await see(/^Copied/)
  expect(phone.clipboard).toMatch(/^Logged-in: yes\nUser: \d+\nDevice: \(Test phone\)/)

  // Whoever reads on in a page of the site goes back the same way.
  await tap('About us')
  await follow('terms-of-service')
  await follow('privacy-policy')
  await tap('Back')
  await swipeBack()
  await back()
  await see(/Copy details for support$/)
  await back()

  // What the app has a screen for opens there, and other sites in the browser.
  await tap('MS')
  await tap('Settings')
  await tap('Email preferences')
  await follow('https://elsewhere.example/')
  expect(phone.requests).toContain('https://elsewhere.example/')
  await follow('alerts')
  await see('No saved searches')
  await back()
  await back()
  await back()

  await tap('MS')
  await tap('Log out')
  await see('Do you want to log out?')
  await tapOnTop('Log out')
  await see('Log in')
  expect(kept()).not.toMatch(traces)
  expect(phone.problems).toEqual([])
})

test('somebody new signs up, with a password that keeps the rules', async () => {
  start()
  await tap('Account')
  await tap('Log in')
  await see('Email address')
  await type('new@zorvani.example')
  await tap('Continue')
  await tap('Verify email')
  await typeCode()
  await see('A capital letter')
  await type('Abcdefg1!', 'Password')
  await tap('Save password')
  await gone('Save password')
  await see('Account: N')
  expect(phone.problems).toEqual([])
})
