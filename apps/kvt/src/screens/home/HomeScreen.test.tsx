/*
 * Renders the home screen inside the app's test harness and checks what a person sees or which
 * screens get opened. Requests stay pending by default, so a test that needs data or a failure
 * sets the answer itself. Stored flags decide whether a start counts as the first one, which is
 * why storage is emptied before each test and filled before rendering.
 */
import {act, fireEvent, screen} from '@testing-library/react'
import {firstScreenIsUp} from '@/core/first-screen/firstScreen'
import {ConnectionError} from '@/core/network/errors'
import {asyncStorage} from '@/platform/async-storage'
import {connectivity} from '@/platform/connectivity'
import {graphql} from '@kvt/base/graphql'
import {Tokens} from '@kvt/base/Tokens'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import {withChoice} from '@kvt/search/FiltersModel'
import {searchMembers} from '@kvt/search/RecentSearches'
import {newSearch} from '@kvt/search/Search'
import {WelcomeScreen} from '../welcome/WelcomeScreen'
import {HomeScreen} from './HomeScreen'

// The rest of the module stays real. The promise never settles, so sections neither fill nor fail
// behind a test's back.
jest.mock('@kvt/base/graphql', () => ({...jest.requireActual('@kvt/base/graphql'), graphql: jest.fn(() => new Promise(() => {}))}))

/**
 * Waits for the page itself: until the person is welcomed the screen draws an empty view without
 * this heading.
 */
const heading = () => screen.findByRole('heading', {name: 'Where would you like to live?'})

beforeEach(async () => {
  for (const key of asyncStorage.keysNow()) await asyncStorage.removeItem(key)
  firstScreenIsUp()
})

test('the first start begins with a welcome and an introduction, later ones don’t', async () => {
  const {unmount} = renderInApp({Home: HomeScreen, Welcome: WelcomeScreen})
  fireEvent.click(await screen.findByRole('button', {name: 'Skip'}))
  await heading()
  expect(await screen.findByText('Search the way you think')).toBeTruthy()
  unmount()
  // Storage is not emptied between the two renders, so this one counts as a later start.
  renderInApp({Home: HomeScreen, Welcome: WelcomeScreen})
  await heading()
  // `queryByRole` looks once and doesn't wait, so the heading has to be there first for the
  // absence to mean anything.
  expect(screen.queryByRole('button', {name: 'Skip'})).toBeNull()
})

test('nobody who is logged in is asked to log in first', async () => {
  // Storage is empty here as on a first start, so it is the login alone that keeps other screens
  // from being opened.
  const isLoggedIn = jest.spyOn(Tokens, 'hasValue').mockReturnValue(true)
  const {opened} = renderInApp({Home: HomeScreen})
  await heading()
  expect(opened()).toEqual([])
  isLoggedIn.mockRestore()
})

test('an earlier search goes on as it was', async () => {
  await asyncStorage.setItem('@storage:isWelcomeShown', 'true')
  await asyncStorage.setItem('@storage:onBoarding:version', '2')
  const store = searchMembers.newStore()
  const search = {...newSearch('rent'), filters: withChoice(newSearch('rent').filters, {priceRange: {max: 2000}})}
  store.recentSearches.insert(search)
  const {opened} = renderInApp({Home: HomeScreen}, {store})
  // A pattern rather than the full name, because the card's link holds the summary's label as well
  // as its title.
  fireEvent.click(await screen.findByRole('link', {name: /All of Malaysia/}))
  expect(opened()).toEqual([expect.objectContaining({name: 'SearchResults', params: {search}})])
})

test('what could not be loaded without a connection comes when it is back', async () => {
  await asyncStorage.setItem('@storage:isWelcomeShown', 'true')
  await asyncStorage.setItem('@storage:onBoarding:version', '2')
  // The spy still calls the real `subscribe` and records the callbacks. It must be in place before
  // rendering, or the subscriptions made then would be missed.
  const listen = jest.spyOn(connectivity, 'subscribe')
  const isOffline = jest.mocked(graphql).mockRejectedValue(new ConnectionError())
  renderInApp({Home: HomeScreen})
  await screen.findByText('No internet connection')
  const places = [{locationType: 'city', items: [{id: 'A1', title: 'Petaling'}]}]
  // The answer changes before the connection returns; otherwise the reload would be refused again.
  isOffline.mockResolvedValue({locationRecommendations: {type: 'popular', recommendations: places}})
  // Tells each recorded listener of the connection; the feed, marked incomplete by the failure,
  // then runs its reloads again.
  act(() => listen.mock.calls.forEach(([hear]) => hear({isConnected: true, isInternetReachable: true, type: 'wifi'})))
  expect(await screen.findByRole('link', {name: 'Petaling'})).toBeTruthy()
})
