/*
 * Checks the start of the app: which link opened it, which links it handles itself, how remote
 * switches reach the app state, and when a version is outdated or a campaign is shown. The
 * platform services are replaced by spies, while the view model, the store and the loading code
 * are the real ones. Most cases are tables whose last column is the expected result.
 */
import {AppState} from '@/core/older/AppState'
import {buildConfig} from '@/platform/build-config'
import {engagement} from '@/platform/engagement'
import {linking} from '@/platform/linking'
import {FeatureHelper} from '@/platform/remote-config'
import {experiments} from '@/platform/remote-config/experiments'
import {isOutdated} from './isOutdated'
import {isSplashScreenConfigured} from './isSplashScreenConfigured'
import {loadFeatures} from './loadFeatures'
import {splashMembers, SplashViewModel} from './SplashViewModel'

/**
 * A timer fires only after the pending promise callbacks have run, so the chain that the view
 * model's constructor starts on mocked promises is finished by then.
 */
const settled = () => new Promise(resolve => setTimeout(resolve))
// Keeps one test's spies from answering in the next.
afterEach(() => jest.restoreAllMocks())

test.each([
  ['a link', 'zorvanisg://home', {url: 'zorvanisg://message'}, 'zorvanisg://home'],
  ['a message', null, {url: 'zorvanisg://message'}, 'zorvanisg://message'],
  ['a message without a link', null, {}, null],
  ['a finger', null, null, null],
])('opened by %s', async (_, link, payload, expected) => {
  // The link is asked for first, and the message counts only when there is none, as the first two
  // rows show.
  jest.spyOn(linking, 'getInitialURL').mockResolvedValue(link)
  jest.spyOn(engagement, 'getInitialPushPayload').mockResolvedValue(payload)
  const splash = new SplashViewModel({appState: new AppState()})
  // The constructor has already begun to look for the link but cannot have an answer yet. Feature
  // loading has its own flag and has not been started.
  expect([splash.isLoading, splash.isFeatureLoading]).toEqual([true, false])
  await settled()
  expect(splash).toMatchObject({initialUrl: expected, isLoading: false, error: null})
})

test('links of the attribution service are left to it', () => {
  // The host is read on each call of shouldHandleURLChange, so setting it here is enough.
  buildConfig.APPSFLYER_HOST = 'links.example'
  const splash = new SplashViewModel({appState: new AppState()})
  const urls = [null, '', 'https://links.example/a', 'https://www.zorvani.example/a', 'no link']
  expect(urls.map(url => splash.shouldHandleURLChange(url))).toEqual([true, true, false, true, true])
})

test.each([
  ['{"title":"Hi"}', {title: 'Hi'}],
  ['no record', {}],
])('the app state takes every switch that the services last told, also beside the text %s', async (text, renterProfileNudgeContent) => {
  // Every boolean comes back as the opposite of its default, so a switch that was not carried over
  // would show.
  jest.spyOn(FeatureHelper, 'getBooleanValue').mockImplementation(async (_, value) => !value)
  // Strings with a default keep it, and those whose default is empty receive the text of the row.
  jest.spyOn(FeatureHelper, 'getStringValue').mockImplementation(async (_, value) => value || text)
  jest
    .spyOn(experiments, 'getExperiment')
    .mockImplementation(name => ({groupName: name === 'sg_app_room_rentals_new' ? 'test' : undefined}))
  const store = splashMembers.newStore()
  const {appState, splashViewModel} = store
  // Worked out before loading, because loadFeatures overwrites the switches that the expectation
  // is derived from.
  const turned = Object.entries(appState.switches).flatMap(([name, value]) => (typeof value === 'boolean' ? [[name, !value]] : []))
  await loadFeatures(store)
  expect(appState).toMatchObject({
    ...Object.fromEntries(turned),
    enquiryVersion: 1,
    renterProfileNudgeContent,
    isNewRoomRentalVariant: true,
    srpFdlSlot1Variant: 'Control',
  })
  expect(splashViewModel.isFeatureLoading).toBe(false)
})

// The parts are compared as numbers, so 1.10 is newer than 1.9.9. A short version is filled up
// with zeros: 1.2 equals 1.2.0, and build 3 against 4 decides. Build 39 against 40 makes even
// 2.0.0 outdated beside 1.0.0.
test.each([
  ['1.2.0', '3', '1.2.0', '3', false],
  ['1.10', '1', '1.9.9', '1', false],
  ['1.2.0', '3', '1.2.1', '1', true],
  ['1.2.0', '3', '1.2', '4', true],
  ['2.0.0', '39', '1.0.0', '40', true],
  ['2.0.0', '40', '1.0.0', '40', false],
])('%s (%s) against %s (%s) is outdated: %s', (version, buildNumber, oldest, oldestBuild, expected) => {
  expect(isOutdated({version, buildNumber}, {version: oldest, buildNumber: oldestBuild})).toBe(expected)
})

// Both dates have to be set and the end has to lie ahead. The last row starts in 2998 and still
// passes, since the start is not compared with today.
test.each([
  ['', '2999-01-01', false],
  ['2020-01-01', '', false],
  ['2020-01-01', '2020-02-01', false],
  ['2998-01-01', '2999-01-01', true],
])('a campaign from "%s" to "%s" greets the user: %s', (startDate, endDate, expected) => {
  expect(isSplashScreenConfigured({startDate, endDate})).toBe(expected)
})
