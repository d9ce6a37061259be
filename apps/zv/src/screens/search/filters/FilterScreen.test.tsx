/*
 * Renders the filter screen in the app with a real store and checks it from outside, by roles,
 * labels and the routes it opens. openFilters prepares each case: it replaces both listing
 * requests, builds the search and returns ways to read the edited criteria. The short helpers
 * below it then press, open and type. Many tests compare the edited criteria with the search
 * passed in, since the screen edits its own copy until the filters are applied.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import type {LocaleCode} from '@/core/config/markets'
import {Result} from '@/core/older/network/OlderResult'
import {buildConfig} from '@/platform/build-config'
import {ROUTES, type RouteKey} from '@zv/base/routes/routes'
import {AutoSuggestionItem} from '@zv/criteria/AutoSuggestionItem'
import {newSearches} from '@zv/criteria/newSearches'
import {type CriteriaRecord, SearchCriteria} from '@zv/criteria/SearchCriteria'
import {SuggestionObjectType} from '@zv/criteria/SuggestionObjectType'
import type {ParamsOf} from '@zv/navigation/RouteParams'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {navigationTexts} from '@zv/navigation/texts/navigationTexts'
import {searchMembers} from '../searchMembers'
import {loadFilterScreen} from './FilterScreen'

// Runs the task at once, so the effect that stores the view model in the route's params doesn't
// wait for interactions to end.
jest.mock('@/core/navigation/afterInteractions', () => ({afterInteractions: (task: () => void) => task()}))

beforeAll(() => navigationTexts.load())

/** The screen for a search, with a service that counts as told. */
async function openFilters(
  search: CriteriaRecord = {},
  params: ParamsOf<'FILTER'> = {},
  count = async () => new Result(true, {listings_count: 1234}, 200),
  locale: LocaleCode = 'en-SG',
) {
  const store = searchMembers.newStore()
  jest.spyOn(store.listingsRepository, 'fetchListingsCount').mockImplementation(count as never)
  // This promise never settles, so a results list that is opened stays loading and can't change
  // anything after the assertions.
  jest.spyOn(store.listingsRepository, 'fetchListings').mockReturnValue(new Promise(() => {}))
  // The given fields are laid over a new residential search, so a case names only what differs
  // from it.
  const searchCriteria = new SearchCriteria({...SearchCriteria.newResidential(), ...search})
  const {filterViewModel: viewModel} = store
  // The params are spread last, so a test can replace the view model, even with undefined, which
  // makes the screen create its own.
  const app = await renderInApp({FILTER: await loadFilterScreen()}, {params: {searchCriteria, viewModel, ...params}, store, locale})
  // A function rather than a value, because the view model's criteria have to be read after the
  // presses, not when the screen opens.
  return {...app, searchCriteria, viewModel, edited: () => viewModel.searchCriteria}
}

const button = (name: string | RegExp) => screen.getByRole('button', {name})
/**
 * Finds closed rows only and throws if the row is already open. The name is matched by its
 * beginning, as a row's label goes on with what is chosen.
 */
const open = (title: string) => fireEvent.click(screen.getByRole('button', {name: new RegExp(`^${title}`), expanded: false}))
/**
 * Takes the first match, since one label can stand in several filters: "3" may be a number of
 * bedrooms or of bathrooms.
 */
const press = (name: string, role = 'checkbox') => fireEvent.click(screen.getAllByRole(role, {name})[0])
const type = (label: string, value: string) => fireEvent.change(screen.getByRole('textbox', {name: label}), {target: {value}})

// Each case gives the starting search, the presses and the fields expected afterwards. Pressing 2,
// 3 and 2 again leaves beds at ['3'], because the second press of 2 takes it off. Choosing Condo
// in a landed search drops TERRA, so only APT remains once Apartment is pressed.
test.each<[string, CriteriaRecord, () => void, CriteriaRecord]>([
  ['chips', {}, () => ['2', '3', '2'].forEach(count => press(count)), {beds: ['3']}],
  ['typed numbers', {}, () => type('Min. price', '1,200,000'), {minprice: 1_200_000}],
  ['a number that is typed away', {minprice: 5}, () => type('Min. price', '0'), {minprice: undefined}],
  ['a switch', {}, () => press('New projects', 'switch'), {newProject: true}],
  ['one of several', {}, () => (open('Distance to an MRT'), press('Within 1 km', 'radio')), {distanceToMRT: 1}],
  ['the same one again', {distanceToMRT: 1}, () => (open('Distance to an MRT'), press('Within 1 km', 'radio')), {distanceToMRT: undefined}],
  ['words', {}, () => (open('Keywords'), type('Keywords', 'pool')), {keyword: 'pool'}],
  [
    'a group and its types',
    {property_type: 'L', property_type_code: ['TERRA']},
    () => (open('Property type'), press('Condo', 'radio'), press('Apartment')),
    {property_type: 'N', property_type_code: ['APT']},
  ],
  ['a room', {listing_type: 'rent'}, () => press('Room'), {beds: ['-1']}],
  ['every entire unit', {listing_type: 'rent', beds: ['2']}, () => press('Entire unit'), {beds: ['0', '1', '2', '3', '4', '5']}],
  [
    'how far around a point',
    {_autoSuggestionItem: AutoSuggestionItem.fromLocation('Here', 1.3, 103.8)},
    () => press('2 km', 'radio'),
    {distance: '2.0'},
  ],
])('takes %s', async (_, search, choose, expected) => {
  const {edited, searchCriteria} = await openFilters(search)
  // A snapshot as text, because comparing the object with itself later would hide a change made in
  // place.
  const before = JSON.stringify(searchCriteria)
  choose()
  expect(edited()).toMatchObject(expected)
  expect(JSON.stringify(searchCriteria)).toBe(before)
})

test('looks around stations from the list, and begins there with those of the search', async () => {
  const {edited, opened} = await openFilters({_autoSuggestionItem: AutoSuggestionItem.fromMRT(['NS17', 'CC15'], 'Bishan')})
  fireEvent.click(button('Choose stations'))
  // The first route opened is the station page, whose params carry both the codes to begin with
  // and the handlers to call back.
  const [{name, params}] = opened() as {name: string; params: ParamsOf<'SEARCH_BY_MRT_CHOOSE_STATION'>}[]
  expect([name, params.selectedCodes]).toEqual([ROUTES.SEARCH_BY_MRT_CHOOSE_STATION, ['NS17', 'CC15']])
  // Calls the handler as the station page would. It changes observable state outside a React
  // event, hence act. The empty list further down takes the place off altogether.
  act(() => params.handlers!.onAddToSearchPress!(['NS1']))
  expect(edited().autoSuggestionItem).toMatchObject({objectType: SuggestionObjectType.OstrelMrtStation, objectId: 'NS1'})
  act(() => params.handlers!.onAddToSearchPress!([]))
  expect(edited().autoSuggestionItem).toBeUndefined()
})

test('says what is on, and takes it off with a press', async () => {
  // Three facilities make a chip of the first name "+ 2 more", while three bathrooms are listed in
  // full.
  const {edited} = await openFilters({beds: ['2', '3'], maxprice: 900_000, baths: ['1', '2', '3'], projectFeatures: ['CLUB', 'SEC', 'SWI']})
  expect(screen.getByText('Price: Up to S$ 900,000')).toBeTruthy()
  expect(screen.getByText('Bathrooms: 1, 2, 3')).toBeTruthy()
  expect(screen.getByText('Facilities: Clubhouse + 2 more')).toBeTruthy()
  fireEvent.click(button('Remove Bedrooms: 2, 3'))
  // The price stays, which shows that a chip takes off its own filter and no other.
  expect(edited()).toMatchObject({beds: undefined, maxprice: 900_000})
})

// The expected text is the end of the row's content. An empty search reads "Any", or "Any - Any"
// for a range, and a point without a distance already reads "1 km".
test.each<[string, CriteriaRecord, string]>([
  ['Bathrooms', {baths: ['2']}, '1 selected'],
  ['Bathrooms', {}, 'Any'],
  ['Bedrooms', {listing_type: 'rent', beds: ['0', '1', '2', '3', '4', '5']}, '6 selected'],
  ['Property type', {property_type: 'L', property_type_code: ['TERRA', 'DETAC']}, 'Landed'],
  ['Distance to an MRT', {distanceToMRT: 1}, 'Within 1 km'],
  ['Distance', {_autoSuggestionItem: AutoSuggestionItem.fromLocation('Here', 1.3, 103.8)}, '1 km'],
  ['Floor area', {}, 'Any - Any'],
])('a closed row says what is chosen: %s, %j', async (title, search, text) => {
  await openFilters(search)
  // "Distance" also begins "Distance to an MRT", so there can be several matches and the first is
  // used.
  const row = screen.getAllByRole('button', {name: new RegExp(`^${title}`)})[0]
  // Some rows start open, and the text under test belongs to a closed one.
  if (row.getAttribute('aria-expanded') === 'true') fireEvent.click(row)
  expect(row.textContent).toMatch(new RegExp(`${text}$`))
})

test('doesn’t call the kind of property that a search starts with a filter', async () => {
  // Has to come before the screen opens, so that the search and its texts are made for this
  // country.
  jest.replaceProperty(buildConfig, 'COUNTRY', 'th')
  await openFilters({...newSearches.commercial('en-TH'), maxprice: 900_000}, {}, undefined, 'en-TH')
  // Comparing the whole list of chips proves that the price is the only one; looking for the price
  // alone would miss an extra chip.
  expect(screen.getAllByRole('button', {name: /^Remove /}).map(chip => chip.getAttribute('aria-label'))).toEqual([
    'Remove Price: Up to ฿900,000',
  ])
})

test('opens on the filter that somebody came for', async () => {
  await openFilters({}, {quickFilterCode: 'TYPE'})
  // The Condo choice is found without opening its row first, unlike in the cases above.
  expect(screen.getByRole('radio', {name: 'Condo'})).toBeTruthy()
})

test('a page that a link has opened keeps its filters while those of another search are open above it', async () => {
  // With no view model in the params the screen makes its own, so the one returned here is the
  // store's, and loading a rental search into it must leave the screen's bedrooms alone.
  const {viewModel} = await openFilters({beds: ['3']}, {viewModel: undefined})
  act(() => viewModel.loadSearchCriteria(SearchCriteria.newRentalResidential()))
  expect(button('Remove Bedrooms: 3')).toBeTruthy()
})

test('a range from more to less can’t be searched', async () => {
  await openFilters({minprice: 3000, maxprice: 2000})
  expect(screen.getByRole('alert').textContent).toBe('The minimum must not be higher than the maximum')
  expect(button(/^Show/).getAttribute('aria-disabled')).toBe('true')
  // Read while the row is open, to compare with the closed row's summary. The first press on Price
  // closes the row, the second opens it again for typing.
  const {color} = getComputedStyle(screen.getByRole('alert'))
  fireEvent.click(screen.getByText('Price'))
  expect(getComputedStyle(screen.getByText('S$ 3,000 - S$ 2,000')).color).toBe(color)
  fireEvent.click(screen.getByText('Price'))
  type('Max. price', '5000')
  expect(screen.queryByRole('alert')).toBeNull()
  // The error goes at once, as 3,000 to 5,000 is in order, but the number arrives later and has to
  // be waited for. An enabled button has no aria-disabled attribute, hence null.
  await waitFor(() => expect(button('Show 1,234 properties').getAttribute('aria-disabled')).toBeNull())
})

// Pairs the screen that opened the filters with the one that gets the search. The first three get
// it back themselves; HOME leads on to the results in its own stack.
test.each<[RouteKey, RouteKey]>([
  ['SEARCH_RESULT', 'SEARCH_RESULT'],
  ['MAP_SEARCH_SCREEN', 'MAP_SEARCH_SCREEN'],
  ['NEW_HOMES_SCREEN', 'NEW_HOMES_SCREEN'],
  ['HOME', 'SEARCH_RESULT_HOME_STACK'],
])('from %s leads to %s with the search, also when nobody could count', async (previousScreen, next) => {
  const failed = async () => new Result(false, {message: 'Down'}, 500)
  const {opened} = await openFilters({}, {previousScreen}, failed as never)
  press('3')
  // Gives the failing count real time to come back and lets its updates render inside act.
  await act(() => new Promise(resolve => setTimeout(resolve, 200)))
  // The label has no number because the count failed, yet the button still works.
  fireEvent.click(button('Show results'))
  const {name, params} = opened().at(-1) as {name: string; params: {searchCriteria: SearchCriteria}}
  expect(name).toBe(ROUTES[next])
  expect(params.searchCriteria).toMatchObject({beds: ['3'], filterOrigin: 'MoreFilter'})
})
