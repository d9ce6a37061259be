/*
 * Checks that the shortlist stays true to the service and to the hearts elsewhere while homes are
 * ticked, removed, put back or fetched anew. The tests run a real ShortListViewModel over a small
 * fake repository, in which the answer of get and the set of hearts are changed apart, so that one
 * can lag behind the other.
 */
import {observable, runInAction} from 'mobx'
import {backportShortlistSyncSubject} from '@/core/change-streams/changeStreams'
import {noNetworkError} from '@/core/older/network/errorRecords'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import {ShortListViewModel} from './ShortListViewModel'

const done = (data: unknown = {}): Result => new Result(true, data, 200)

/** The list over a service that keeps some homes. */
async function listOf(...ids: number[]) {
  // What get answers with is held in an object, so that a test can swap the ids later. The odd ids
  // get propertyId 1 and the even ones 0.
  const kept = {ids}
  // With deep false, replacing shortlistedIds is observed while the set itself stays a plain one.
  // Tests must therefore assign a new set; adding to the old one would go unnoticed.
  const repository = observable(
    {
      shortlistedIds: new Set(ids) as ReadonlySet<number>,
      get: async () => done({total: kept.ids.length, listings: kept.ids.map(id => ({id, propertyId: id % 2, agent: {id}}))}),
      removeAll: jest.fn(async () => done()),
      setShortlisted: jest.fn(async () => done()),
    },
    {},
    {deep: false},
  )
  const getRatingsAndReviews = async (ids: (string | number)[]) =>
    new Result(true, {data: Object.fromEntries(ids.map(id => [id, {averageRating: 4, reviewsReceived: 1}]))}, 200)
  const list = new ShortListViewModel(repository, {getRatingsAndReviews})
  await list.loadFirst()
  return {list, repository, kept, shown: () => list.data.map(({id}) => id)}
}

test('what was ticked stays ticked when the list is fetched anew, unless it is gone', async () => {
  const {list, kept} = await listOf(1, 2, 3)
  list.startEditing()
  list.data.slice(0, 2).forEach(listing => list.toggleSelection(listing))
  // Home 1 was ticked but is no longer kept, so of the ticks on 1 and 2 the one on 2 remains.
  kept.ids = [2, 3]
  await list.refresh()
  expect(list.selection).toMatchObject([{id: 2}])
})

test('of one building only its homes are listed, also after those of another', async () => {
  const {list, shown} = await listOf(1, 2, 3)
  // No home has propertyId 2, so the first round ends empty; the second finds 1 and 3.
  for (const propertyId of [2, 1]) {
    list.showProperty(propertyId)
    expect(shown()).toEqual([])
    await list.loadFirst()
  }
  expect(shown()).toEqual([1, 3])
})

test('a home taken off is back in its place when the user or the service wants it so', async () => {
  const {list, repository, shown} = await listOf(1, 2, 3)
  const [, second] = list.data
  await list.remove([second])
  expect(shown()).toEqual([1, 3])
  await list.putBack([second])
  expect(shown()).toEqual([1, 2, 3])
  expect(list.data.map(({agent}) => agent?.rating?.averageRating)).toEqual([4, 4, 4])
  repository.removeAll.mockResolvedValueOnce(failedResult(noNetworkError))
  // The failure meets the first call, the removal of 2. Its drop has already run when list.data is
  // read for the second call, so that one takes off 1. Home 2 comes back beside 3, and 1 stays
  // away.
  await Promise.all([list.remove([second]), list.remove(list.data.slice(0, 1))])
  expect(shown()).toEqual([2, 3])
})

test('of several homes only those are back that the service still keeps', async () => {
  const {list, repository, shown} = await listOf(1, 2, 3)
  repository.removeAll.mockImplementationOnce(async () => {
    runInAction(() => (repository.shortlistedIds = new Set([2, 3])))
    return failedResult(noNetworkError)
  })
  await list.remove(list.data.slice(0, 2))
  expect(shown()).toEqual([2, 3])
})

test('several homes that go one after the other are gone at once, and back in their places', async () => {
  const {list, repository, shown} = await listOf(1, 2, 3)
  const gone = list.data.slice(0, 2)
  // The request starts before the view model marks its homes as changing, hence the short wait
  // first. The signal then finds 2 hidden but still shortlisted, and must not cause a refresh,
  // which would bring back 1 and 2.
  repository.removeAll.mockImplementationOnce(async () => {
    await Promise.resolve()
    runInAction(() => (repository.shortlistedIds = new Set([2, 3])))
    backportShortlistSyncSubject.next()
    await new Promise(resolve => setTimeout(resolve))
    return done()
  })
  await list.remove(gone)
  expect(shown()).toEqual([3])
  await list.putBack(gone)
  expect(shown()).toEqual([1, 2, 3])
})

test('a home that couldn’t be taken off before its user left is nothing to the next', async () => {
  const {list, repository, shown} = await listOf(1, 2)
  repository.removeAll.mockResolvedValueOnce(failedResult(noNetworkError))
  const removal = list.remove(list.data)
  // The reset empties the remembered homes too, so the late failure finds nothing to put back.
  list.reset()
  await removal
  expect(shown()).toEqual([])
})

test('the list follows hearts that are pressed elsewhere', async () => {
  const {list, repository, kept, shown} = await listOf(1, 2)
  runInAction(() => (repository.shortlistedIds = new Set([2, 3])))
  expect(shown()).toEqual([2])
  kept.ids = [3, 2]
  backportShortlistSyncSubject.next()
  await new Promise(resolve => setTimeout(resolve))
  expect(shown()).toEqual([3, 2])
  expect(list.itemCount).toBe(2)

  // The list had come before the service heard of it.
  runInAction(() => (repository.shortlistedIds = new Set([2])))
  // The service still answers with 3 and 2 here, so 3 is listed again although its heart is off.
  // The next signal notices the difference and fetches once more.
  await list.refresh()
  kept.ids = [2]
  backportShortlistSyncSubject.next()
  await new Promise(resolve => setTimeout(resolve))
  expect(shown()).toEqual([2])
})
