/*
 * Runs ListingsRepository on a stub remote whose methods share one mock and resolve to one
 * prepared answer, with the viewed ids and the connection faked too. The tests thus see what the
 * repository adds to a request, such as timeouts and visited listings, and what it does to the
 * answer, the `isViewed` marks. The last test drops the fakes and checks that
 * ViewedListingsRepository finds its ids again in async storage.
 */
import {Result} from '@/core/older/network/OlderResult'
import {asyncStorage} from '@/platform/async-storage'
import type {ListingsRemoteRepository} from './ListingsRemoteRepository'
import {ListingsRepository} from './ListingsRepository'
import {ViewedListingsRepository} from './ViewedListingsRepository'

type Connection = {type: 'wifi' | 'cellular'; cellularGeneration?: string}

function repository(answer: unknown, connection: Connection = {type: 'wifi'}, viewed = ['1', '2']) {
  const call = jest.fn(async (..._request: any[]) => answer)
  const remote = {fetchListings: call, v5FetchListingDetails: call, fetchVeravAriduListings: call, fetchListingsCount: call}
  const localDataSource = {getViewedListings: jest.fn(async () => viewed), addViewedListing: jest.fn()}
  const listings = new ListingsRepository({
    localDataSource,
    remoteDataSource: remote as unknown as ListingsRemoteRepository,
    netInfo: {fetch: async () => ({isConnected: true, isInternetReachable: true, ...connection})},
  })
  return {listings, call, localDataSource}
}

const page = () => new Result(true, {items: [{id: 2}, {id: 3}], totalItems: 2, totalPages: 1, page: 1}, 200)

test.each<[Connection, number]>([
  [{type: 'cellular', cellularGeneration: '2g'}, 7000],
  [{type: 'cellular', cellularGeneration: '3g'}, 6000],
  [{type: 'cellular', cellularGeneration: '5g'}, 5000],
  [{type: 'cellular'}, 5000],
  [{type: 'wifi'}, 5000],
])('waits on %j for %i ms', async (connection, timeout) => {
  const {listings, call} = repository(page(), connection)
  await listings.fetchListings({pageNumber: 1})
  await listings.fetchListings({pageNumber: 1, requestOptions: {timeout: 1}})
  await listings.fetchListingDetails(1, true, {timeout: 1})
  await listings.fetchListingsCount({})
  // Lists nest their options in the request, while details and counts pass them second. A caller's
  // timeout of 1 wins for lists but gives way to the connection's for details, and the count stays
  // at 2000.
  expect(call.mock.calls.map(([first, second]) => (second ?? first.requestOptions).timeout)).toEqual([timeout, 1, timeout, 2000])
})

test('marks what the user has opened, and leaves a failure alone', async () => {
  expect(await repository(page()).listings.fetchListings({pageNumber: 1})).toMatchObject({
    data: {items: [{id: 2, isViewed: true}, {id: 3}]},
  })
  const {listings, localDataSource} = repository(new Result(false, {message: 'No'}, 500))
  expect(await listings.fetchListings({pageNumber: 1})).toMatchObject({isSuccessful: false})
  // The data of a failure has no items to mark, so the store isn't even read.
  expect(localDataSource.getViewedListings).not.toHaveBeenCalled()
})

test('tells the picks the last ten listings opened', async () => {
  const viewed = Array.from({length: 25}, (_, index) => String(index))
  const {listings, call} = repository(page(), undefined, viewed)
  await listings.fetchVeravAriduListings({})
  // Of '0' to '24', `slice(15)` leaves '15' to '24'.
  expect(call).toHaveBeenCalledWith({visitedListings: viewed.slice(15)})
})

test('remembers opened listings over a restart, the latest last', async () => {
  const before = new ViewedListingsRepository()
  for (const id of ['1', '2', '1']) await before.addViewedListing(id)
  // A new instance starts with no ids, so these can only come from storage.
  expect(await new ViewedListingsRepository().getViewedListings()).toEqual(['2', '1'])
  await asyncStorage.removeItem('viewed-listings')
})
