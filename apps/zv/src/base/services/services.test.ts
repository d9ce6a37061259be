/*
 * Tests the store link, the update check and the guarded steps without a device. The link cases
 * use a fake `linking` that records what was opened, the update cases a fake version check, and
 * the guard case a MobX observable that is switched by hand.
 */
import {observable, runInAction} from 'mobx'
import {DeeplinkAppStore} from '@/core/app-store/DeeplinkAppStore'
import {buildConfig} from '@/platform/build-config'
import {crashReporter} from '@/platform/crash-reporter'
import {GuardDataService} from './GuardDataService'
import {UpdateAppService} from './UpdateAppService'

// The expected links below carry these two ids.
Object.assign(buildConfig, {APP_STORE_ID: '77', GOOGLE_PLAY_ID: 'com.example'})

test.each<[string, string[], string | undefined]>([
  ['ios', ['itms-apps', 'https'], 'itms-apps://apps.apple.com/us/app/apple-store/id77?mt=8'],
  ['android', ['market', 'https'], 'market://details?id=com.example'],
  ['android', ['https'], 'https://play.google.com/store/apps/details?id=com.example'],
  ['android', ['broken market', 'https'], 'https://play.google.com/store/apps/details?id=com.example'],
  ['android', [], undefined],
])('the store on %s that opens %j', async (OS, schemes, expected) => {
  const opened: string[] = []
  const linking = {
    // Matching by the end of the name lets 'broken market' pass for a market: link here, so that
    // the failure comes later, in `openURL`.
    canOpenURL: async (url: string) => schemes.some(scheme => scheme.endsWith(url.split(':')[0])),
    async openURL(url: string) {
      if (schemes.includes(`broken ${url.split(':')[0]}`)) throw new Error()
      opened.push(url)
    },
  }
  await new DeeplinkAppStore({platform: {OS}, linking}).link()
  // With no scheme that opens, the list stays empty and `at(0)` is undefined, as the last case
  // expects.
  expect(opened.at(0)).toBe(expected)
})

test.each([
  ['new', true],
  ['same', false],
  [undefined, undefined],
] as const)('a store that answers %s', async (result, expected) => {
  const service = new UpdateAppService({deeplinkAppStore: {link: jest.fn()}, checkVersionService: {checkVersion: async () => ({result})}})
  expect(await service.isNeedToUpdate()).toBe(expected)
})

test('a guarded step waits for its condition, unless it is called off', async () => {
  const state = observable({isReady: true})
  const service = new GuardDataService()
  const steps: string[] = []
  const step = (name: string) =>
    service.guard(
      () => state.isReady,
      () => steps.push(name),
    )
  void step('at once')
  // When the condition already holds, `guard` runs the action before its first await, so the step
  // is there without waiting for the promise.
  expect(steps).toEqual(['at once'])

  runInAction(() => (state.isReady = false))
  const calledOff = step('called off')
  // Cancels the waits registered so far; 'later' is asked for afterwards and must survive.
  service.clear()
  const waiting = step('later')
  runInAction(() => (state.isReady = true))
  // `push` returns the new length of the list, so the second recorded step resolves to 2, while
  // the cancelled one resolves to undefined.
  expect([await calledOff, await waiting]).toEqual([undefined, 2])
  expect(steps).toEqual(['at once', 'later'])
  // Calling a wait off is no error and must not reach the crash reporter.
  expect(crashReporter.reports).toEqual([])
})
