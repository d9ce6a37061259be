/** @product kvt */
import {
  back,
  follow,
  gone,
  leave,
  makeTrouble,
  phone,
  read,
  see,
  signIn,
  start,
  swipeBack,
  tap,
  tapBeside,
  tapOnTop,
  type,
} from '../../scripts/phone/person'

afterEach(leave)

test('Kelmora opens, signs a guest in with a code, and forgets them when they leave', async () => {
  start()
  await tap('Skip')
  await tap('Me')
  await tap('Log in or sign up')
  await type('ann@', 'Email address')
  await tap('Continue')
  await see(/^This doesn’t look like an email/)
  expect(phone.announced.at(-1)).toMatch(/^This doesn’t look like an email/)
  await signIn()
  await tap('Continue')
  await see('Welcome, Mei Sandoval')
  const kept = () => [...phone.stored.texts.values()].flatMap(({values}) => [...values.values()]).join()
  expect(kept()).toMatch(/refresh-/)
  await tap('Edit profile')
  await read(/Logged in as Mei Sandoval/)
  // Whoever reads on is still known there.
  await follow('terms-of-service')
  await read(/Terms.*Logged in as Mei Sandoval/)
  await follow('mailto:care@kelmora.example')
  expect(phone.requests).toContain('mailto:care@kelmora.example')
  await follow('nowhere')
  await see('This is no longer available.')
  await swipeBack()
  await read(/The rules for.*Logged in as Mei Sandoval/)
  await tap('Back')
  await read(/My profile/)
  await back()

  await tap('Settings')
  await tap('Log out')
  await see('Log out?')
  await tapBeside()
  await gone('Log out?')
  await tap('Log out')
  await see('Log out?')
  await tapOnTop('Log out')
  await gone('Delete account')
  expect(kept()).not.toMatch(/refresh-|Mei|code@/)
  expect(phone.problems).toEqual([])
})

test('a star pressed with a login that has run out marks its home after the next one', async () => {
  start()
  await tap('Me')
  await tap('Log in or sign up')
  await signIn()
  await tap('Continue')
  await tap('Home')
  await tap('Place, building or station')
  await type('bangs')
  await tap(/^Bangsar$/)
  await tapOnTop('Search')
  await see('in Bangsar')
  await makeTrouble({expiredToken: true, refusedRefresh: true})
  await tap('Save')
  await see('Your login has run out. Log in again to go on where you were.')
  await makeTrouble()
  await signIn()
  await tap('Continue')
  await see('Saved')
  expect(phone.problems).toEqual([])
})
