import 'fake-indexeddb/auto'
import {login} from '@/core/account/login'
import {refuseLogin} from '@/core/account/testing/refuseLogin'
import {ConnectionError} from '@/core/network/errors'
import {asyncStorage} from '@/platform/async-storage'
import {connectivity} from '@/platform/connectivity'
import {LeadService} from './LeadService'

jest.useFakeTimers({doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask']})

const send = jest.fn(async (_lead: object): Promise<void> => {})
const told = () => send.mock.calls.map(([lead]) => lead)
/** Each start of the app has its own. */
const start = (name = 'agents') => new LeadService(name, send)
const signIn = (user: string) => login.keep({accessToken: 'a', refreshToken: 'r'}, user)

const busy = Object.assign(new Error('busy'), {status: 503})

beforeEach(async () => {
  jest.spyOn(connectivity, 'subscribe').mockReturnValue(() => {})
  await login.end()
  signIn('ann')
  send.mockReset()
})

async function contactOffline() {
  send.mockRejectedValueOnce(new ConnectionError())
  await start().tell({agent: 5})
  send.mockClear()
}

test('a contact made without a connection is told once at the next start, to its own service', async () => {
  await contactOffline()
  await start('homes').tellWaiting()
  expect(told()).toEqual([])
  send.mockRejectedValueOnce(new ConnectionError())
  await start().tellWaiting()
  const service = start()
  await Promise.all([service.tellWaiting(), service.tellWaiting()])
  expect(told()).toEqual([{agent: 5}, {agent: 5}])
})

test('a contact that a busy service didn’t take is told once it takes them, without anybody’s doing', async () => {
  send.mockRejectedValueOnce(busy).mockRejectedValueOnce(busy)
  await start().tell({agent: 5})
  await jest.advanceTimersByTimeAsync(10_000)
  expect(told()).toEqual([{agent: 5}, {agent: 5}, {agent: 5}])
  await jest.advanceTimersByTimeAsync(100_000)
  expect(told()).toHaveLength(3)
})

test.each([
  ['ann', [{agent: 5}]],
  ['ben', []],
])('what a login that ended by itself has left untold waits for its own user; here comes %s', async (user, expected) => {
  send.mockImplementationOnce(async () => {
    await refuseLogin()
    throw Object.assign(new Error('no login'), {status: 401})
  })
  await start().tell({agent: 5})
  await jest.advanceTimersByTimeAsync(100_000)
  expect(told()).toHaveLength(1)
  send.mockClear()
  signIn(user)
  await jest.advanceTimersByTimeAsync(100)
  expect(told()).toEqual(expected)
})

test('a contact that was made just when the login ended by itself is told once its user is back', async () => {
  await refuseLogin()
  await start().tell({agent: 5})
  expect(told()).toEqual([])
  signIn('ann')
  await jest.advanceTimersByTimeAsync(100)
  expect(told()).toEqual([{agent: 5}])
})

test.each([
  ['its answer got lost', () => Promise.reject(new ConnectionError(true))],
  ['the service refused it', () => Promise.reject(new Error('no such agent'))],
  ['the app was closed on the way', () => new Promise<void>(() => {})],
])('a contact that may have arrived is not told again: %s', async (_, answer) => {
  jest.spyOn(console, 'warn').mockImplementation()
  await contactOffline()
  send.mockImplementationOnce(answer)
  void start().tellWaiting()
  await new Promise(setImmediate)
  await start().tellWaiting()
  expect(told()).toHaveLength(1)
})

test('nobody tells of another one’s contacts', async () => {
  await contactOffline()
  // Some ways to sign in leave no time to sign out.
  signIn('ben')
  await start().tellWaiting()
  send.mockImplementationOnce(async () => {
    signIn('cat')
    throw new ConnectionError()
  })
  await start().tell({agent: 6})
  expect(asyncStorage.getItemNow('@storage:waitingLeads')).toBeNull()
  send.mockClear()
  await start().tellWaiting()
  expect(told()).toEqual([])
})

test('what the version before has left waiting is Kelmora’s; what can’t be read is dropped', async () => {
  const lead = {document: 'enquireLister', variables: {id: '5'}}
  await asyncStorage.setItem('@storage:waitingLeads', JSON.stringify([null, lead, 'x']))
  await start().tellWaiting()
  await start('kelmora').tellWaiting()
  expect(told()).toEqual([lead])
  expect(asyncStorage.getItemNow('@storage:waitingLeads')).toBeNull()
})
