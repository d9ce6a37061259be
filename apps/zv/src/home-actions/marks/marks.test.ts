import {runInAction} from 'mobx'
import {knowsAllHiddenListings, portShortlistCreateSubject, portShortlistMarkSubject} from '@/core/change-streams/changeStreams'
import {noNetworkError} from '@/core/older/network/errorRecords'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import {listen} from '@/core/storage/testing/listen'
import {coreMembers} from '@zv/base/store/AppStore'
import {hiddenListingsOver} from './hiddenListingsOver'
import type {HideItem} from './ListingHideRemoteRepository'
import {ListingHideRepository} from './ListingHideRepository'
import {markMembers} from './markMembers'
import {ShortListRepository} from './ShortListRepository'

const done = <T>(data: T): Result<T> => new Result(true, data, 200)
const offline = failedResult(noNetworkError)

/** A service that keeps 1 to 4 as entries 11 to 14. */
function shortlist(authModel = {isLoggedIn: true}) {
  const calls: string[] = []
  const remoteDataSource = {
    get: async () => (calls.push('list'), done({total: 0, listings: []})),
    getShortlistedListingsIds: async () => done([1, 2, 3, 4].map(id => ({id, shortlistId: id + 10}))),
    add: jest.fn(async (id: number) => (calls.push(`add ${id}`), done({ids: [id + 10]}))),
    remove: jest.fn(async (ids: (number | string)[]): Promise<Result<unknown[]>> => (calls.push(`remove ${ids.join()}`), done([]))),
  }
  return {repository: new ShortListRepository({authModel, remoteDataSource}), calls, remoteDataSource}
}
const heard = () => listen(portShortlistMarkSubject) as {listingId: string; isShortListed: boolean}[]
const marksOf = (marks: ReturnType<typeof heard>) => marks.map(({listingId, isShortListed}) => `${isShortListed ? '+' : '-'}${listingId}`)

test('of two presses on a heart the last one counts, whatever the first one takes', async () => {
  const {repository, calls} = shortlist()
  const [marks, loads] = [heard(), listen(portShortlistCreateSubject)]
  await Promise.all([repository.setShortlisted({id: 1}, true), repository.setShortlisted({id: 1}, false)])
  expect(calls).toEqual(['add 1', 'remove 11'])
  expect([marksOf(marks), loads]).toEqual([['+1', '-1'], []])
})

test('the list is asked for when the service has heard of every heart', async () => {
  const {repository, calls} = shortlist()
  const removal = repository.removeAll([2, 3].map(id => ({id, shortlistId: id + 10})))
  const list = repository.get()
  await removal
  void repository.setShortlisted({id: 1}, true)
  await list
  expect(calls).toEqual(['remove 12,13', 'list', 'add 1', 'list'])
})

test('a home that was put back is a new entry, and can be taken off again', async () => {
  const {repository, calls, remoteDataSource} = shortlist()
  const home = {id: 2, shortlistId: 12}
  remoteDataSource.add.mockResolvedValue(done({ids: [99]}))
  await repository.removeAll([home])
  await repository.setShortlisted(home, true)
  await repository.removeAll([home])
  expect(calls).toEqual(['remove 12', 'remove 99'])
})

test('what can’t be taken off for want of a connection is back', async () => {
  const {repository, remoteDataSource} = shortlist()
  const marks = heard()
  remoteDataSource.remove.mockResolvedValue(offline)
  expect(await repository.removeAll([{id: 2, shortlistId: 12}])).toBe(offline)
  expect(marksOf(marks)).toEqual(['-2', '+2'])
})

const lost = failedResult({message: 'Bad gateway', code: 'ERR_BAD_RESPONSE', status: 502})

test('a heart or a hidden home whose answer got lost stands as the service has it', async () => {
  const {repository, remoteDataSource} = shortlist()
  const marks = heard()
  remoteDataSource.add.mockResolvedValue(lost)
  const home = {id: 4}
  expect((await repository.setShortlisted(home, true)).isSuccessful).toBe(true)
  expect(home).toEqual({id: 4, shortlistId: 14})
  expect((await repository.setShortlisted({id: 5}, true)).isSuccessful).toBe(false)
  remoteDataSource.remove.mockResolvedValue(lost)
  expect((await repository.removeAll([{id: 6, shortlistId: 16}])).isSuccessful).toBe(true)
  expect((await repository.removeAll([{id: 1, shortlistId: 11}])).isSuccessful).toBe(false)
  expect(marksOf(marks)).toEqual(['+4', '+5', '-5', '-6', '-1', '+1'])

  const hidden = hiddenListingsOver([{id: 1}])
  hidden.service.updateHiddenListings.mockResolvedValue(lost)
  await hidden.repository.updateHiddenListings({id: 1})
  await hidden.repository.updateHiddenListings({id: 2})
  expect([...hidden.repository.hiddenIds]).toEqual([1])
})

test.each([404, 422])('homes that the service can’t take off (%i) are no reason to keep the others', async status => {
  const store = markMembers.newStore()
  store.authModel.setAuthData({accessToken: 'a', refreshToken: 'r'})
  const answer = async ({url}: Request) => Response.json({}, {status: url.includes('/12?') ? status : 200})
  const service = jest.spyOn(globalThis, 'fetch').mockImplementation(answer as typeof fetch)
  const {isSuccessful} = await store.shortListRepository.removeAll([2, 3].map(id => ({id, shortlistId: id + 10})))
  expect([isSuccessful, service.mock.calls.length]).toEqual([true, 2])
  service.mockRestore()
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

test('a heart that couldn’t be emptied before its user left stays empty for the next', async () => {
  const {authModel, leave} = user()
  const {repository, remoteDataSource} = shortlist(authModel)
  const marks = heard()
  remoteDataSource.remove.mockResolvedValue(offline)
  const removal = repository.setShortlisted({id: 1}, false)
  leave()
  await removal
  expect(marksOf(marks)).toEqual(['-1'])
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
  const {authModel, leave} = user()
  const {repository, calls, remoteDataSource} = shortlist(authModel)
  let answer!: (result: Result) => void
  remoteDataSource.remove.mockReturnValue(new Promise(resolve => (answer = resolve)))
  const presses = [repository.removeAll([{id: 1, shortlistId: 11}]), repository.setShortlisted({id: 1}, true)]
  await new Promise(resolve => setTimeout(resolve))
  leave()
  authModel.setAuthData({accessToken: 'b', refreshToken: 's'})
  answer(done([]))
  await Promise.all(presses)
  expect(calls).toEqual([])
})
