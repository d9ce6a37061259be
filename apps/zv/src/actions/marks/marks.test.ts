import {runInAction} from 'mobx'
import type {Subscription} from 'rxjs'
import {
  knowsAllHiddenListings,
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
import {hiddenListingsOver} from './testing/hiddenListingsOver'
import type {HideItem} from './ListingHideRemoteRepository'
import {ListingHideRepository} from './ListingHideRepository'
import {shortlistErrorOf} from './shortlistErrorOf'
import {ShortListRepository} from './ShortListRepository'

const done = <T>(data: T): Result<T> => new Result(true, data, 200)
const offline = failedResult(noNetworkError)

let following: Subscription | undefined
afterEach(() => following?.unsubscribe())

/** The shortlist over a modular layer that answers every heart alike, once it is told to. */
function shortlist(...listed: {id: number; shortlistId: number}[]) {
  const calls: string[] = []
  const answer = Promise.withResolvers<unknown>()
  following = portShortlistMarkSubject.subscribe(async ({listingId, isShortListed, settle}) => {
    calls.push(`${isShortListed ? 'keep' : 'drop'} ${listingId}`)
    settle!(await answer.promise)
  })
  async function get() {
    calls.push('list')
    await new Promise(resolve => setTimeout(resolve))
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
  listed.splice(0, 1, {id: 2, shortlistId: 12})
  await repository.get()
  await repository.get()
  expect([kept, gone]).toEqual([[undefined], [['11']]])
})

test('a hidden home whose answer got lost stands as the service has it', async () => {
  const {service, repository} = hiddenListingsOver([{id: 1}])
  service.updateHiddenListings.mockResolvedValue(failedResult({message: 'Bad gateway', code: 'ERR_BAD_RESPONSE', status: 502}))
  await repository.updateHiddenListings({id: 1})
  await repository.updateHiddenListings({id: 2})
  expect([...repository.hiddenIds]).toEqual([1])
})

test.each([
  ['have left the market make room', done({idList: ['1', '3']}), [1, 3], [[2]]],
  ['may have left the market stay until that is known', offline, [1, 2, 3], []],
])('hidden homes that %s', async (_, active, left, restored) => {
  const {service} = hiddenListingsOver([{id: 1}, {id: 2}, {id: 3}])
  const repository = new ListingHideRepository({
    authModel: {isLoggedIn: true, umstIds: 'u1'},
    remoteRepository: service,
    listingRepository: {checkActiveListingsWithIds: async () => active as Result},
  })
  await repository.ready()
  expect([...repository.hiddenIds]).toEqual(left)
  expect(service.restoreHiddenListings.mock.calls).toEqual(restored.map(ids => [ids]))
})

test('what is hidden and restored while the list is on its way, or just before, stays so', async () => {
  const hidden = [{id: 1}, {id: 2}, {id: 4}]
  const {repository, service} = hiddenListingsOver(hidden)
  const restoring = repository.restoreListings([4])
  const loading = repository.fetchHiddenListings()
  expect(service.fetchHiddenListings).not.toHaveBeenCalled()
  await restoring
  hidden.pop()
  await repository.restoreListings([1])
  await repository.updateHiddenListings({id: 3} as HideItem)
  await loading
  expect([...repository.hiddenIds]).toEqual([2, 3])
})

/** Somebody is signed in, and leaves. */
function user() {
  const {authModel} = coreMembers.newStore()
  authModel.setAuthData({accessToken: 'a', refreshToken: 'r'})
  return {authModel, leave: () => runInAction(() => (authModel.tokens = undefined))}
}

test('what one user has hidden is not hidden for the next, whatever was on its way', async () => {
  const {service} = hiddenListingsOver([{id: 1}, {id: 2}])
  const {authModel, leave} = user()
  // It has no answer for who has left.
  const checkActiveListingsWithIds = async () => (authModel.isLoggedIn ? done({idList: [1, 2]}) : offline) as Result
  const repository = new ListingHideRepository({
    authModel,
    remoteRepository: service,
    listingRepository: {checkActiveListingsWithIds},
  })
  await repository.ready()
  expect([...repository.hiddenIds]).toEqual([1, 2])
  expect(knowsAllHiddenListings.value).toBe(true)
  service.restoreHiddenListings.mockResolvedValue(offline)
  const requests = [repository.restoreListings([1]), repository.fetchHiddenListings()]
  leave()
  expect([...repository.hiddenIds]).toEqual([])
  await Promise.all(requests)
  expect([...repository.hiddenIds]).toEqual([])
  expect(knowsAllHiddenListings.value).toBe(false)
})

test('what is pressed on a home reaches the service in that order, and a refusal shows what the service has', async () => {
  const {repository, service} = hiddenListingsOver()
  let answer!: (result: Result) => void
  service.updateHiddenListings.mockReturnValue(new Promise(resolve => (answer = resolve)))
  service.restoreHiddenListings.mockResolvedValue(offline)
  const [hiding, restoring] = [repository.updateHiddenListings({id: 1}), repository.restoreListings([1])]
  await new Promise(resolve => setTimeout(resolve))
  expect(service.restoreHiddenListings).not.toHaveBeenCalled()
  answer(offline)
  await Promise.all([hiding, restoring])
  expect(service.restoreHiddenListings).toHaveBeenCalledTimes(1)
  expect([...repository.hiddenIds]).toEqual([])
})

test('the second press of somebody who leaves is never sent as the next user', async () => {
  const {service} = hiddenListingsOver()
  const {authModel, leave} = user()
  const listingRepository = {checkActiveListingsWithIds: async () => offline as Result}
  const repository = new ListingHideRepository({authModel, remoteRepository: service, listingRepository})
  const answer = Promise.withResolvers<Result>()
  service.updateHiddenListings.mockReturnValue(answer.promise)
  const presses = [repository.updateHiddenListings({id: 1}), repository.restoreListings([1])]
  await new Promise(resolve => setTimeout(resolve))
  leave()
  authModel.setAuthData({accessToken: 'b', refreshToken: 's'})
  answer.resolve(done({}))
  await Promise.all(presses)
  expect(service.restoreHiddenListings).not.toHaveBeenCalled()
})
