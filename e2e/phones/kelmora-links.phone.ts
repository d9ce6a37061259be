/** @product kvt */
import {gone, leave, phone, see, signIn, start, swipeBack, tap, tapOnTop} from '../../scripts/phone/person'

afterEach(leave)

test('a login on a page that a link has opened above another login leads back past that one', async () => {
  const {my} = await (await fetch(`${phone.origin}/sandbox/homes`)).json()
  const follow = (home: number) => phone.emit('url', {url: `vedidazev://app/property/${home}`})
  start()
  await tap('Skip')
  follow(my.verified)
  await tap('WhatsApp')
  await see('Email address')
  follow(my.house)
  await gone('Email address')
  await tap('Save')
  await tapOnTop('Log in')
  await signIn()
  await tap('Continue')
  await see('Saved')
  await swipeBack()
  await see('WhatsApp')
  await gone('Email address')
  expect(phone.problems).toEqual([])
})
