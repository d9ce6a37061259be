import {gone, leave, phone, see, start, tap, type} from '../../scripts/phone/person'

afterEach(leave)

test('a guest signs in with a code and out again, and nothing of them is left', async () => {
  start()
  await tap('More')
  await tap('Developers’ page')
  await tap('LOGIN_STACK_NAVIGATOR')
  await see('Email address')
  await type('code@zorvani.example')
  await tap('Continue')
  await see(/^Resend code \(/)
  const [{text: code}] = await (await fetch(`${phone.origin}/sandbox/messages`)).json()
  await type(code)

  const kept = () => [...phone.stored.texts.values()].flatMap(({values}) => [...values.values()]).join()
  const traces = /access-|refresh-|Mei|code@/
  await see('Sign out Mei Sandoval')
  expect(kept()).toMatch(traces)
  await tap('Sign out Mei Sandoval')
  await gone('Sign out Mei Sandoval')
  expect(kept()).not.toMatch(traces)
  expect(phone.problems).toEqual([])
}, 600_000)
