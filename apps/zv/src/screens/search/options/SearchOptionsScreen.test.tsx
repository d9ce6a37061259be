/*
 * Drives the search entry screen by typing, keys and presses, inside a navigator whose home and
 * results screens are plain texts. `openSearch` makes a new store, replaces the listing and
 * suggestion requests, and resets the navigator to the routes that a test needs; the helpers it
 * returns act on the field and answer the pending request. Outcomes are read from the text that
 * `Results` draws from its criteria and from the route names that `open` takes from the root
 * state.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import {runInAction} from 'mobx'
import {Text} from 'react-native'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {createStack} from '@/core/navigation/stack/createStack'
import {Result} from '@/core/older/network/OlderResult'
import type {AuthUser} from '@zv/base/account/AuthUser'
import {ROUTES} from '@zv/base/routes/routes'
import {AutoSuggestionItem} from '@zv/criteria/AutoSuggestionItem'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {toastStore} from '@zv/kit/overlays/toast/Toast'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {TopLevelNavigationService} from '@zv/navigation/TopLevelNavigationService'
import {homeTexts} from '@zv/screens/home/texts/homeTexts'
import {searchMembers} from '../searchMembers'
import {loadSearchOptionsScreen, SearchOptionsScreen} from './SearchOptionsScreen'

const {navigationRef, commonActions, dispatch} = TopLevelNavigationService
const mockPosition = jest.fn()
jest.mock('@/platform/permissions', () => ({PermissionType: {}, requestPermission: async () => true}))
jest.mock('@/platform/location', () => ({geolocation: {currentPosition: () => mockPosition()}}))

const Inner = createStack()

const Home = () => <Text>Home</Text>
/**
 * The screen reads its criteria from its own route, so the params of the outer route are handed
 * down as the initial ones of the inner route.
 */
const OptionsStack = ({route}: ScreenProps<'SEARCH_OPTIONS_STACK'>) => (
  <Inner.Navigator screenOptions={{headerShown: false}}>
    <Inner.Screen name={ROUTES.SEARCH_OPTIONS_SCREEN} component={SearchOptionsScreen as never} initialParams={route.params} />
  </Inner.Navigator>
)
/**
 * Shows the place that reached the results, or "the market" when the criteria have none, so a test
 * can tell a kept place from a dropped one.
 */
const Results = ({route: {params}}: ScreenProps<'SEARCH_RESULT'>) => (
  <Text>{`Homes in ${(params.searchCriteria as SearchCriteria).getLocationLabel() || 'the market'}`}</Text>
)

/** The screen among those that it lies between. Suggestions come when they are sent. */
async function openSearch(params: object, below: string[] = [ROUTES.HOME]) {
  // The texts have to be there before the first render, because the field is looked up right after
  // the reset without waiting.
  await Promise.all([loadSearchOptionsScreen(), homeTexts.load()])
  const store = searchMembers.newStore()
  store.recentSearchesLocalRepository.clear()
  // This promise stays pending, so a test passes only if the results open without waiting for the
  // listings.
  jest.spyOn(store.listingsRepository, 'fetchListings').mockReturnValue(new Promise(() => {}))
  // Holds the resolver of the latest request. Each new text overwrites it, so older requests stay
  // unanswered, and `suggest` works only after something was typed.
  let send: (result: unknown) => void
  jest
    .spyOn(store.searchOptionsRepository, 'fetchSearchSuggestions')
    .mockImplementation(() => new Promise(resolve => (send = resolve as never)))
  const screens = {HOME: Home, SEARCH_RESULT_HOME_STACK: Results, SEARCH_RESULT: Results, NEW_HOMES_SCREEN: Results}
  await renderInApp({...screens, SEARCH_OPTIONS_STACK: OptionsStack}, {store})
  // The routes below get the same params as well, since a results screen among them draws its text
  // from `searchCriteria`.
  const routes = [...below, ROUTES.SEARCH_OPTIONS_STACK].map(name => ({name, params}))
  act(() => dispatch(commonActions.reset({index: routes.length - 1, routes})))
  const field = screen.getByRole('combobox')
  return {
    store,
    field,
    type: (value: string) => fireEvent.change(field, {target: {value}}),
    press: (key: string) => fireEvent.keyDown(field, {key}),
    // The name serves as id and as label. The async `act` lets the promise chain behind the answer
    // finish before the test goes on.
    suggest: (...names: string[]) =>
      act(async () =>
        send(
          new Result(
            true,
            names.map(name => ({objectType: 'DISTRICT', objectId: name, displayText: name, displayType: 'District'})),
            200,
          ),
        ),
      ),
  }
}

const newSearch = () => ({searchCriteria: SearchCriteria.newResidential(), startNewSearch: true})
const open = () => navigationRef.getRootState()!.routes.map(({name}) => name)

test('the submit key takes the first place that was found, or another one chosen by arrow key', async () => {
  const {field, type, press, suggest} = await openSearch(newSearch())
  expect(document.activeElement).toBe(field)
  type('or')
  await suggest('Orchard', 'Orlando', 'Oriole')
  // Row 0 is marked as soon as places are found. The presses lead to 1, to 2, stay at 2 on the
  // last row, and go back to 1, which is Orlando.
  press('ArrowDown')
  press('ArrowDown')
  press('ArrowDown')
  press('ArrowUp')
  press('Enter')
  await screen.findByText('Homes in Orlando')
  expect(open()).toEqual([ROUTES.HOME, ROUTES.SEARCH_RESULT_HOME_STACK])
})

test('words that are sent before their places were found are searched as they are', async () => {
  const {type, press, suggest} = await openSearch(newSearch())
  type('or')
  await suggest('Orchard')
  type('oriole tower')
  // The older list stays on view while the new request runs, yet Enter must not take Orchard from
  // it.
  expect(screen.getByRole('option', {name: /Orchard/})).toBeTruthy()
  press('Enter')
  await screen.findByText('Homes in oriole tower')
})

test('results are asked for before their screen is drawn, and once however often the button is pressed', async () => {
  const {store, press} = await openSearch(newSearch())
  press('Enter')
  press('Enter')
  // Lets pending promises run without waiting for the next screen: the listings are already
  // requested while the options are still the top route.
  await act(async () => {})
  expect(store.listingsRepository.fetchListings).toHaveBeenCalledTimes(1)
  expect(open()).toEqual([ROUTES.HOME, ROUTES.SEARCH_OPTIONS_STACK])
  await screen.findByText('Homes in the market')
  expect(open()).toEqual([ROUTES.HOME, ROUTES.SEARCH_RESULT_HOME_STACK])
})

test('who wants to rent may go on at once', async () => {
  await openSearch(newSearch())
  fireEvent.click(screen.getByText('Rent'))
  fireEvent.click(screen.getByText('Anywhere in Singapore'))
  await screen.findByText('Homes in the market')
  // The tab changes only the filter option of the view model, so this checks that the choice was
  // carried into the criteria on the way to the results.
  const {searchCriteria} = navigationRef.getCurrentRoute()!.params as {searchCriteria: SearchCriteria}
  expect(searchCriteria.getListingType()).toBe('rent')
})

test('the search below goes on as it was until another one is started', async () => {
  const searchCriteria = SearchCriteria.newResidential()
  searchCriteria.setAutoSuggestionItem(AutoSuggestionItem.fromProperty(4, 'The Reef'))
  const overResults = {searchCriteria, originPage: AnalyticOrigin.ListingSearch}
  const {field, type, press} = await openSearch(overResults, [ROUTES.HOME, ROUTES.SEARCH_RESULT])
  expect(field).toHaveProperty('value', 'The Reef')
  // Both edits stay in the view model; the criteria shared with the results below keep The Reef
  // until a search starts.
  type('The Reefs')
  type('')
  expect(searchCriteria.getLocationLabel()).toBe('The Reef')

  // Emptying the field counts as an edit, so Enter searches without a place. Had nothing been
  // edited, it would have gone on with The Reef.
  press('Enter')
  await screen.findByText('Homes in the market')
  expect(open()).toEqual([ROUTES.HOME, ROUTES.SEARCH_RESULT])
})

test('new launches are looked for in a place that is typed, also after the old one was cleared from a copy of their search', async () => {
  const {type, press} = await openSearch({searchCriteria: SearchCriteria.forNewLaunches(), isNHL: true}, [
    ROUTES.HOME,
    ROUTES.NEW_HOMES_SCREEN,
  ])
  type('Lentor')
  // No suggestions were sent, so Lentor is searched as free text, and the search returns to the
  // new homes screen below instead of adding another route.
  press('Enter')
  await screen.findByText('Homes in Lentor')
  expect(open()).toEqual([ROUTES.HOME, ROUTES.NEW_HOMES_SCREEN])
})

test('an earlier search over the whole market leaves the chosen place', async () => {
  const searchCriteria = SearchCriteria.newResidential()
  const {store} = await openSearch({searchCriteria, startNewSearch: true})
  // Set after the screen has opened, so the field stays empty and the recent searches remain on
  // view in place of suggestions.
  searchCriteria.setAutoSuggestionItem(AutoSuggestionItem.fromProperty(4, 'The Reef'))
  // This search has a price but no location. Taking it over has to remove The Reef too, which is
  // why the results then name the whole market.
  act(() => store.recentSearchesLocalRepository.addRecentSearches(new SearchCriteria({listing_type: 'sale', maxprice: 900_000})))
  fireEvent.click(screen.getByText('Max S$ 900K'))
  await screen.findByText('Homes in the market')
})

/**
 * An address answer with just the parts needed here: the text that becomes the label of the place,
 * and the country that decides whether it counts.
 */
const inCountry = (short_name: string) => ({
  results: [{formatted_address: '5 Marina Way', address_components: [{short_name, types: ['country', 'political']}]}],
})

// Each row gives the title, the answer to the address lookup, the text typed while the position is
// awaited, and the messages expected in the end.
test.each([
  ['leads to the homes around', inCountry('SG'), '', ['Homes in 5 Marina Way']],
  ['leads nowhere once something is typed', inCountry('SG'), 'or', []],
  ['in another country is no place to look for homes', inCountry('MY'), '', [/^You’re outside Singapore/]],
  ['far from any address is none either', {results: []}, '', [/^You’re outside Singapore/]],
])('the position of the user %s', async (_, address, typed, results) => {
  const {store, type} = await openSearch(newSearch())
  // Suggestions are mocked on their repository, so this answer serves the address lookup and not
  // the typing.
  jest.spyOn(store.networkService, 'get').mockResolvedValue({data: address, status: 200} as never)
  // The position is held back until `find` is called, which leaves room to type between the press
  // and the answer.
  let find: (position: object) => void
  mockPosition.mockReset().mockReturnValue(new Promise(resolve => (find = resolve)))

  fireEvent.click(screen.getByText('Use current location'))
  await waitFor(() => expect(mockPosition).toHaveBeenCalled())
  // An empty value equals what the field already holds and changes nothing; only the row with "or"
  // edits the text.
  type(typed)
  await act(async () => find({latitude: 1.3, longitude: 103.8}))
  // One row expects no message at all, so there is nothing to wait for. A timer turn lets the
  // remaining promises settle before the screen is read.
  await act(() => new Promise(resolve => setTimeout(resolve)))
  const shown = screen.queryAllByText(/^Homes in|^You’re outside/).map(({textContent}) => textContent)
  expect(shown).toEqual(results.map(text => (typeof text === 'string' ? text : expect.stringMatching(text))))
})

test('recent searches of places with one name say which is which', async () => {
  const {store} = await openSearch(newSearch())
  const search = (objectId: string, displayType: string) => {
    const criteria = SearchCriteria.newResidential()
    criteria.setAutoSuggestionItem(new AutoSuggestionItem({objectType: 'DISTRICT', objectId, displayText: 'Tampines', displayType}))
    store.recentSearchesLocalRepository.addRecentSearches(criteria)
  }
  // Same name but different ids, so both are kept. The one added last is listed first.
  act(() => (search('N1801', 'Area'), search('TAP', 'HDB Estate')))
  expect(screen.getAllByRole('button', {name: /^Tampines/}).map(({textContent}) => textContent)).toEqual([
    expect.stringMatching(/^Tampines ?HDB Estate/),
    expect.stringMatching(/^Tampines ?Area/),
  ])
})

test('a double press on a bin removes one search, which comes back when it was a mistake', async () => {
  const {store} = await openSearch(newSearch())
  const places = ['Bedok', 'Tampines']
  act(() =>
    places.forEach(place => {
      const criteria = SearchCriteria.newResidential()
      // The index gives each place an id of its own, 1 for Bedok and 2 for Tampines, so that they
      // count as different searches.
      criteria.setAutoSuggestionItem(AutoSuggestionItem.fromProperty(places.indexOf(place) + 1, place))
      store.recentSearchesLocalRepository.addRecentSearches(criteria)
    }),
  )
  const bin = screen.getByRole('button', {name: 'Remove Tampines'})
  // The second press goes to the same button, whose search is already being removed; Bedok must
  // not go in its stead.
  fireEvent.click(bin)
  fireEvent.click(bin)
  await waitFor(() => expect(screen.queryByText('Tampines')).toBeNull())
  expect(screen.getByText('Bedok')).toBeTruthy()
  // The undo action is taken from the props of the toast in the store, so the test doesn't depend
  // on the toast being drawn.
  const {actionButton} = toastStore.get()!.toast.props as {actionButton: {onPress(): void}}
  act(() => actionButton.onPress())
  // The restored search is back at the top, where it was before, and not below Bedok.
  expect(screen.getAllByRole('button', {name: /^Remove/}).map(button => button.getAttribute('aria-label'))).toEqual([
    'Remove Tampines',
    'Remove Bedok',
  ])
})

test('agents, who have searches watched, get no tab for saved ones', async () => {
  const {store} = await openSearch(newSearch())
  const tabs = () => screen.getAllByRole('tab').map(({textContent}) => textContent)
  fireEvent.click(screen.getByText('Saved'))
  expect(await screen.findByText('Log in to see saved searches')).toBeTruthy()
  // Saved is the open tab when the user becomes an agent, so its disappearance has to pass the
  // selection on to a tab that remains.
  await act(async () => runInAction(() => (store.authModel.user = {roles: ['AGENT']} as AuthUser)))
  expect(tabs()).toEqual(['Buy', 'Rent', 'Recent', 'Location'])
  expect(screen.getByRole('tab', {name: 'Location', selected: true})).toBeTruthy()
})
