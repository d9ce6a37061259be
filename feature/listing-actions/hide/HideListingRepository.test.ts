/*
 * Tests the repository of hidden listings against a fake service, with a real in-memory store
 * between them. The helper hiding builds all three and returns handles: what the service keeps,
 * the calls it got in order, the trouble it is to make, and what the store shows a user. Tests
 * hold answers back through trouble.hold, press in the meantime, and compare store and service
 * before and after the release. The last test puts the real ListingHideApi over a failing client
 * instead.
 */
import {firstValueFrom} from 'rxjs'
import {ListingHideApi} from '@/core/api/listing-hide/ListingHideApi'
import {ConnectionError, HTTPError, SignedOutError} from '@/core/network/errors'
import type {HttpClient} from '@/core/network/HttpClient'
import {ListingHideDao} from '@/core/storage/in-memory/daos/ListingHideDao'
import {NonPersistentDatabase} from '@/core/storage/in-memory/NonPersistentDatabase'
import {HideListingRepository} from './HideListingRepository'

/** The owner over a service that keeps some listings hidden, and may lose an answer, or fail before it has done anything. */
function hiding(...hidden: number[]) {
  const kept = new Set(hidden)
  const calls: string[] = []
  const trouble: {failure?: Error; isAnswerLost?: boolean; isRefused?: boolean; hold?: Promise<unknown>} = {}
  // The order matters: a failure or refusal comes before the change and leaves kept as it was,
  // whereas a lost answer comes after it, so the service has changed although the caller sees an
  // error.
  async function change(name: string, ids: number[], make: (id: number) => unknown) {
    calls.push(`${name} ${ids.join()}`)
    await trouble.hold
    if (trouble.failure) throw trouble.failure
    if (trouble.isRefused) return {isSuccess: false}
    ids.forEach(make)
    if (trouble.isAnswerLost) throw new Error('Bad gateway')
    return {isSuccess: true}
  }
  async function list() {
    calls.push('list')
    // Taken before the wait, so an answer that is held back tells what was hidden when it was
    // asked for, not when it arrives.
    const listings = [...kept].map(id => ({id, createdOn: `day ${id}`}))
    await trouble.hold
    return {isSuccess: true, data: {listings}}
  }
  const api: Partial<ListingHideApi> = {
    fetchHiddenListings: list,
    isListingHidden: list,
    // Hiding gets objects with an id and restoring gets bare ids; both become numbers, as kept
    // holds numbers.
    hideListing: ({listings}) =>
      change(
        'hide',
        listings.map(({id}) => Number(id)),
        id => kept.add(id),
      ),
    restoreListing: ({listings}) => change('restore', listings.map(Number), id => kept.delete(id)),
  }
  const dao = new ListingHideDao(new NonPersistentDatabase('hides'))
  const repository = new HideListingRepository(api as ListingHideApi, dao)
  // Sorted to make the order of the store irrelevant. The default sort compares as text, which is
  // enough for ids of one digit.
  const shown = async (user = 'u1') => [...(await firstValueFrom(dao.observeListingIds(user)))].sort()
  return {repository, kept, calls, trouble, shown}
}

/**
 * A timer runs after the promise callbacks already waiting, so work that was started gets as far
 * as it can without an answer.
 */
const turned = () => new Promise(resolve => setTimeout(resolve))

test.each([
  ['the connection is gone', {failure: new ConnectionError()}, [7]],
  ['the service refuses', {isRefused: true}, [7]],
  ['only the answer gets lost', {isAnswerLost: true}, [8]],
])('a listing is hidden or back at once, and stands as the service has it when %s', async (_, weather, expected) => {
  const {repository, trouble, shown} = hiding(7)
  await repository.ready('u1')
  // The hold lasts two turns and the first look comes after one, while the service hasn't answered
  // yet.
  Object.assign(trouble, weather, {hold: turned().then(turned)})
  const presses = Promise.allSettled([repository.turn([8], 'u1', true), repository.turn([7], 'u1', false)])
  await turned()
  expect(await shown()).toEqual([8])
  await presses
  // From 7, the presses hide 8 and restore 7. If the service did neither, 7 is back; if only its
  // answers got lost, both were done and 8 stays.
  expect(await shown()).toEqual(expected)
})

test('what is pressed on a listing reaches the service in that order, and the last press counts', async () => {
  const {repository, calls, trouble, kept, shown} = hiding()
  const answer = Promise.withResolvers<void>()
  trouble.hold = answer.promise
  const presses = [true, false, true].map(isHidden => repository.turn([7], 'u1', isHidden))
  await turned()
  // While the first answer is held, the other two presses wait their turn, yet the store already
  // shows the outcome of the last one.
  expect([calls, await shown()]).toEqual([['hide 7'], [7]])
  answer.resolve()
  await Promise.all(presses)
  expect([calls, [...kept], await shown()]).toEqual([['hide 7', 'restore 7', 'hide 7'], [7], [7]])
})

test('a list that was asked for before a press, or right after it, doesn’t take it back', async () => {
  const {repository, calls, trouble, shown} = hiding(1, 2)
  const answer = Promise.withResolvers<void>()
  trouble.hold = answer.promise
  const late = repository.fetchHiddenListings('u1')
  await turned()
  // The list already waits on the old promise and stays held, while the presses below are answered
  // at once. Its late answer still says 1 and 2, but 2 and 3 must remain.
  trouble.hold = undefined
  await Promise.all([repository.turn([1], 'u1', false), repository.turn([3], 'u1', true)])
  answer.resolve()
  await late
  expect(await shown()).toEqual([2, 3])
  const restoring = repository.turn([2], 'u1', false)
  // The list is asked for before the restoring is awaited, and still must come without 2: the
  // calls below show that the restoring went first.
  expect(await repository.fetchHiddenListings('u1')).toEqual([{id: 3, createdOn: 'day 3'}])
  await restoring
  expect(calls.slice(-2)).toEqual(['restore 2', 'list'])
})

test('the second press of somebody who leaves is never sent as the next user, who has a list of their own', async () => {
  const {repository, calls, trouble, shown} = hiding(5)
  const answer = Promise.withResolvers<void>()
  trouble.hold = answer.promise
  const presses = [repository.turn([7], 'u1', true), repository.turn([7], 'u1', false)]
  await turned()
  // The first press is already with the service and may finish; the second still waits behind it
  // and has to be rejected, not sent.
  repository.forget()
  answer.resolve()
  expect(await Promise.allSettled(presses)).toEqual([
    {status: 'fulfilled', value: true},
    {status: 'rejected', reason: expect.any(SignedOutError)},
  ])
  // The fake service keeps one set for all users, so the 7 hidden by the first press turns up in
  // this list too. No "restore 7" is among the calls.
  await repository.ready('u2')
  expect([calls, await shown('u2')]).toEqual([
    ['hide 7', 'list'],
    [5, 7],
  ])
})

test('the page of a listing asks once for all that is hidden; where the service doesn’t tell, it hides all the same', async () => {
  const full = hiding(...Array.from({length: 50}, (_, index) => index))
  // With 0 to 49 hidden, 7 is among them and 70 isn't, but finds no room. One list call serves
  // both questions.
  expect([await full.repository.hideListing('7', 'u1'), await full.repository.hideListing('70', 'u1')]).toEqual(['already', 'full'])
  expect(full.calls).toEqual(['list'])
  const {repository, trouble, shown} = hiding()
  trouble.hold = Promise.reject(new Error('Down'))
  await repository.ready('u1').catch(() => {})
  const pressed = repository.hideListing('7', 'u1')
  // Cleared only after the press, so what hideListing asks for straight away still meets the
  // failure, while a later request gets through.
  trouble.hold = undefined
  expect([await pressed, await shown()]).toEqual(['done', [7]])
})

test.each([
  [404, []],
  [500, 'refused'],
])('a service that answers %i for the list has: %j', async (status, expected) => {
  // A 404 has to be read as an empty list, while a 500 must reach the caller as a rejection, which
  // the catch below turns into "refused".
  const failure = new HTTPError(new Response(null, {status}), new Request('https://a.example'), {} as never)
  const client = {get: () => ({json: () => Promise.reject(failure)})} as unknown as HttpClient
  const repository = new HideListingRepository(new ListingHideApi(client), new ListingHideDao(new NonPersistentDatabase('none')))
  expect(await repository.fetchHiddenListings('u1').catch(() => 'refused')).toEqual(expected)
})
