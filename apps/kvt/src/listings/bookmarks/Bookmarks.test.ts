import {when} from 'mobx'
import {login} from '@/core/account/login'
import {eventually} from '@/core/async/testing/eventually'
import {asyncStorage} from '@/platform/async-storage'
import {storeReview} from '@/platform/store-review'
// What counts is what the service keeps.
// oxlint-disable-next-line no-restricted-imports
import {createSandbox} from '@/sandbox/server'
import {messages} from '@kvt/kit/messages'
import {newSearch} from '@kvt/search/Search'
import {Authenticator} from '@kvt/user/Authenticator'
import {userMembers} from '@kvt/user/useUser'
import {searchListings} from '../searchListings'
import {bookmarkMembers} from './Bookmarks'

jest.mock('@/core/network/askAgain', () => ({askAgain: () => jest.requireActual('rxjs').timer(20)}))

let sandbox: Awaited<ReturnType<typeof createSandbox>>
const steer = (settings: object) => sandbox.request('/sandbox/switches', {method: 'POST', body: JSON.stringify(settings)})

beforeEach(async () => {
  sandbox = await createSandbox({inMemory: true})
  globalThis.fetch = async (input, init) => sandbox.fetch(new Request(input, init))
})
afterEach(() => login.end())

async function signedIn() {
  const store = bookmarkMembers.newStore()
  const {user, authenticator} = userMembers.of(store)
  await user.signIn(authenticator.emailLogin('demo@zorvani.example', 'welcome-home'))
  const {bookmarks} = store
  await bookmarks.list.start()
  await when(() => user.account !== undefined)
  const {items} = await searchListings(newSearch('buy'), {lsotEnabled: true, pageSize: 3})
  return {user, bookmarks, homes: items!, again: () => bookmarkMembers.newStore().bookmarks}
}

test('a star shows at once; the last press counts, however slow the service is', async () => {
  const {bookmarks, homes, again} = await signedIn()
  const [home, other] = homes
  await steer({slow: 20, slowServices: ['graphql']})
  const pressed = [bookmarks.toggle(home), bookmarks.toggle(home), bookmarks.toggle(home), bookmarks.toggle(other), bookmarks.toggle(other)]
  expect([bookmarks.has(home.id), bookmarks.has(other.id)]).toEqual([true, false])
  expect(bookmarks.listings.map(({id}) => id)).toEqual([home.id])
  expect(await Promise.all(pressed)).toEqual([true, true, true, true, true])
  const later = again()
  await eventually(() => expect(later.has(home.id)).toBe(true))
  expect(later.has(other.id)).toBe(false)
})

test('stars that an earlier version couldn’t send wait until the service takes them, also in a run that began without it', async () => {
  const {bookmarks, homes, again} = await signedIn()
  const [dropped, kept] = homes
  await bookmarks.toggle(dropped)
  await asyncStorage.setItem('unsent-shortlist-marks', JSON.stringify({[dropped.id]: false, [kept.id]: true}))
  await steer({failing: ['graphql']})
  const later = again()
  await eventually(() => expect(later['ids'].failure).toBe('failed'))

  const {fetch} = globalThis
  const cut = jest.fn()
  globalThis.fetch = async (input, init) => {
    const request = new Request(input, init)
    if (!(await request.clone().text()).includes('addViewerBookmark')) return fetch(request)
    cut()
    return new Response('Busy', {status: 503})
  }
  await steer({failing: []})
  await eventually(() => expect(cut.mock.calls.length).toBeGreaterThan(1))
  globalThis.fetch = fetch
  await eventually(() => expect(asyncStorage.getItemNow('unsent-shortlist-marks')).toBeNull())
  expect([later.has(dropped.id), later.has(kept.id)]).toEqual([false, true])
})

test('an answer without kept homes ends the search for stars, and is a failure of the list', async () => {
  const {again} = await signedIn()
  globalThis.fetch = async () => Response.json({data: {}})
  const later = again()
  await eventually(() => expect(later['ids'].result.status).toBe('success'))
  await later.list.start()
  expect(later.list.failure).toBe('failed')
})

test('a list that was asked for before a star was pressed doesn’t put it out', async () => {
  const {bookmarks, homes} = await signedIn()
  await steer({slow: 20, slowServices: ['graphql']})
  const late = bookmarks.list.again()
  await steer({slow: 0})
  await bookmarks.toggle(homes[0])
  await late
  expect([bookmarks.has(homes[0].id), bookmarks.listings.length]).toEqual([true, 1])
})

test('all are listed, however many there are, also when the stars could not be had before', async () => {
  const {bookmarks} = await signedIn()
  const {items} = await searchListings(newSearch('rent'), {lsotEnabled: true, pageSize: 301})
  await Promise.all(items!.map(home => bookmarks.toggle(home)))
  await steer({failing: ['graphql']})
  const {bookmarks: later} = bookmarkMembers.newStore()
  await eventually(() => expect(later['ids'].failure).toBe('failed'))
  await steer({failing: []})
  await later.list.start()
  expect(new Set(later.listings.map(({id}) => id))).toEqual(new Set(items!.map(({id}) => id)))
})

test('the third home that is saved on a device brings the question for a review, once', async () => {
  const ask = jest.spyOn(storeReview, 'ask')
  await asyncStorage.removeItem('@storage:inAppRating:starredListingCounter')
  const {bookmarks, homes} = await signedIn()
  for (const home of [homes[0], homes[1], homes[1]]) await bookmarks.toggle(home)
  expect(ask).not.toHaveBeenCalled()
  for (const home of [homes[1], homes[2]]) await bookmarks.toggle(home)
  expect(ask).toHaveBeenCalledTimes(1)
})

test('a star that the service refuses turns back, and says so', async () => {
  const {bookmarks, homes} = await signedIn()
  await steer({failing: ['graphql']})
  const taken = bookmarks.press(homes[0])
  expect(bookmarks.has(homes[0].id)).toBe(true)
  expect(await taken).toBe(false)
  expect([bookmarks.has(homes[0].id), bookmarks.listings]).toEqual([false, []])
  expect(messages.shown?.title).toBe('We couldn’t save this listing')
})

test('a star whose answer got lost stays where the service has it', async () => {
  const {bookmarks, homes} = await signedIn()
  const fetch = globalThis.fetch
  globalThis.fetch = async (input, init) => {
    globalThis.fetch = fetch
    await fetch(input, init)
    return new Response('Bad gateway', {status: 502})
  }
  expect(await bookmarks.press(homes[0])).toBe(true)
  expect(bookmarks.has(homes[0].id)).toBe(true)
})

test('a star of the next user isn’t lost to one that was on its way before, of which they hear nothing', async () => {
  const {bookmarks, homes, user} = await signedIn()
  const {shown} = messages
  await steer({slow: 50, slowServices: ['graphql']})
  const late = bookmarks.press(homes[0])
  await user.signIn(new Authenticator().socialLogin('google:mei@zorvani.example', 'GOOGLE'))
  const own = bookmarks.toggle(homes[0])
  expect(await late).toBe(false)
  expect([await own, bookmarks.has(homes[0].id)]).toEqual([true, true])
  expect(messages.shown).toBe(shown)
})

test('nothing of it is left after the sign-out', async () => {
  const {bookmarks, homes} = await signedIn()
  await bookmarks.toggle(homes[0])
  await login.end()
  expect([bookmarks.has(homes[0].id), bookmarks.listings]).toEqual([false, []])
})
