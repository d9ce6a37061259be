import {autorun} from 'mobx'
import {ConnectionError, HTTPError} from '@/core/network/errors'
import {Loading, success} from '@/core/network/Result'
import {noNetworkError} from '@/core/older/network/errorRecords'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import {crashReporter} from '@/platform/crash-reporter'
import {failureKindOf} from './failureKindOf'
import {Load} from './Load'

/** A question is answered when the test says so. */
function load() {
  const waiting = new Map<string, {resolve(answer: unknown): void; reject(error: unknown): void; signal: AbortSignal}>()
  const taken: string[] = []
  const profile = new Load(
    (name: string, {signal}) =>
      new Promise<Result<string>>((resolve, reject) => waiting.set(name, {resolve: resolve as never, reject, signal})),
    value => taken.push(value),
  )
  const answer = async (name: string, text: string) => {
    waiting.get(name)!.resolve(new Result(true, text, 200))
    await Promise.resolve()
  }
  return {profile, waiting, taken, answer}
}

test('only the newest question counts', async () => {
  const {profile, waiting, taken, answer} = load()
  const questions = [profile.start('a'), profile.start('b')]
  expect([waiting.get('a')!.signal.aborted, waiting.get('b')!.signal.aborted]).toEqual([true, false])
  await answer('b', 'Bee')
  await answer('a', 'Ant')
  await Promise.all(questions)
  expect(profile).toMatchObject({result: success('Bee'), isLoading: false, isLoaded: true})
  expect(taken).toEqual(['Bee'])
})

test('what was there stays when the same is asked again, and goes when something else is', async () => {
  const {profile, waiting, answer} = load()
  const shown: unknown[] = []
  const stop = autorun(() => shown.push(profile.result))
  const first = profile.start('a')
  await answer('a', 'Ant')
  await first
  const second = profile.again()
  waiting.get('a')!.reject(new ConnectionError())
  await second
  expect(profile).toMatchObject({result: success('Ant'), failure: 'offline'})
  void profile.start('b')
  expect(profile.failure).toBeUndefined()
  stop()
  expect(shown).toEqual([Loading, success('Ant'), Loading])
})

test('an exception is reported, a failed answer is the repository’s to report', async () => {
  const report = jest.spyOn(crashReporter, 'capture').mockReturnValue('')
  const {profile, waiting} = load()
  for (const [name, end] of [
    ['a', () => waiting.get('a')!.resolve(failedResult({message: 'Down', status: 503}))],
    ['b', () => waiting.get('b')!.reject(new TypeError('no such field'))],
  ] as const) {
    const asked = profile.start(name)
    end()
    await asked
    expect(profile).toMatchObject({result: {status: 'failure'}, failure: 'failed', isLoading: false})
  }
  expect(report).toHaveBeenCalledTimes(1)
})

const refusal = (status: number, headers = {}) =>
  new HTTPError(new Response(null, {status, headers}), new Request('https://a.example'), {} as never)

test.each([
  ['offline', new ConnectionError()],
  ['offline', failedResult(noNetworkError)],
  ['offline', noNetworkError],
  ['refused', refusal(401)],
  // Bot protection knows nobody's login.
  ['failed', refusal(403, {'cf-ray': '8f2c-SIN', 'content-type': 'text/html'})],
  ['forbidden', failedResult({message: 'No', status: 403})],
  ['gone', refusal(404)],
  ['gone', {message: 'Listing not found', status: 410}],
  ['failed', refusal(500)],
  ['failed', failedResult({message: 'ERR_NOT_LOGIN'})],
  ['failed', undefined],
])('%s: %p', (kind, failure) => {
  expect(failureKindOf(failure)).toBe(kind)
})
