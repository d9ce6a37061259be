import {login} from '@/core/account/login'
// What counts is what the service takes and gives.
// oxlint-disable-next-line no-restricted-imports
import {createSandbox} from '@/sandbox/server'
import {Authenticator} from './Authenticator'
import {graphql} from '@kvt/base/graphql'
import {Tokens} from '@kvt/base/Tokens'

const VIEWER = 'query { viewer { email } }'

let sandbox: Awaited<ReturnType<typeof createSandbox>>
const steer = (path: string, settings: object) => sandbox.request(path, {method: 'POST', body: JSON.stringify(settings)})

beforeEach(async () => {
  sandbox = await createSandbox({inMemory: true})
  globalThis.fetch = async (input, init) => sandbox.fetch(new Request(input, init))
  Tokens.save(await new Authenticator().emailLogin('demo@zorvani.example', 'welcome-home'))
})
afterEach(() => login.end())

test('a login that has run out is renewed by the answer', async () => {
  const before = Tokens.get()
  await steer('/sandbox/switches', {expiredToken: true})
  expect(await graphql(VIEWER)).toEqual({viewer: {email: 'demo@zorvani.example'}})
  expect(Tokens.get().auth_at).not.toBe(before.auth_at)
  expect(await graphql(VIEWER)).toEqual({viewer: {email: 'demo@zorvani.example'}})
})

test('a refused login ends; the failure stays a failure', async () => {
  await steer('/sandbox/switches', {expiredToken: true, refusedRefresh: true})
  await expect(graphql(VIEWER)).rejects.toMatchObject({errors: [{statusCode: 401}]})
  expect(Tokens.hasValue()).toBe(false)
})

test('an answer that comes after the sign-out brings nothing back', async () => {
  await steer('/sandbox/switches', {expiredToken: true})
  const late = graphql(VIEWER)
  await login.end()
  await expect(late).rejects.toThrow('signed out')
  expect(Tokens.hasValue()).toBe(false)
})

test('what the schema does not know is refused', () => expect(graphql('query { viewer { shoeSize } }')).rejects.toThrow('shoeSize'))
