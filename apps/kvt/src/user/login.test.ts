import {login} from '@/core/account/login'
import {outcomeOf} from '@/core/loading/outcomeOf'
import {asyncStorage} from '@/platform/async-storage'
// What counts is what the service takes and gives.
// oxlint-disable-next-line no-restricted-imports
import {createSandbox} from '@/sandbox/server'
import {graphql} from '@kvt/base/graphql'
import {Tokens} from '@kvt/base/Tokens'
import {addEmail} from './account'
import {Authenticator} from './Authenticator'
import {User} from './User'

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

test('a login that runs out while several ask is renewed for all of them, also when the refused hear first', async () => {
  await steer('/sandbox/switches', {expiredToken: true})
  const fetch = globalThis.fetch
  let waiting = 50
  globalThis.fetch = async (input, init) => {
    const wait = waiting
    waiting = 0
    const answer = await fetch(input, init)
    await new Promise(resolve => setTimeout(resolve, wait))
    return answer
  }
  const dana = {viewer: {email: 'demo@zorvani.example'}}
  expect(await Promise.all([graphql(VIEWER), graphql(VIEWER), graphql(VIEWER)])).toEqual([dana, dana, dana])
})

test('nobody is signed out for giving up the question whose answer renews the login', async () => {
  await steer('/sandbox/switches', {expiredToken: true})
  const fetch = globalThis.fetch
  const typing = new AbortController()
  globalThis.fetch = async (input, init) => {
    const answer = await fetch(input, init)
    typing.abort()
    // As the network does with whatever arrives too late.
    ;(input as Request).signal.throwIfAborted()
    return answer
  }
  await expect(graphql(VIEWER, {}, typing.signal)).rejects.toThrow('abort')
  expect(await graphql(VIEWER)).toEqual({viewer: {email: 'demo@zorvani.example'}})
})

const broken = () => new ReadableStream({start: stream => stream.error(new Error('cut off'))})

test.each<[string, (headers: Headers) => Response | Promise<Response>]>([
  ['is a failure', headers => new Response('Bad gateway', {status: 502, headers})],
  ['breaks off', headers => new Response(broken(), {headers})],
  ['takes longer than anybody waits', headers => new Promise(done => setTimeout(() => done(Response.json({data: {}}, {headers})), 12_000))],
])('a login is renewed by an answer that %s', async (_, answer) => {
  await steer('/sandbox/switches', {expiredToken: true})
  const fetch = globalThis.fetch
  jest.useFakeTimers({doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask']})
  let hasAnswered = false
  globalThis.fetch = async (input, init) => {
    globalThis.fetch = fetch
    const {headers} = await fetch(input, init)
    hasAnswered = true
    return answer(new Headers([['content-type', 'application/json'], ...headers]))
  }
  const failure = graphql(VIEWER).catch((error: unknown) => error)
  // The sandbox takes time that the clock of this test doesn't know of.
  while (!hasAnswered) await new Promise(setImmediate)
  await jest.advanceTimersByTimeAsync(10_000)
  expect(await failure).toBeInstanceOf(Error)
  const next = graphql(VIEWER)
  await jest.advanceTimersByTimeAsync(2000)
  expect(await next).toEqual({viewer: {email: 'demo@zorvani.example'}})
  jest.useRealTimers()
})

test('whoever is refused while a slow answer brings the new login hears so in time, and nothing goes out later', async () => {
  await steer('/sandbox/switches', {expiredToken: true})
  const fetch = globalThis.fetch
  jest.useFakeTimers({doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask']})
  let [asked, answered] = [0, 0]
  globalThis.fetch = async (input, init) => {
    const isFirst = ++asked === 1
    const answer = await fetch(input, init)
    answered++
    if (isFirst) await new Promise(done => setTimeout(done, 30_000))
    return answer
  }
  const slow = graphql(VIEWER).catch(() => 'late')
  const refused = graphql(VIEWER).catch((error: unknown) => error)
  while (answered < 2) await new Promise(setImmediate)
  await jest.advanceTimersByTimeAsync(10_000)
  expect(await refused).toMatchObject({errors: [{statusCode: 401}]})
  expect(await slow).toBe('late')
  await jest.advanceTimersByTimeAsync(25_000)
  expect(asked).toBe(2)
  expect(await graphql(VIEWER)).toEqual({viewer: {email: 'demo@zorvani.example'}})
  jest.useRealTimers()
})

test('once the line is back, what hangs on the dead one keeps nobody waiting, and is asked anew', async () => {
  await steer('/sandbox/switches', {expiredToken: true})
  const fetch = globalThis.fetch
  jest.useFakeTimers({doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask']})
  let breakDown!: (error: Error) => void
  globalThis.fetch = () => new Promise((_, reject) => (breakDown = reject))
  const hanging = graphql(VIEWER)
  await jest.advanceTimersByTimeAsync(6000)
  globalThis.fetch = fetch
  // Another service has refused it.
  const renewed = login.renewed(login.tokens()!.accessToken)
  await jest.advanceTimersByTimeAsync(1000)
  expect(await renewed).toBe(login.tokens()!.accessToken)
  expect(await hanging).toEqual({viewer: {email: 'demo@zorvani.example'}})
  breakDown(new TypeError('fetch failed'))
  jest.useRealTimers()
})

test('an answer counts although nobody can read the login that came with it', async () => {
  const headers = {'set-cookie': 'auth_at=x; Expires=Wed, 21 Oct 2026 07:28:00 GMT, auth_idt=y, auth_rt=z'}
  const before = Tokens.get()
  globalThis.fetch = async () => Response.json({data: {viewer: {email: 'a@x.example'}}}, {headers})
  expect(await graphql(VIEWER)).toEqual({viewer: {email: 'a@x.example'}})
  expect(Tokens.get()).toEqual(before)
})

test.each(['in a store of its own alone', 'and the pair in the one that both apps share'])(
  'a login that an earlier version kept %s goes on',
  async where => {
    const {auth_at: accessToken, auth_rt: refreshToken, auth_idt} = Tokens.get()
    const all = {auth_at: accessToken, auth_rt: refreshToken, auth_idt}
    await login.end()
    if (where.startsWith('and')) login.keep({accessToken, refreshToken})
    await asyncStorage.setItem('@storage:authToken', JSON.stringify(all))
    await Tokens.initialize()
    expect([Tokens.get(), await asyncStorage.getItem('@storage:authToken')]).toEqual([all, null])
    expect(auth_idt).toBeTruthy()
  },
)

test('a login that names nobody keeps nobody from starting, and leaves nothing for whoever signs in next', async () => {
  await login.end()
  login.keep({accessToken: 'damaged', refreshToken: 'r'})
  await asyncStorage.setItem('@storage:recentlyViewedListings', '["a home"]')
  await Tokens.initialize()
  expect([login.tokens(), await asyncStorage.getItem('@storage:recentlyViewedListings')]).toEqual([undefined, null])
})

test('a refused login ends; the failure stays a failure', async () => {
  await steer('/sandbox/switches', {expiredToken: true, refusedRefresh: true})
  await expect(graphql(VIEWER)).rejects.toMatchObject({errors: [{statusCode: 401}]})
  expect(Tokens.hasValue()).toBe(false)
})

test.each([
  ['{}', false],
  ['<html>Log in to our Wi-Fi</html>', true],
])('a login refused before the service is asked ends, unless by a stranger’s page: %s', async (body, isKept) => {
  globalThis.fetch = async () => new Response(body, {status: 401})
  await expect(graphql(VIEWER)).rejects.toMatchObject({response: {status: 401}})
  expect(Tokens.hasValue()).toBe(isKept)
})

test('an answer that comes after the sign-out brings nothing back', async () => {
  await steer('/sandbox/switches', {expiredToken: true})
  const late = graphql(VIEWER)
  await login.end()
  await expect(late).rejects.toThrow('signed out')
  expect(Tokens.hasValue()).toBe(false)
})

test('in browsers, which hide whose login an answer brings, nobody becomes the person who has just logged out', async () => {
  const jar = new Map<string, string>()
  const page = {
    get cookie() {
      return [...jar].map(pair => pair.join('=')).join('; ')
    },
    set cookie(text: string) {
      const [name, value] = text.split(/[=;]/)
      if (value) jar.set(name, value)
      else jar.delete(name)
    },
  }
  Object.assign(globalThis, {document: page})
  const fetch = globalThis.fetch
  const held: (() => void)[] = []
  const askSlowly = async () => {
    globalThis.fetch = async (input, init) => {
      const {body, headers} = await fetch(input, init)
      await new Promise<void>(arrive => held.push(arrive))
      for (const cookie of headers.getSetCookie()) page.cookie = cookie
      return new Response(body, {headers: {'content-type': 'application/json'}})
    }
    const [answer, {length}] = [graphql(VIEWER).catch((error: unknown) => error), held]
    while (held.length === length) await new Promise(setImmediate)
    globalThis.fetch = fetch
    return {answer}
  }
  await steer('/sandbox/switches', {expiredToken: true})
  const danas = await askSlowly()
  await steer('/sandbox/switches', {})
  await login.end()
  Tokens.save(await new Authenticator().socialLogin('google:mei@zorvani.example', 'GOOGLE'))
  const [mei, meis] = [login.tokens(), await askSlowly()]
  held[0]()
  expect(await danas.answer).toMatchObject({message: expect.stringContaining('signed out')})
  held[1]()
  expect(await meis.answer).toEqual({viewer: {email: 'mei@zorvani.example'}})
  expect([login.tokens(), page.cookie]).toEqual([mei, ''])
  Reflect.deleteProperty(globalThis, 'document')
})

const messages = async () => (await (await sandbox.request('/sandbox/messages')).json()) as {text: string}[]

test('whoever signs in next finds nothing of the one before, and nobody signs in who has turned back', async () => {
  const [user, authenticator] = [new User(), new Authenticator()]
  const dana = Tokens.get().auth_at
  await asyncStorage.setItem('@storage:recentlyViewedListings', '["a home"]')
  const logIn = (isWanted: boolean) => user.signIn(authenticator.socialLogin('google:mei@zorvani.example', 'GOOGLE'), () => isWanted)
  expect(await logIn(false)).toBe(false)
  expect(Tokens.get().auth_at).toBe(dana)
  expect(await logIn(true)).toBe(true)
  expect((await user.whenKnown())?.email).toBe('mei@zorvani.example')
  expect(await asyncStorage.getItem('@storage:recentlyViewedListings')).toBeNull()
})

test('a code proves a number once, also after four wrong ones, and signs nobody in', async () => {
  const authenticator = new Authenticator()
  const {otpId} = await authenticator.generateOTP('+60123456789')
  const code = (await messages()).at(-1)!.text
  for (let tries = 0; tries < 4; tries++) await expect(authenticator.verifyOTP(otpId, 'x')).rejects.toThrow('ERR_INVALID_OTP')
  await authenticator.verifyOTP(otpId, code)
  await expect(authenticator.verifyOTP(otpId, code)).rejects.toThrow('ERR_INVALID_OTP')
  expect(await authenticator.findAccount('+60123456789')).toBeUndefined()
})

test('an account that takes no address is told from a service that fails for the moment', async () => {
  expect(await addEmail('ann@x.example')).toBe(false)
  const failures = [
    () => Response.json({errors: [{message: 'Timeout', statusCode: 504}]}),
    () => Response.json({errors: [{message: 'Later steps failed'}]}),
    () => new Response('Bad gateway', {status: 502}),
    () => Response.error(),
  ]
  for (const failure of failures) {
    globalThis.fetch = async () => failure()
    await expect(addEmail('ann@x.example')).rejects.toBeInstanceOf(Error)
  }
  globalThis.fetch = async () => Response.json({errors: [{message: 'Bad input'}]}, {status: 400})
  expect(await addEmail('ann@x.example')).toBe(false)
})

test('an account can be deleted although the login has run out', async () => {
  const authenticator = new Authenticator()
  const {id} = await authenticator.verifyUserExist('demo@zorvani.example')
  await steer('/sandbox/switches', {expiredToken: true})
  await authenticator.deleteAccount(id)
  expect(await authenticator.findAccount('demo@zorvani.example')).toBeUndefined()
})

test('a refused deletion passes for no lost answer', async () => {
  await steer('/sandbox/switches', {expiredToken: true, refusedRefresh: true})
  const refusal = await new Authenticator().deleteAccount('1').catch((error: unknown) => error)
  expect(outcomeOf(refusal)).toBe('untaken')
})

test('what the schema does not know is refused', () => expect(graphql('query { viewer { shoeSize } }')).rejects.toThrow('shoeSize'))

test('a record that the service can’t read costs that record; what fails as a whole is a failure', async () => {
  const homes = 'query { found: ascListings(pageSize: 3) { items { id } } }'
  const {found} = await graphql<{found: {items: object[]}}>(homes)
  await steer('/sandbox/switches', {unreadable: true})
  expect(await graphql(homes)).toEqual({found: {items: found.items.slice(1)}})
  await expect(graphql('query { listing(id: "1") { id } viewer { id } }')).rejects.toMatchObject({status: 404})
  expect(await graphql('query { viewer { id } listing(id: "1") { id } }')).toEqual({viewer: {id: expect.any(String)}, listing: null})
})

test('a change that was made isn’t made again for a 401 beside it', async () => {
  await steer('/sandbox/switches', {unauthorized: true})
  const asked = jest.spyOn(globalThis, 'fetch')
  const rename = 'mutation { updateProfile(input: {firstName: {enGB: "Dana"}}) { id } }'
  expect(await graphql(rename)).toEqual({updateProfile: {id: expect.any(String)}})
  expect(asked).toHaveBeenCalledTimes(1)
})

test('what is gone leaves no gap in a list, unless two lists go together', async () => {
  const answer = {data: {homes: [{id: '1', pictures: [null, 'a']}, null], prices: null}}
  globalThis.fetch = async () => Response.json(answer)
  expect(await graphql('query { homes }')).toEqual({homes: [{id: '1', pictures: ['a']}], prices: null})
  expect(await graphql('query { homes }', {}, undefined, {keepsGaps: true})).toEqual(answer.data)
})
