jest.mock('@/platform/build-config', () => ({buildConfig: {COUNTRY: 'my', BUILD_PROFILE: 'kvt', SERVICE_ORIGIN: 'http://services'}}))

const mockKept = new Map<string, string>()
jest.mock('@/platform/key-value', () => ({
  KeyValueStore: class {
    getString = (key: string) => mockKept.get(key)
    set = (key: string, value: string) => void mockKept.set(key, value)
  },
}))

test('the values last activated outlive a start without an answer', async () => {
  const fetch = jest
    .spyOn(globalThis, 'fetch')
    .mockResolvedValue(Response.json({enableDef: 'true', enquiryVersion: '2', nudge: {title: 'Hi'}}))
  const early: typeof import('./index') = require('./index')
  early.FeatureHelper.fetchAhead()
  await early.FeatureHelper.fetchAndActivate()
  expect(fetch.mock.calls.map(([address]) => address)).toEqual(['http://services/remote-config?region=kvt'])

  jest.resetModules()
  fetch.mockResolvedValue(new Response('', {status: 500}))
  const {FeatureHelper}: typeof import('./index') = require('./index')
  await expect(FeatureHelper.fetchAndActivate()).rejects.toThrow('500')
  expect(await FeatureHelper.getBooleanValue('enableDef', false)).toBe(true)
  expect(await FeatureHelper.getIntValue('enquiryVersion', 1)).toBe(2)
  expect(await FeatureHelper.getStringValue('nudge', '')).toBe('{"title":"Hi"}')
  expect(await FeatureHelper.getStringValue('absent', 'default')).toBe('default')
})

test('a start waits a second at most; values that come later serve the next one', async () => {
  jest.resetModules()
  jest.useFakeTimers()
  let answer: (response: Response) => void
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(resolve => (answer = resolve)))
  const read = async () => (require('./index') as typeof import('./index')).FeatureHelper.getIntValue('enquiryVersion', 1)
  const fetched = require('./index').FeatureHelper.fetchAndActivate()
  await jest.advanceTimersByTimeAsync(1000)
  await fetched
  answer!(Response.json({enquiryVersion: 7}))
  await jest.advanceTimersByTimeAsync(10)
  expect(await read()).toBe(2)

  jest.resetModules()
  expect(await read()).toBe(7)
  jest.useRealTimers()
})

test.each(['{"enquiryVersion": 3', 'null', '[1]'])('%s is no set of values, neither answered nor kept', async text => {
  jest.resetModules()
  mockKept.set('remote-config', '{"enquiryVersion": 7}')
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(text))
  const {FeatureHelper}: typeof import('./index') = require('./index')
  await expect(FeatureHelper.fetchAndActivate()).rejects.toHaveProperty('message')
  expect(await FeatureHelper.getIntValue('enquiryVersion', 1)).toBe(7)

  jest.resetModules()
  mockKept.set('remote-config', text)
  expect(await (require('./index') as typeof import('./index')).FeatureHelper.getIntValue('enquiryVersion', 1)).toBe(1)
})
