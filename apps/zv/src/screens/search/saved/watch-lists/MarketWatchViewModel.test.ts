/*
 * Tries the view model over a small service in memory: how read news is counted, how removals
 * behave, and when a search counts as watched. `storeOf` fills the store and hands out `kept`,
 * which the tests change to play what happens elsewhere or to have writes refused. Calls that
 * aren't awaited at once show the state in between, or let two of them overlap.
 */
import {noNetworkError} from '@/core/older/network/errorRecords'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {MarketWatchViewModel} from './MarketWatchViewModel'
import type {WatchList} from './watchList'

const done = (data?: unknown): Result => new Result(true, data, 200)
const search = SearchCriteria.newResidential()
/**
 * The news is both total and unread, as if the service had counted none of it as read.
 */
const list = (id: number, news = 0): WatchList => ({
  watchlistId: String(id),
  watchlistName: `No. ${id}`,
  totalNotificationsCount: news,
  unreadNotificationsCount: news,
})

/** The store over a service that keeps some lists, twenty a page. */
async function storeOf(...lists: WatchList[]) {
  const kept = {lists, isRefusing: false, status: 0}
  // A refusal comes before `change` runs, so the kept lists stay as they were. While `status` is 0
  // the failure has status 1, which the store takes for neither a conflict nor a list that is
  // gone.
  const write = async (change: () => unknown) =>
    kept.isRefusing ? failedResult({...noNetworkError, status: kept.status || 1}) : done(change())
  // A test calls this too, to remove a list without the store knowing.
  const drop = (id: string) => (kept.lists = kept.lists.filter(({watchlistId}) => watchlistId !== id))
  const service = {
    getWatchLists: async (page: number) =>
      done({items: kept.lists.slice((page - 1) * 20, page * 20), totalPages: Math.ceil(kept.lists.length / 20)}),
    getUnreadNotificationsCount: async () =>
      done(kept.lists.reduce((sum, {unreadNotificationsCount = 0}) => sum + unreadNotificationsCount, 0)),
    // The search itself isn't looked at: it counts as watched once the list 'new' is kept.
    findExisting: async () => done(kept.lists.find(({watchlistId}) => watchlistId === 'new') ?? null),
    create: () =>
      write(() => {
        kept.lists = [{watchlistId: 'new', watchlistName: 'New'}, ...kept.lists]
        return kept.lists[0]
      }),
    editWatchListName: (id: string, watchlistName: string) =>
      write(() => (kept.lists = kept.lists.map(one => (one.watchlistId === id ? {...one, watchlistName} : one)))),
    deleteWatchList: (id: string) => write(() => drop(id)),
  }
  const store = new MarketWatchViewModel(service)
  await store.loadFirst()
  await store.getUnreadNotificationsCount()
  return {store, kept, drop, shown: () => store.data.map(({watchlistId}) => Number(watchlistId))}
}

test('what an agent has read here is unread no longer, until there is more', async () => {
  const {store, kept} = await storeOf(list(1, 5), list(2, 3))
  // The reading holds total 5 and unread 5. The service still counts 5 + 3 = 8, so 8 - 5 = 3 are
  // left.
  store.markAsRead(store.data[0])
  expect([store.unReadNotificationsCount, ...store.data.map(one => store.unreadIn(one))]).toEqual([3, 0, 3])

  // Two more have come: list 1 shows min(7, 7 - 5) = 2, and its reading now covers 7 - 2 = 5. Of
  // the service's 10 that leaves 5.
  kept.lists = [list(1, 7), list(2, 3)]
  await Promise.all([store.refresh(), store.getUnreadNotificationsCount()])
  expect([store.unReadNotificationsCount, ...store.data.map(one => store.unreadIn(one))]).toEqual([5, 2, 3])

  // Read elsewhere, as the service knows.
  kept.lists = [{...list(1, 8), unreadNotificationsCount: 1}, list(2, 3)]
  // The service counts 1 of the 8 as unread, and 8 - 5 = 3 are new here, so the smaller number, 1,
  // is shown. The reading then takes nothing off: 1 + 3 = 4.
  await Promise.all([store.refresh(), store.getUnreadNotificationsCount()])
  expect([store.unReadNotificationsCount, store.unreadIn(store.data[0])]).toEqual([4, 1])

  kept.lists = [list(2, 3)]
  await Promise.all([store.refresh(), store.getUnreadNotificationsCount()])
  expect(store.unReadNotificationsCount).toBe(3)
})

test('a removed list stays away, whatever was on its way, and no other is missed', async () => {
  // Three pages: 20, 20 and 5.
  const {store, shown} = await storeOf(...Array.from({length: 45}, (_, index) => list(index + 1)))
  await store.loadMore()
  const refresh = store.refresh()
  await Promise.all([store.deleteWatchList('2'), refresh])
  expect(shown()).not.toContain(2)
  // Without list 2, list 21 has moved up to the first page. Going straight on with the second,
  // which now starts at 22, would miss it. The store may step back a page for that, so three calls
  // are made to reach the end.
  await store.loadMore()
  await store.loadMore()
  await store.loadMore()
  expect(shown()).toEqual(Array.from({length: 45}, (_, index) => index + 1).filter(id => id !== 2))
})

test('a removal that is refused puts the list back; one that came too late is as good as done', async () => {
  const {store, kept, drop, shown} = await storeOf(list(1), list(2), list(3))
  kept.isRefusing = true
  // Not awaited yet, since the list must be out of sight before the service answers.
  const removal = store.deleteWatchList('2')
  expect(shown()).toEqual([1, 3])
  expect((await removal).isSuccessful).toBe(false)
  expect(shown()).toEqual([1, 2, 3])

  const late = store.deleteWatchList('2')
  // This empties the set of deleted ids. The refused removal no longer finds its own there, and so
  // doesn't put the list back.
  store.reset()
  await late
  // Its agent has left.
  expect(shown()).toEqual([])
  await store.loadFirst()

  drop('2')
  // Writes are still refused, but a 404 says that the list is gone already, which counts as
  // success.
  kept.status = 404
  expect((await store.deleteWatchList('2')).isSuccessful).toBe(true)
  expect(shown()).toEqual([1, 3])
})

test('a search is watched at once, not any more when the service refuses, and no older check says otherwise', async () => {
  const {store, kept} = await storeOf()
  kept.isRefusing = true
  // The placeholder is set before the service is asked, so the search counts as watched before the
  // refusal arrives.
  const refused = store.createMarketWatch(search)
  expect(store.watchedAs(search)).toBeDefined()
  await refused
  expect(store.watchedAs(search)).toBeUndefined()

  kept.isRefusing = false
  // The check starts first and finds nothing, as the list isn't made yet. Creating it raises the
  // count of changes, so that the late null is dropped.
  await Promise.all([store.checkIsExistingMarketWatch(search), store.createMarketWatch(search)])
  expect(store.watchedAs(search)).toMatchObject({watchlistId: 'new'})
  await store.editWatchListName('new', 'Mine')
  expect(store.watchedAs(search)?.watchlistName).toBe('Mine')
  await store.deleteWatchList('new')
  expect(store.watchedAs(search)).toBeUndefined()
})
