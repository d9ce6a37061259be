/*
 * Drives the analytics client against a fake fetch that records every batch and answers as the
 * current test decides. Most tests share one client and the list of recorded letters, so each must
 * take out what it caused, or the next would find it. Two tests build a client of their own,
 * because they need a write key or lifecycle events.
 */
import {AnalyticsClient, type AnalyticsEvent} from './AnalyticsClient'

const letters: AnalyticsEvent[][] = []
/**
 * Tests replace this to play a lost connection or a refusal; it goes back to 200 before each test.
 */
let answer: () => Promise<{status: number}>

const client = new AnalyticsClient({trackAppLifecycleEvents: false})
/**
 * Empties the record while reading it, which leaves nothing for the next test.
 */
const names = () => letters.splice(0).map(events => events.map(({event, name}) => event ?? name))

/** Browsers give no warning but this before they close a page. */
function leavePage() {
  // An own property on the document hides the inherited getter, which cannot be assigned to.
  Object.defineProperty(document, 'visibilityState', {configurable: true, get: () => 'hidden'})
  document.dispatchEvent(new Event('visibilitychange'))
}

beforeAll(() => {
  // The client's constructor puts off adding its listeners with queueMicrotask, which would wait
  // for the fake clock if it were faked too.
  jest.useFakeTimers({doNotFake: ['queueMicrotask']})
  globalThis.fetch = jest.fn((_, options) => {
    // Recorded before the answer, so letters that fail are seen as well.
    letters.push(JSON.parse(options.body).batch)
    return answer()
  }) as jest.Mock
})
beforeEach(() => {
  answer = async () => ({status: 200})
})

test('events gather and leave together, all from the named installation', async () => {
  client.track('One')
  // Set after the first event on purpose: the name is filled in when the letter is written.
  client.userInfo.set(info => ({...info, anonymousId: 'phone'}))
  client.identify('u7', {memberType: 'Agent'})
  client.reset()
  client.screen('Two')
  expect(letters).toEqual([])
  // Events gather for 3000 ms and then wait for an idle moment, so this goes well past the first
  // limit.
  await jest.advanceTimersByTimeAsync(6000)
  expect(letters.splice(0)).toEqual([
    [
      expect.objectContaining({type: 'track', event: 'One', anonymousId: 'phone'}),
      expect.objectContaining({type: 'identify', userId: 'u7', traits: {memberType: 'Agent'}}),
      expect.not.objectContaining({userId: 'u7'}),
    ],
  ])
})

test('what did not arrive goes with the next letter, what was refused does not', async () => {
  answer = async () => {
    throw new TypeError('Failed to fetch')
  }
  client.track('Offline')
  await client.flush()
  answer = async () => ({status: 503})
  client.track('Down')
  await client.flush()
  // A 400 drops all three waiting events, which is why "Right" later travels alone.
  answer = async () => ({status: 400})
  client.track('Wrong')
  await client.flush()
  client.track('Right')
  answer = async () => ({status: 200})
  await client.flush()
  expect(names()).toEqual([['Offline'], ['Offline', 'Down'], ['Offline', 'Down', 'Wrong'], ['Right']])
})

test('what has gathered for long leaves in letters that the service takes, at the service itself where it knows the key', async () => {
  const operated = new AnalyticsClient({writeKey: 'k1', trackAppLifecycleEvents: false})
  for (let index = 0; index < 250; index++) operated.track('Offline')
  await operated.flush()
  // A full letter of 100 flushes again, and the short one of 50 ends the chain.
  expect(letters.splice(0).map(({length}) => length)).toEqual([100, 100, 50])
  expect(fetch).toHaveBeenLastCalledWith('https://api.segment.io/v1/batch', expect.anything())
})

test('a page that is left sends at once what it has, and that it was left', async () => {
  const visit = new AnalyticsClient({trackAppLifecycleEvents: true})
  // Lets the constructor's queued step run, so the lifecycle listener is there before the page is
  // left.
  await Promise.resolve()
  visit.track('Last')
  leavePage()
  expect(names()).toEqual([['Application Installed', 'Application Opened', 'Last', 'Application Backgrounded']])
  expect(fetch).toHaveBeenLastCalledWith(expect.anything(), expect.objectContaining({keepalive: true}))
})

test('plugins see every event once, however often they were added', async () => {
  const execute = jest.fn((event: AnalyticsEvent) => ({...event, event: `${event.event}!`}))
  const plugin = {execute}
  client.add(plugin)
  client.add(plugin)
  client.track('Seen')
  await client.flush()
  expect(names()).toEqual([['Seen!']])
})
