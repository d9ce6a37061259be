/*
 * Plays the bookmark button against the view model of a store whose network calls are mocked. The
 * service in `openBookmark` keeps its own searches, and a test can make it refuse requests or lose
 * answers midway. The tests sign in, press the button or call the view model, and compare what the
 * service was sent with what the list shows. The import of `fake-indexeddb` comes first, so that
 * there is an IndexedDB when the modules after it load.
 */
import 'fake-indexeddb/auto'
import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import {runInAction} from 'mobx'
import {login} from '@/core/account/login'
import {offerRoutes} from '@/core/navigation/offeredRoutes'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {noNetworkError} from '@/core/older/network/errorRecords'
import {AutoSuggestionItem} from '@zv/criteria/AutoSuggestionItem'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {SuggestionObjectType} from '@zv/criteria/SuggestionObjectType'
import {Toast, toastStore} from '@zv/kit/overlays/toast/Toast'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {navigationTexts} from '@zv/navigation/texts/navigationTexts'
import {searchOptionsTexts} from '../options/texts/searchOptionsTexts'
import {searchMembers} from '../searchMembers'
import {type SavedSearch, savedSearchOf} from './savedSearch'
import {SaveSearchButton} from './SaveSearchButton'
import {savedSearchTexts} from './texts/savedSearchTexts'

/**
 * Searches made here differ in their bedrooms alone, so these decide whether two are the same.
 */
const flats = (beds: string[]) => new SearchCriteria({...SearchCriteria.newResidential(), beds})
/**
 * One that the service holds already. It counts as the bookmark's search when the beds are ['3'],
 * whatever its id and name.
 */
const kept = (id: number, beds: string[]): SavedSearch => ({
  ...savedSearchOf(flats(beds)),
  saveSearchId: String(id),
  alertName: `No. ${id}`,
})

/**
 * Thrown after the change was stored, so the app hears of a failure although the work is done.
 */
const serverError = {message: 'Bad gateway', code: 'ERR_BAD_RESPONSE', status: 502}
/**
 * Real time in which a request is on its way, so that presses, refreshes and a logout can fall
 * into it.
 */
const pause = () => new Promise(resolve => setTimeout(resolve, 10))

/** The bookmark of a search for three bedrooms, before a service that keeps some searches. */
async function openBookmark(searches: SavedSearch[] = []) {
  const store = searchMembers.newStore()
  // The mocks look at this object on each request, so a test can turn a flag or read the searches
  // at any moment.
  const service = {searches, sent: [] as object[], isRefusing: false, losesAnswers: false}
  // Serves post and patch alike: a body with a known id changes that search, and one without an id
  // makes a new one.
  const write = async ({data}: {data: any}) => {
    // Comes before anything is noted, so a refused request shows neither in `sent` nor in
    // `searches`.
    if (service.isRefusing) throw noNetworkError
    service.sent.push(data)
    // Read before the pause, so that two requests on their way keep their own numbers and become
    // 'new-1' and 'new-2'.
    const {length} = service.sent
    await pause()
    const {isPatch: _, ...change} = data
    const known = service.searches.find(({saveSearchId}) => saveSearchId === data.saveSearchId)
    const search = {...known, ...change, saveSearchId: known?.saveSearchId ?? `new-${length}`}
    // What was changed goes to the front, and the status 'DEL' takes it out again.
    service.searches = [search, ...service.searches.filter(one => one !== known)].filter(({status}) => status !== 'DEL')
    if (service.losesAnswers) throw serverError
    return {data: {data: search}, status: 200}
  }
  jest.spyOn(store.networkService, 'get').mockImplementation(async () => {
    // Taken before the pause, so the answer may be out of date when it arrives, as a real one may.
    const {searches: data} = service
    await pause()
    return {data: {data}, status: 200} as never
  })
  jest.spyOn(store.networkService, 'post').mockImplementation(write as never)
  jest.spyOn(store.networkService, 'patch').mockImplementation(write as never)
  // A fixed label, so that whole names can be compared.
  jest.spyOn(store.referenceDataService, 'getPropertyGroupLabel').mockResolvedValue('Homes')
  // Buttons and toasts are looked for by their words, which therefore have to be there before
  // anything is rendered.
  await Promise.all([savedSearchTexts.load(), searchOptionsTexts.load(), navigationTexts.load()])
  const searchCriteria = flats(['3'])
  const app = await renderInApp(<SaveSearchButton searchCriteria={searchCriteria} />, {store})
  return {...app, store, service, searchCriteria, list: store.savedSearchViewModel}
}

const signIn = () => act(() => login.keep({accessToken: 'a', refreshToken: 'r'}, 'u1'))
/**
 * The button is looked up once and all presses fall into one `act`, as when somebody taps twice in
 * quick succession.
 */
async function press(name: string, times = 1) {
  const button = await screen.findByRole('button', {name})
  await act(async () => {
    for (let press = 0; press < times; press++) fireEvent.click(button)
  })
}
/**
 * A toast on its way out doesn't count. A plain text matches as a part of the message, a pattern
 * with `^` from its beginning.
 */
const message = (text: string | RegExp) =>
  waitFor(() => expect(toastStore.get()).toMatchObject({isLeaving: false, toast: {props: {message: expect.stringMatching(text)}}}))

beforeEach(async () => {
  // Toast and login live outside the store, and would otherwise pass from one test to the next.
  Toast.hide()
  await login.end()
  offerRoutes([SHARED_ROUTES.LOGIN_STACK_NAVIGATOR])
})

// A row has the end of the title, what the service holds, how many requests are expected, and the
// message.
test.each([
  ['is saved once', [], 1, /^Search saved/],
  ['stays saved when the account held it before', [kept(1, ['3'])], 0, 'already saved this search'],
])('the search of a guest who signs in %s', async (_, searches, requests, word) => {
  const {opened, service} = await openBookmark(searches)
  await press('Save this search')
  const [{params}] = opened() as any[]
  // The press of a guest opens the login and sends nothing yet.
  expect([params.productSource, service.sent]).toEqual(['SaveSearch', []])
  signIn()
  // Keeping the account isn't enough: the save goes on when the handler that went along to the
  // login is called.
  await act(async () => params.handlers.onSuccessLogin('otp'))
  await message(word)
  await screen.findByRole('button', {name: 'Remove from saved searches'})
  // The button ends up the same in both rows, so it takes the count to tell a second save from
  // none.
  expect(service.sent).toHaveLength(requests)
})

test('it is saved at once, however often somebody presses, and not any more when the service refuses', async () => {
  signIn()
  const {service, list} = await openBookmark()
  service.isRefusing = true
  await press('Save this search')
  await message('couldn’t update')
  await screen.findByRole('button', {name: 'Save this search'})

  service.isRefusing = false
  // Both presses come before the service can answer, and still just one request may go out.
  await press('Save this search', 2)
  await message(/^Search saved/)
  expect(service.sent).toEqual([
    expect.objectContaining({alertName: 'Anywhere in Singapore · Homes', searchParams: expect.objectContaining({beds: [3]})}),
  ])
  // One entry means that the answer took the place of the draft and didn't come on top of it.
  expect(list.data).toHaveLength(1)
})

// A name has 50 characters at most. ' · All Residential' takes 18, which leaves 32 for the place:
// 31 of the long district and the ellipsis. With ' + 1 more', 9 characters fewer are left, so 22
// and the ellipsis fit.
test.each([
  [
    'an area with all that it lies in',
    SuggestionObjectType.State,
    'Mont Kiara, Kuala Lumpur City Centre, Kuala Lumpur',
    'Mont Kiara · All Residential',
  ],
  [
    'a long district',
    SuggestionObjectType.District,
    'D10 Tanglin / Holland / Bukit Timah',
    'D10 Tanglin / Holland / Bukit T… · All Residential',
  ],
  [
    'several',
    SuggestionObjectType.OstrelDistrict,
    'D10 Tanglin / Holland, D09 Orchard / River Valley',
    'D09 Orchard / River Va… + 1 more · All Residential',
  ],
])('its name has room for what is searched for: %s', async (_, objectType, displayText, name) => {
  signIn()
  const {service, store} = await openBookmark()
  // Longer than 'Homes', to make the room scarce. It comes after `openBookmark`, which sets a
  // label of its own.
  jest.spyOn(store.referenceDataService, 'getPropertyGroupLabel').mockResolvedValue('All Residential')
  const criteria = flats(['3'])
  criteria.setAutoSuggestionItem(new AutoSuggestionItem({objectType, objectId: '1', displayText}))
  // Called directly, since the button on the screen belongs to other criteria.
  await act(() => store.savedSearchViewModel.save(criteria))
  expect(service.sent).toEqual([expect.objectContaining({alertName: name})])
})

test('a search whose answer got lost is saved, and isn’t taken off by who is told to try again', async () => {
  signIn()
  const {service} = await openBookmark()
  // The search is stored, and then the request fails. The view model loads the list again, finds
  // the search in it and takes the save as done.
  service.losesAnswers = true
  await press('Save this search')
  await message(/^Search saved/)
  await act(pause)
  await press('Remove from saved searches')
  await message(/removed/)
  // The removal reached the service's own search, so the list had its id by then and not that of
  // the draft.
  expect(service.searches).toEqual([])
})

test('a search stays saved when “Save” is pressed before the list has come', async () => {
  signIn()
  const {service} = await openBookmark([kept(1, ['3'])])
  // Pressed without waiting, while the list is on its way and the button can't know yet that the
  // search is kept.
  fireEvent.click(screen.getByRole('button', {name: 'Save this search'}))
  await message('already saved this search')
  expect(service.sent).toEqual([])
})

test('a search that is changed on the way to the service is saved as it was, and the changed one beside it', async () => {
  signIn()
  const {service, list, searchCriteria} = await openBookmark()
  await press('Save this search')
  // The same object is changed in place, so the first request must not read its beds from it
  // later.
  act(() => runInAction(() => void (searchCriteria.beds = ['4'])))
  await press('Save this search')
  await waitFor(() => expect(service.sent).toHaveLength(2))
  expect(service.sent).toMatchObject([{searchParams: {beds: [3]}}, {searchParams: {beds: [4]}}])
  // Each draft is put at the top and replaced where it stands, so the later search is first.
  await waitFor(() => expect(list.data.map(({saveSearchId}) => saveSearchId)).toEqual(['new-2', 'new-1']))
})

test('a search taken off by mistake comes back as it was, where it was', async () => {
  signIn()
  // The bookmark's search stands in the middle and is switched off, so that a wrong place or a
  // wrong status would show.
  const {service, list} = await openBookmark([kept(1, ['1']), {...kept(2, ['3']), status: 'INACT'}, kept(3, ['2'])])
  await press('Remove from saved searches')
  await message('“No. 2” removed')
  expect(list.data.map(({saveSearchId}) => saveSearchId)).toEqual(['1', '3'])
  const {actionButton} = toastStore.get()!.toast.props as any
  await act(async () => actionButton.onPress())
  // To restore is to send the former status, here 'INACT' and not simply 'ACT'.
  expect(service.sent.at(-1)).toMatchObject({saveSearchId: '2', status: 'INACT'})
  // The place is the one that the view model noted when it removed the search.
  expect(list.data.map(({saveSearchId}) => saveSearchId)).toEqual(['1', '2', '3'])
})

test('a search without most of its fields is read, and one that can’t be read doesn’t hide the others', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  signIn()
  // Most fields are null here, which the type of a saved search doesn't announce.
  const bare = {
    saveSearchId: '1',
    status: 'ACT',
    alertName: null,
    searchParams: null,
    mobileParams: {locationLabel: null, locationType: null},
  }
  const {list} = await openBookmark([bare, null, kept(3, ['3'])] as never)
  // The button can say this only if the third search was read, the one after the null.
  await screen.findByRole('button', {name: 'Remove from saved searches'})
  // Two labels for three entries: the null is gone, and neither of the others names a place.
  expect(list.data.map(search => list.criteriaOf(search).getLocationLabel())).toEqual(['', ''])
})

test('an eleventh search asks to make room', async () => {
  signIn()
  // Ten searches for one bedroom, none of them the bookmark's, so the press does ask for an
  // eleventh.
  const {opened, service} = await openBookmark(Array.from({length: 10}, (_, index) => kept(index, ['1'])))
  await press('Save this search')
  // The first press sends nothing and leads to this button, which opens the list where room can be
  // made.
  await press('Saved searches')
  expect([opened()[0].name, service.sent]).toEqual(['MY_SAVED_SEARCHES_SCREEN', []])
})

test('a list that was on its way doesn’t bring back what is removed', async () => {
  signIn()
  const {list} = await openBookmark([kept(1, ['3'])])
  await screen.findByRole('button', {name: 'Remove from saved searches'})
  await act(async () => {
    const refresh = list.refresh()
    // Lets the refresh get under way before the removal. The view model then notices that there
    // was a change meanwhile, and asks for the list again.
    await Promise.resolve()
    await Promise.all([refresh, list.remove(list.data[0])])
  })
  expect(list.data).toEqual([])
})

test('a search that couldn’t be removed before its user left is nothing to the next', async () => {
  signIn()
  const {service, list} = await openBookmark([kept(1, ['3'])])
  await screen.findByRole('button', {name: 'Remove from saved searches'})
  service.isRefusing = true
  await act(async () => {
    const removal = list.remove(list.data[0])
    // The user leaves while the refusal is on its way. `reset` forgets the noted places, and
    // without one `remove` puts nothing back.
    await Promise.all([removal, login.end()])
  })
  expect(list.data).toEqual([])
})

test('a new name or a switch that the service refuses is taken back', async () => {
  signIn()
  const {service, list} = await openBookmark([kept(1, ['3'])])
  await screen.findByRole('button', {name: 'Remove from saved searches'})
  service.isRefusing = true
  await act(async () => {
    // Not awaited, so that the next line sees the change before the service has answered.
    void list.change(list.data[0], {alertName: 'Home', status: 'INACT'})
    expect(list.data[0]).toMatchObject({alertName: 'Home', status: 'INACT'})
  })
  expect(list.data[0]).toMatchObject({alertName: 'No. 1', status: 'ACT'})
})
