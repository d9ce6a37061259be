/*
 * Checks the app state against the real storage module, with a build configuration that each test
 * may rewrite. `build` changes the mocked object in place, and the constructor takes its defaults
 * from it, so `build` has to run before `new AppState`. Stored values arrive only with `init`,
 * which reads the entry `locale`. The WhatsApp check and the user agent are handed in, so no phone
 * is asked.
 */
import {reaction} from 'mobx'
import {asyncStorage} from '@/platform/async-storage'
import {buildConfig} from '@/platform/build-config'
import {AppState} from './AppState'

jest.mock('@/platform/build-config', () => ({buildConfig: {COUNTRY: 'my', LOCALE: 'en', BUILD_PROFILE: 'my'}}))

const action = {checkWhatsappInstalled: async () => true, initializeUserAgent: () => ({'User-Agent': 'test'})}
/**
 * Changes the one object that the mock hands to every importer; a new object would not reach
 * `AppState`.
 */
const build = (country: 'sg' | 'my' | 'th', language: 'en' | 'th' = 'en') =>
  Object.assign(buildConfig, {COUNTRY: country, BUILD_PROFILE: country, LOCALE: language})

beforeEach(async () => {
  build('my')
  // Changes of state are written under this key, so one test's values would otherwise be laid over
  // the next one's defaults.
  await asyncStorage.removeItem('locale')
})

// Singapore with `th` finds no locale of that language and falls back to `en-SG`.
test.each([
  ['sg', 'en', {locale: 'en-SG', isLeadConsentFlowEnabled: true, v5PlatformSearchEnabled: false}],
  ['sg', 'th', {locale: 'en-SG'}],
  ['my', 'en', {locale: 'en-MY', isLeadConsentFlowEnabled: false, v5PlatformSearchEnabled: true}],
  ['th', 'th', {locale: 'th-TH', language: 'th', isStoriesEnabled: false, enquiryVersion: 1, renterProfileVariant: 'variant_control'}],
] as const)('a first start in %s (%s) has the defaults of the market', (country, language, expected) => {
  build(country, language)
  expect(new AppState({action})).toMatchObject(expected)
})

test('what an earlier version stored is laid over the defaults, and changes are stored', async () => {
  // Only two members are stored, and `widgetsViewed` holds one of its three flags. The others must
  // keep their defaults, so the nested record is merged too, not replaced.
  await asyncStorage.setItem('locale', '{"data":{"locale":"en-SG","widgetsViewed":{"searchByTab":true}}}')
  const appState = new AppState({action})
  await appState.init()
  expect(appState).toMatchObject({locale: 'en-SG', isFirstAppOpen: true, isVerifiedAgentIntroductionWidgetViewed: false})

  appState.isVeravAriduViewed = true
  const stored = JSON.parse((await asyncStorage.getItem('locale'))!)
  expect(Object.keys(stored)).toEqual(['data'])
  expect(stored.data).toMatchObject({locale: 'en-SG', isVeravAriduViewed: true, widgetsViewed: {searchByTab: true}})
})

test('observers follow members that are stored under another name', () => {
  const appState = new AppState({action})
  const seen: boolean[] = []
  const stop = reaction(
    () => appState.isNewContactWidgetUIEnabled && appState.isARREnabled,
    value => seen.push(value),
  )
  // A reaction reports changes, not its first value. Version 2 passes `> 1` and gives true;
  // switching the second flag off gives false.
  appState.contactWidgetVersion = 2
  appState.isARREnabled = false
  stop()
  expect(seen).toEqual([true, false])
})

test.each([
  ['my', true, 'WhatsApp'],
  ['my', false, null],
  ['th', true, 'LINE'],
] as const)('the messenger in %s with WhatsApp %s is %s', async (country, installed, messenger) => {
  // In Thailand the country is asked before WhatsApp, so the answer is LINE whatever is installed.
  build(country)
  const appState = new AppState({action: {...action, checkWhatsappInstalled: async () => installed}})
  await appState.init()
  expect(appState.supportedMessenger).toBe(messenger)
})
