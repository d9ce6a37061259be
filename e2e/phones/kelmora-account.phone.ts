/** @product kvt */
import {gone, leave, phone, see, signIn, start, tap, tapOnTop} from '../../scripts/phone/person'

afterEach(leave)

test('Kelmora opens, signs a guest in with a code, and forgets them when they leave', async () => {
  start()
  await tap('Skip')
  await tap('Me')
  await tap('Log in or sign up')
  await signIn()
  await tap('Continue')
  await see('Welcome, Mei Sandoval')
  const kept = () => [...phone.stored.texts.values()].flatMap(({values}) => [...values.values()]).join()
  expect(kept()).toMatch(/refresh-/)
  await tap('Settings')
  await tap('Log out')
  await see('Log out?')
  await tapOnTop('Log out')
  await gone('Delete account')
  expect(kept()).not.toMatch(/refresh-|Mei|code@/)
  expect(phone.problems).toEqual([])
})
