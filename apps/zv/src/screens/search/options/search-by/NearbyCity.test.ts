/*
 * Tests how the user's city is found and turned into a place to search in, with the network
 * replaced by mocks. The first test covers the repository that remembers the last city; the others
 * give NearbyCity ready answers and look at the place, the reported failures and the number of
 * requests.
 */
import {noNetworkError} from '@/core/older/network/errorRecords'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import {UserCityRepository} from '@zv/base/account/UserCityRepository'
import {NearbyCity} from './NearbyCity'

const city = (name: string) => new Result(true, {city: name}, 200)

test('without an answer the city of the last time counts, and before there was one none', async () => {
  // Fails by default. The single success queued below is used up by the second call, so the third
  // fails again and must fall back on Ipoh.
  const fetchUserCity = jest.fn(async (): Promise<Result<{city: string}>> => failedResult(noNetworkError))
  const repository = new UserCityRepository({fetchUserCity})
  expect(await repository.fetchUserCity()).toMatchObject({isSuccessful: false})
  fetchUserCity.mockResolvedValueOnce(city('Ipoh'))
  await repository.fetchUserCity()
  expect(await repository.fetchUserCity()).toMatchObject({isSuccessful: true, data: {city: 'Ipoh', isFallback: true}})
})

test.each([
  [
    'the city itself, not a building that is called like it',
    [
      ['PROPERTY', 'Ipoh Towers'],
      ['REGION', 'Ipoh'],
    ],
    'Ipoh',
  ],
  ['nothing where people are abroad', [['PROPERTY', 'London Residence']], undefined],
])('offers %s', async (_, rows, expected) => {
  // The rows hold just the two fields that the choice of a place depends on.
  const found = rows.map(([objectType, displayText]) => ({objectType, displayText}))
  const fetchSearchSuggestions = jest.fn(async () => new Result(true, found, 200))
  const nearby = new NearbyCity({
    appState: {locale: 'en-MY'},
    userCityRepository: {fetchUserCity: async () => city('Ipoh')},
    suggestions: {fetchSearchSuggestions} as never,
  })
  await nearby.find(() => {})
  // The second visit in the same locale must not ask again, hence one call is expected. That also
  // holds where the first found no fitting place: a successful answer without one is no failure.
  await nearby.find(() => {})
  expect([nearby.place?.displayText, fetchSearchSuggestions.mock.calls.length]).toEqual([expected, 1])
})

test('tells why nobody knows the city today, also where the one of the last time helps out', async () => {
  const failure = failedResult(noNetworkError)
  const onFailure = jest.fn()
  // A success that carries the failed response: the city is known from before, and the reason for
  // today's failure comes along.
  const remembered = new Result(true, {city: 'Ipoh', isFallback: true, remoteResponse: failure}, 200)
  // Each answer needs a fresh instance, since one that has found its answer returns early in the
  // same locale.
  for (const answer of [failure, remembered]) {
    const nearby = new NearbyCity({
      appState: {locale: 'en-MY'},
      userCityRepository: {fetchUserCity: async () => answer},
      suggestions: {fetchSearchSuggestions: async () => new Result(true, [], 200)} as never,
    })
    await nearby.find(onFailure)
  }
  // Exactly one report for each answer, with the original failure and not the result wrapped
  // around it.
  expect(onFailure.mock.calls).toEqual([[failure], [failure]])
})

test('is sought again at the next visit after a failure', async () => {
  const found = new Result(true, [{objectType: 'REGION', displayText: 'Ipoh'}], 200)
  // The one-time failure comes first, although it is queued last; calls after it get the found
  // city.
  const fetchSearchSuggestions = jest.fn().mockResolvedValue(found).mockResolvedValueOnce(failedResult(noNetworkError))
  const nearby = new NearbyCity({
    appState: {locale: 'en-MY'},
    userCityRepository: {fetchUserCity: async () => city('Ipoh')},
    suggestions: {fetchSearchSuggestions},
  })
  await nearby.find(() => {})
  expect(nearby.place).toBeUndefined()
  await nearby.find(() => {})
  expect(nearby.place?.displayText).toBe('Ipoh')
})
