import {act, fireEvent, screen, waitFor, within} from '@testing-library/react'
import {ROUTES} from '@kvt/base/routes'
import {navigationRef} from '@kvt/navigation/navigationRef'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import {withChoice} from '@kvt/search/FiltersModel'
import {newSearch, type Search} from '@kvt/search/Search'
import {fetchSuggestions} from './fetchSuggestions'
import {SearchFilterScreen} from './SearchFilterScreen'
import {SearchScreen} from './SearchScreen'

jest.mock('./fetchSuggestions', () => ({fetchSuggestions: jest.fn()}))

const cheap = newSearch('buy', {customText: 'Ampang'})
cheap.filters = withChoice(cheap.filters, {priceRange: {max: 500_000}})

const Results = () => null
/** On the screen on top. */
const press = (name: string | RegExp) => fireEvent.click(screen.getAllByRole('button', {name}).at(-1)!)
const choose = (group: string, name: string) =>
  fireEvent.click(within(screen.getByRole('radiogroup', {name: group})).getByRole('radio', {name}))
const routes = () => navigationRef.getRootState()!.routes.map(({name}) => name)
const found = () => (navigationRef.getRootState()!.routes[0].params as {search: Search}).search

function open() {
  renderInApp({SearchResults: Results, SearchFilter: SearchFilterScreen, Search: SearchScreen}, {params: {search: cheap}})
  act(() => navigationRef.navigate(ROUTES.SearchFilter, {search: cheap}))
}

test('the results change once all is chosen, and not for those who turn back', () => {
  open()
  choose('Bedrooms', 'Studio')
  choose('Tenure', 'Freehold')
  act(() => navigationRef.goBack())
  expect(found()).toBe(cheap)

  act(() => navigationRef.navigate(ROUTES.SearchFilter, {search: cheap}))
  choose('Bedrooms', 'Studio')
  choose('Bathrooms', '2+')
  choose('Bathrooms', 'Any')
  press('Search')
  expect(routes()).toEqual(['SearchResults'])
  expect(found()).toEqual({...cheap, filters: {...cheap.filters, bedroomRange: {min: '0', max: '0'}}})
})

test('buying and renting have filters of their own', () => {
  open()
  fireEvent.click(screen.getByRole('tab', {name: 'Rent'}))
  choose('Furnishing', 'Fully furnished')
  press('Clear all')
  fireEvent.click(within(screen.getByRole('dialog')).getByRole('button', {name: 'Clear all'}))
  fireEvent.click(screen.getByRole('tab', {name: 'Buy'}))
  expect(screen.getByText(/500k/)).toBeTruthy()
  press('Search')
  expect(found()).toEqual(cheap)
})

test('whoever turns to new launches no longer asks for sold homes', () => {
  open()
  fireEvent.click(screen.getByRole('switch', {name: 'Include sold homes'}))
  fireEvent.click(screen.getByRole('radio', {name: 'New launch'}))
  expect(screen.queryByRole('switch')).toBeNull()
  press('Search')
  expect(found().filters).toMatchObject({microChannelCombination: 'new', transactedIncluded: null})
})

test('another place is chosen on the way, and no filter is lost by it', async () => {
  jest.mocked(fetchSuggestions).mockResolvedValue([{id: 'A', type: 'location', title: 'Bangsar'}])
  open()
  choose('Tenure', 'Freehold')
  press('Where: Ampang')
  fireEvent.change(screen.getByRole('textbox'), {target: {value: 'bang'}})
  fireEvent.click(await screen.findByRole('button', {name: /^Bangsar/}))
  press('Back')
  expect(routes()).toEqual(['SearchResults', 'SearchFilter'])
  press('Where: Bangsar. Add another')
  press('Clear')
  fireEvent.change(screen.getByRole('textbox'), {target: {value: 'sea view'}})
  press('Search')
  expect(routes()).toEqual(['SearchResults', 'SearchFilter'])
  await waitFor(() => expect(screen.queryByRole('textbox')).toBeNull())
  press('Search')
  expect(found()).toEqual({...cheap, customText: 'sea view', filters: {...cheap.filters, tenure: 'F'}})
})

test('going back keeps the place for whoever only looked elsewhere, and not for whoever took it off', () => {
  const {filters} = newSearch('buy')
  const search = newSearch('buy', {type: 'place', place: [{placeId: 'A', title: 'Ampang'}], filters})
  renderInApp({SearchFilter: SearchFilterScreen, Search: SearchScreen}, {params: {search}})
  press('Clear all places')
  expect(routes()).toEqual(['SearchFilter', 'Search'])
  press('Back')
  expect(routes()).toEqual(['SearchFilter'])
  press('Remove Ampang')
  expect(routes()).toEqual(['SearchFilter', 'Search'])
  press('Back')
  expect(screen.getByRole('button', {name: 'Where: All of Malaysia'})).toBeTruthy()
})
