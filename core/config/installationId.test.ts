jest.mock('@/platform/build-config', () => ({buildConfig: {BUILD_PROFILE: 'sg'}}))

const mockKept = new Map<string, string>()
jest.mock('@/platform/async-storage', () => ({
  asyncStorage: {
    getItem: async (key: string) => mockKept.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockKept.set(key, value),
  },
}))

test('an installation has the same id at every start, and another installation a different one', async () => {
  const start = async () => {
    jest.resetModules()
    const {ensureInstallationId, installationId}: typeof import('./installationId') = require('./installationId')
    await ensureInstallationId()
    return installationId()
  }
  const id = await start()
  expect(id).toMatch(/^[\da-f-]{36}$/)
  expect(await start()).toBe(id)
  mockKept.clear()
  expect(await start()).not.toBe(id)
})
