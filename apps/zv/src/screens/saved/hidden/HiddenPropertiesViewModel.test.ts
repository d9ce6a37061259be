import {when} from 'mobx'
import {Result} from '@/core/older/network/OlderResult'
import {hiddenListingsOver} from '@zv/actions/marks/testing/hiddenListingsOver'
import {HiddenPropertiesViewModel} from './HiddenPropertiesViewModel'

test('a home that couldn’t be unhidden stays where it was, though the list can’t be had anew', async () => {
  // The service names them as 3, 2, 1 and the list shows them the other way round.
  const {repository: listingHideRepository, service} = hiddenListingsOver([{id: 3}, {id: 2}, {id: 1}])
  const done = (data: unknown) => new Result(true, data, 200) as Result
  const list = new HiddenPropertiesViewModel({
    listingHideRepository,
    listingsRepository: {
      // Echoes each id it is asked for, so no home drops out as inactive.
      checkActiveListingsWithDetails: async (ids: number[]) => done({items: ids.map(id => ({id}))}),
      getRatingsAndReviews: async () => done({data: {}}),
    } as never,
  })
  await list.loadFirst()
  const shown = () => list.data.map(({id}) => id)
  expect(shown()).toEqual([1, 2, 3])

  // Listing fails from here on, but restoring fails just once. The home can therefore come back
  // only from what the view model remembers.
  service.list.mockRejectedValue({message: 'No', status: 500})
  service.restore.mockRejectedValueOnce({message: 'No', status: 500})
  expect(await list.restoreHiddenListing(list.data[1])).toMatchObject({isSuccessful: false})
  await when(() => !list.isLoading)
  expect(shown()).toEqual([1, 2, 3])

  await list.restoreHiddenListing(list.data[1])
  expect(shown()).toEqual([1, 3])
})
