import type {Subscription} from 'rxjs'
import {
  portShortlistCreateSubject,
  portShortlistDeleteSubject,
  portShortlistMarkSubject,
  shortlistedListings,
} from '@/core/change-streams/changeStreams'
import {ConnectionError, HTTPError} from '@/core/network/errors'
import {noNetworkError} from '@/core/older/network/errorRecords'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import {listen} from '@/core/storage/testing/listen'
import {coreMembers} from '@zv/base/store/AppStore'
import {ListingHideRepository} from './ListingHideRepository'
import {shortlistErrorOf} from './shortlistErrorOf'
import {ShortListRepository} from './ShortListRepository'
import {hiddenListingsOver} from './testing/hiddenListingsOver'

const done = <T>(data: T): Result<T> => new Result(true, data, 200)
const offline = failedResult(noNetworkError)

/**
 * Kept out here for `afterEach`: a subscriber left over from one test would also answer the hearts
 * of the next.
 */
let following: Subscription | undefined
afterEach(() => following?.unsubscribe())

/** The shortlist over a modular layer that answers every heart alike, once it is told to. */
function shortlist(...listed: {id: number; shortlistId: number | string}[]) {
  const calls: string[] = []
  // One promise for all hearts: they wait until `answer` is called, and later ones are settled
  // without a wait.
  const answer = Promise.withResolvers<unknown>()
  following = portShortlistMarkSubject.subscribe(async ({listingId, isShortListed, settle}) => {
    calls.push(`${isShortListed ? 'keep' : 'drop'} ${listingId}`)
    // A failure is handed over as a value, not thrown: `setShortlisted` takes undefined for
    // success and anything else for the reason.
    settle!(await answer.promise)
  })
  async function get() {
    calls.push('list')
    // The list takes a turn of the event loop, which leaves time to press a heart while it is
    // under way.
    await new Promise(resolve => setTimeout(resolve))
    // Copied at each call, so a test can edit `listed` in place and the next list tells of it.
    return done({total: listed.length, listings: [...listed]})
  }
  return {repository: new ShortListRepository({get}), calls, answer: answer.resolve, listed}
}

test('the list is asked for when the service has heard of every heart', async () => {
  const {repository, calls, answer} = shortlist()
  const removal = repository.removeAll([{id: 2}, {id: 3}])
  const list = repository.get()
  answer(undefined)
  await removal
  // Pressed while the first list is under way. `get` then finds that `heard` has changed, drops
  // that list and asks again, hence the second 'list' after 'keep 1'.
  void repository.setShortlisted({id: 1}, true)
  await list
  expect(calls).toEqual(['drop 2', 'drop 3', 'list', 'keep 1', 'list'])
})

test.each([
  ['no_network_description', new ConnectionError()],
  ['inactive_listing_error', new HTTPError(new Response('', {status: 422}), new Request('http://x.example'), {} as never)],
  ['shortlist_failed', new Error('Down')],
])('who presses a heart hears why it turned back: %s', async (text, failure) => {
  const {repository, answer} = shortlist()
  answer(failure)
  const result = await repository.removeAll([{id: 1}])
  expect([result.isSuccessful, shortlistErrorOf(result)]).toEqual([false, text])
})

test('hearts follow what was kept and taken off on another phone, once the list tells of it', async () => {
  shortlistedListings.next(new Set([1]))
  const {repository, listed} = shortlist({id: 1, shortlistId: 11})
  const [kept, gone] = [listen(portShortlistCreateSubject), listen(portShortlistDeleteSubject)]
  await repository.get()
  expect([kept, gone]).toEqual([[], []])
  // Entry 11 gives way to 12, as if another phone had taken home 1 off and kept home 2.
  listed.splice(0, 1, {id: 2, shortlistId: 12})
  await repository.get()
  // The third list brings nothing new: entry 12 is remembered from the second, so home 2 isn't
  // announced twice.
  await repository.get()
  expect([kept, gone]).toEqual([[[{listingId: '2', shortlistId: '12'}]], [['11']]])
})

test('they do so, too, where the service gives its entries no id', async () => {
  shortlistedListings.next(new Set([1]))
  // With an empty `shortlistId` the entry is known by the listing's id, here '1', and later '2'
  // for the home that is added.
  const {repository, listed} = shortlist({id: 1, shortlistId: ''})
  const kept = listen(portShortlistCreateSubject)
  await repository.get()
  listed.push({id: 2, shortlistId: ''})
  await repository.get()
  await repository.get()
  expect(kept).toEqual([[{listingId: '2', shortlistId: ''}]])
})

test('who keeps more homes than are told at once has the other hearts from the list', async () => {
  // Ids 1 to 200. Home 201 is known from the list alone, so it is the one that has to be
  // announced.
  const newest = Array.from({length: 200}, (_, index) => index + 1)
  const {calls} = shortlist(...newest.map(id => ({id, shortlistId: id})), {id: 201, shortlistId: 201})
  const told = listen(portShortlistCreateSubject)
  // Long enough for the timer in `get` to run out and the list to be followed.
  const answered = () => new Promise(resolve => setTimeout(resolve, 5))
  shortlistedListings.next(new Set(newest.slice(1)))
  expect(calls).toEqual([])
  shortlistedListings.next(new Set(newest))
  await answered()
  // The list has been fetched by now, so growing to 201 ids asks for nothing further.
  shortlistedListings.next(new Set([...newest, 201]))
  const further = [{listingId: '201', shortlistId: '201'}]
  expect([told, calls]).toEqual([[further], ['list']])

  // Signed out, and in again.
  shortlistedListings.next(new Set())
  // The empty set made the repository forget its entries and that it had the whole list. So the
  // list is fetched once more, and 201 is announced again.
  shortlistedListings.next(new Set(newest))
  await answered()
  expect([told, calls]).toEqual([
    [further, further],
    ['list', 'list'],
  ])
})

test.each([
  ['have left the market make room', done({idList: ['1', '3']}), [1, 3], [[[2]]]],
  ['may have left the market stay until that is known', offline, [1, 2, 3], []],
])('hidden homes that %s', async (_, active, left, restored) => {
  const {service} = hiddenListingsOver([{id: 1}, {id: 2}, {id: 3}])
  const repository = new ListingHideRepository({
    authModel: {isLoggedIn: true, umstIds: 'u1'},
    listingRepository: {checkActiveListingsWithIds: async () => active as Result},
  })
  await repository.ready()
  // A failed check returns the hidden homes uncut, so all three stay. In the first case the ids
  // come as text and are compared as numbers, which leaves out 2.
  expect([...repository.hiddenIds]).toEqual(left)
  // One call with the single argument [2] reads [[[2]]]: calls, then arguments, then ids.
  expect(service.restore.mock.calls).toEqual(restored)
})

test('nothing is restored for the next user that the last one had hidden', async () => {
  const {service} = hiddenListingsOver([{id: 1}, {id: 2}])
  const {authModel} = coreMembers.newStore()
  const signIn = (umstid: string) => authModel.setAuthData({accessToken: umstid, refreshToken: 'r', user: {umstid, roles: []} as never})
  signIn('u1')
  // The user changes during the check. Home 2 is missing from the answer and would be restored,
  // but the `umstIds` noted beforehand no longer match, so the repository stops before that.
  async function checkActiveListingsWithIds() {
    signIn('u2')
    return done({idList: [1]}) as Result
  }
  await new ListingHideRepository({authModel, listingRepository: {checkActiveListingsWithIds}}).ready()
  expect(service.restore).not.toHaveBeenCalled()
})
