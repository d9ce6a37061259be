import {act, fireEvent, screen} from '@testing-library/react'
import {analyticsSink} from '@/platform/analytics-sink'
import {ROUTES} from '@kvt/base/routes'
import {navigationRef} from '@kvt/navigation/navigationRef'
import {renderInApp} from '@kvt/navigation/testing/renderInApp'
import {newSearch, type Search} from '@kvt/search/Search'
import {SearchScreen} from '../SearchScreen'
import {ExploreSelectorScreen} from './ExploreSelectorScreen'
import {fetchPlaces} from './fetchPlaces'

jest.mock('./fetchPlaces', () => ({fetchPlaces: jest.fn()}))

const place = (title: string, level1: string) => ({id: title, type: 'location', title, multilanguagePlace: {enGB: {level1}}})
const states = [place('Perak', 'Perak'), place('Johor', 'Johor')]
const service = jest.mocked(fetchPlaces)

const Home = () => null
const press = async (name: string | RegExp) => fireEvent.click((await screen.findAllByRole('button', {name})).at(-1)!)
const tick = async (name: string) => fireEvent.click(await screen.findByRole('checkbox', {name}))

async function open() {
  service.mockImplementation(async state =>
    state ? [1, 2, 3, 4, 5].map(number => place(`${state.title} ${number}`, state.title)) : states,
  )
  renderInApp({Home, SearchResults: Home, Search: SearchScreen, ExploreSelector: ExploreSelectorScreen})
  act(() => navigationRef.navigate(ROUTES.Search, {search: newSearch('rent')}))
  await press('States and areas')
}

const placesOf = (params: unknown) => (params as {search: Search}).search.place.map(({title}) => title)

test('a state stands for its areas, five places are the most, and they come along to the field', async () => {
  await open()
  await press('Perak')
  for (const area of ['Perak 1', 'Perak 2', 'Perak 3', 'Perak 4']) await tick(area)
  await press('Back')
  await press('Johor')
  await tick('Johor 1')
  expect(screen.getByRole('checkbox', {name: 'Johor 2'})).toHaveProperty('ariaDisabled', 'true')
  // In place of its one area there is room for the whole of it.
  await tick('All of Johor')
  await press('Back')
  await press(/^Perak.*4/)
  await tick('All of Perak')
  await press('Back')
  await press('Back')
  const {name, params} = navigationRef.getCurrentRoute()!
  expect([name, placesOf(params)]).toEqual(['Search', ['Johor', 'Perak']])
})

test('the operator hears of the states once, whoever comes back to them', async () => {
  const log = jest.spyOn(analyticsSink, 'log')
  await open()
  await press('Perak')
  await press('Back')
  const seen = log.mock.calls.flatMap(([name, facts]) => (name === 'screen_view' ? (facts as {screen_name: string}).screen_name : []))
  expect(seen).toEqual(['Property|Search', 'Property|State List', 'Property|Area List'])
})

test('a state whose areas don’t come leaves the others as they are', async () => {
  await open()
  service.mockRejectedValueOnce(new Error('Down'))
  await press('Johor')
  await press('Retry')
  await tick('Johor 2')
  await press('Search')
  const {routes} = navigationRef.getRootState()!
  expect(routes.map(({name}) => name)).toEqual(['Home', 'SearchResults'])
  expect(placesOf(routes[1].params)).toEqual(['Johor 2'])
})

test('a state without areas can be chosen as a whole', async () => {
  await open()
  service.mockResolvedValue([])
  await press('Perak')
  await tick('All of Perak')
  const log = jest.spyOn(analyticsSink, 'log')
  await press('Search')
  expect(placesOf(navigationRef.getCurrentRoute()!.params)).toEqual(['Perak'])
  expect(log).toHaveBeenCalledWith('search', expect.objectContaining({event_source: 'Home-Search-StateArea'}))
})
