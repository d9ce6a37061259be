import {MockNetworkService} from './MockNetworkService'

afterEach(() => jest.restoreAllMocks())

test.each([
  ['post', '/v5/search', {total: 1, listings: [{price: {min: 655000}}]}],
  ['get', '/v5/listings/41000005', {price: {min: 655000}}],
  ['get', '/v5/search', 'from outside'],
  ['post', '/v5/listings/41000005', 'from outside'],
  ['put', '/v5/search', 'from outside'],
  ['get', '/v1/users', 'from outside'],
] as const)('while answers are canned, %s %s gives %j', async (method, path, data) => {
  const fetch = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json('from outside'))
  const service = new MockNetworkService()
  for (const baseApi of ['http://services', 'http://others']) {
    const answer = await service[method]({path, baseApi, data: {any: 'thing'}})
    expect(answer).toMatchObject({data, status: 200})
  }
  expect(fetch).toHaveBeenCalledTimes(data === 'from outside' ? 2 : 0)
})
