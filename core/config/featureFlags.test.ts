import {firstValueFrom} from 'rxjs'

jest.mock('@/platform/build-config', () => ({buildConfig: {COUNTRY: 'sg', BUILD_PROFILE: 'sg', SERVICE_ORIGIN: 'http://services'}}))

let values: object

beforeEach(() => {
  jest.resetModules()
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json(values))
})

/** Flags are read once a run, so each start needs modules of its own. */
const start = (): typeof import('./featureFlags') => require('./featureFlags')

test('a device that never received a value reads those that the market begins with', async () => {
  const {observeFeatureFlag} = start()
  expect(await firstValueFrom(observeFeatureFlag('enableDef'))).toBe(true)
  expect(await firstValueFrom(observeFeatureFlag('renterProfileExperiment'))).toBe('variant_1')
  expect(await firstValueFrom(observeFeatureFlag('enquiryVersion'))).toBe(1)
})

test('a fetched value holds for the run, also when the service changes it meanwhile', async () => {
  values = {enquiryVersion: 2, enableARR: true}
  const {init, observeFeatureFlag} = start()
  await init()
  expect(await firstValueFrom(observeFeatureFlag('enquiryVersion'))).toBe(2)
  values = {enquiryVersion: 1}
  await init()
  expect(await firstValueFrom(observeFeatureFlag('enquiryVersion'))).toBe(2)
  expect(observeFeatureFlag('enquiryVersion')).toBe(observeFeatureFlag('enquiryVersion'))
})
