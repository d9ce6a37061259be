/*
 * Draws whole listing screens over stubbed services and checks what is shown before, after and
 * without an answer. `open` sets up a container and a store and returns `draw` separately, so that
 * a test can first decide how `get` will answer. The tests then wait for a text that only the full
 * listing brings. They cover opening from a card and from a link, failures and their ways out, two
 * pages at once, and the report of viewed listings.
 */
import {NavigationContext, type NavigationProp, type ParamListBase} from '@react-navigation/native'
import {act, cleanup, fireEvent, render, screen, waitFor} from '@testing-library/react'
import {createStore, Provider} from 'jotai'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {of} from 'rxjs'
import {AccountRepository} from '@/core/account/AccountRepository'
import {FintechApi} from '@/core/api/fintech/FintechApi'
import {ListingPromptApi} from '@/core/api/listing-feedback/ListingPromptApi'
import {ListingsApi} from '@/core/api/marketplace-bff/ListingsApi'
import {ShortlistApi} from '@/core/api/marketplace-bff/ShortlistApi'
import {backportRecentListingSyncSubject} from '@/core/change-streams/changeStreams'
import {type BuildProfile, buildProfileId} from '@/core/config/BuildProfile'
import {Container} from '@/core/container/Container'
import {setUpContainer} from '@/core/container/rootContainer'
import {ConnectionError, HTTPError} from '@/core/network/errors'
import {NonPersistentDatabase} from '@/core/storage/in-memory/NonPersistentDatabase'
import {LocaleRecord} from '@/core/storage/key-value/LocaleRecord'
import {listen} from '@/core/storage/testing/listen'
import {AgentRatingRepository} from '@/feature/agents/data/AgentRatingRepository'
import {readTexts} from '../sections/testing/listingOf'
import type {ListingScreenRouteParams} from '../state/params'
import {ListingScreen} from './ListingScreen'

beforeAll(() => readTexts())
beforeEach(() => jest.spyOn(console, 'warn').mockImplementation())

/**
 * The service's form of the home, with its title by language. `card` below is the flatter form
 * that a page is opened with; both have id 7, so they are the same listing.
 */
const home = {id: 7, title: {en: 'Amber Park'}, price: {formatted: 'S$ 900,000'}}
const card = {id: 7, localizedTitle: 'Amber Park', prettyPrice: 'S$ 900,000'}

/** Draws a page for each of the given parameters, as a stack does. */
function open(pages: ListingScreenRouteParams[], buildProfile: BuildProfile = 'th') {
  // The default answer. A test puts a failure before it with `mockRejectedValueOnce`, or replaces
  // it for good.
  const get = jest.fn<Promise<unknown>, unknown[]>(async () => ({data: home}))
  const container = new Container()
  container.bind(NonPersistentDatabase).toConstantValue(new NonPersistentDatabase('app'))
  container.bind(buildProfileId).toConstantValue(buildProfile)
  container.bind(LocaleRecord).toConstantValue({get: () => 'en'} as never)
  // One object serves all the services bound below, with just the methods that drawing these pages
  // calls.
  const services = {
    get,
    getListingPrompts: async () => [],
    getV1Packages: async () => ({packages: []}),
    // Nobody is signed in.
    observeCurrentUser: () => of(undefined),
  }
  for (const api of [ListingsApi, ShortlistApi, ListingPromptApi, FintechApi, AccountRepository, AgentRatingRepository])
    container.bind(api as never).toConstantValue(services as never)
  // All pages of one `open` share this store, while each screen hydrates atoms of its own inside
  // it.
  const store = createStore()
  setUpContainer(store, container)
  const goBack = jest.fn()
  const draw = () =>
    render(
      <NavigationContext
        value={
          {
            // Needed for the way back from a listing that is gone: without a page below,
            // `ListingFailure` offers a retry instead.
            canGoBack: () => true,
            isFocused: () => true,
            goBack,
            setOptions() {},
            addListener: () => () => {},
          } as unknown as NavigationProp<ParamListBase>
        }
      >
        <SafeAreaProvider initialMetrics={{frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}}}>
          <Provider store={store}>
            {pages.map((params, index) => (
              <ListingScreen key={index} route={{params}} />
            ))}
          </Provider>
        </SafeAreaProvider>
      </NavigationContext>,
    )
  return {get, draw, goBack}
}

/**
 * The card's own sections don't show this line, so finding it means that the answer has arrived
 * and been drawn.
 */
const answered = () => screen.findByText('Listing ID 7')

test('shows at once what the card knew, and the rest with the answer', async () => {
  const {draw, goBack} = open([{listing: card}])
  draw()
  // Looked up without waiting: the name has to be there from the first render.
  expect(screen.getByTestId('listingName').textContent).toBe('Amber Park')
  expect(screen.queryByText('Listing ID 7')).toBeNull()
  await answered()
  fireEvent.click(screen.getByTestId('backButton'))
  expect(goBack).toHaveBeenCalledTimes(1)
})

/**
 * The 404 is what makes this failure count as "gone" rather than as one worth trying again.
 */
const gone = new HTTPError({status: 404, headers: new Headers()} as Response, {url: '', method: 'GET'} as Request, {} as never)

test.each([
  ['a link', {id: 7}, undefined],
  ['a card', card, 'Amber Park'],
])('without a connection %s leads to what is known, and tries again when asked', async (_, listing, name) => {
  const {get, draw} = open([{listing}])
  get.mockRejectedValueOnce(new ConnectionError())
  draw()
  await screen.findByText(/problem with your connection/)
  // A link brings only the id, so there is no name to show beside the failure; a card's name
  // stays.
  expect(screen.queryByTestId('listingName')?.textContent).toBe(name)
  fireEvent.click(screen.getByText('Retry'))
  await answered()
})

test.each([
  ['a link', {id: 7}],
  ['a card', card],
])('a home that is gone can’t be asked for again: from %s the way leads back', async (_, listing) => {
  const {get, draw, goBack} = open([{listing}])
  // Fails every time, unlike the tests of a lost connection, so nothing can turn up later by
  // itself.
  get.mockRejectedValue(gone)
  draw()
  fireEvent.click(await screen.findByText('Go back'))
  expect(goBack).toHaveBeenCalledTimes(1)
  expect(screen.queryByText('Retry')).toBeNull()
})

test('loads by itself when the connection is back', async () => {
  const {get, draw} = open([{listing: card}])
  get.mockRejectedValueOnce(new ConnectionError())
  draw()
  await screen.findByText(/problem with your connection/)
  // `void` drops the boolean that `dispatchEvent` returns, so the callback hands `act` nothing.
  act(() => void window.dispatchEvent(new Event('online')))
  await answered()
  // The failed request and one more: the event starts a single new load.
  expect(get).toHaveBeenCalledTimes(2)
})

test('two pages of one listing each keep what they were opened with', async () => {
  const {get, draw} = open([{listing: card}, {listing: {id: 7}}])
  draw()
  // The first page has its name from the card, the second knows only an id and has to wait. If
  // they shared their atoms, both would show the name at once or neither would.
  expect(screen.getAllByTestId('listingName')).toHaveLength(1)
  await waitFor(() => expect(screen.getAllByTestId('listingName')).toHaveLength(2))
  // One request serves both pages.
  expect(get).toHaveBeenCalledTimes(1)
})

test('only the second app is told which listings were viewed', async () => {
  // Listens across both rounds of the loop, so the single entry expected at the end also proves
  // that the first profile sent nothing.
  const viewed = listen(backportRecentListingSyncSubject)
  // The timestamp is in seconds: 1,800,000,000 is 15 January 2027, 08:00 UTC, which is expected
  // below as an ISO date.
  const auctioned = {...home, listingType: {code: 'SALE', subTypeCode: 'AUC'}, dates: {auction: {timestamp: 1_800_000_000}}}
  for (const profile of ['my', 'kvt'] as const) {
    const {get, draw} = open([{listing: card}], profile)
    get.mockResolvedValue({data: auctioned})
    draw()
    await answered()
    // Takes the first page down before the second is drawn; with both there, `findByText` would
    // find the text twice and fail.
    cleanup()
  }
  const attributes = expect.objectContaining({auctionDate: '2027-01-15T08:00:00.000Z'})
  expect(viewed).toEqual([expect.objectContaining({id: '7', locationTitle: 'Amber Park', attributes})])
})
