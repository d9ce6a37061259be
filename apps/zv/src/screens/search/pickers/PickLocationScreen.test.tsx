/*
 * Drives the map picker inside the app's navigation, with the map, the permission and the delays
 * replaced. The position and the address stay open until a test answers them, so each test decides
 * what the user does in between. What counts in the end is which screens are open and with which
 * search.
 */
import {act, fireEvent, screen} from '@testing-library/react'
import {Result} from '@/core/older/network/OlderResult'
import type {MapViewProps} from '@/platform/map'
import {ROUTES} from '@zv/base/routes/routes'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {TopLevelNavigationService} from '@zv/navigation/TopLevelNavigationService'
import {searchMembers} from '../searchMembers'
import {loadPickLocationScreen} from './PickLocationScreen'

const {navigationRef} = TopLevelNavigationService
/**
 * Jest lifts its mock calls above the imports and lets their factories name only outer variables
 * that begin with "mock". This one is read when the map is drawn, by which time it is set.
 */
const mockMap = {props: {} as MapViewProps, center: {latitude: 0, longitude: 0}, animateCamera: jest.fn()}
jest.mock('@/platform/permissions', () => ({PermissionType: {}, requestPermission: async () => true}))
// Runs the task at once, so the first search for the position begins as soon as the screen is
// there.
jest.mock('@/core/navigation/afterInteractions', () => ({afterInteractions: (task: () => void) => task()}))
jest.mock('@/platform/map', () => ({
  loadMap: async () => {},
  MapView(props: MapViewProps) {
    mockMap.props = props
    // The handle gets a copy, but getCamera answers with mockMap itself, so a center that a test
    // sets later is the one that the screen reads.
    Object.assign(props.ref!, {current: {...mockMap, getCamera: async () => mockMap}})
    return null
  },
}))

async function openMap() {
  const store = searchMembers.newStore()
  // A request that never ends keeps the results from changing anything during a test.
  jest.spyOn(store.listingsRepository, 'fetchListings').mockReturnValue(new Promise(() => {}))
  const answers: Record<string, (answer: Result<any>) => void> = {}
  // Keeps the resolver of the latest call under its name. A test can answer only what the screen
  // has already asked for; before that there is no function to call.
  const later = (name: string) => () => new Promise<Result<any>>(resolve => (answers[name] = resolve))
  jest.spyOn(store.mapsRepository, 'getCurrentLocation').mockImplementation(later('position'))
  jest.spyOn(store.mapsRepository, 'geocodeCoordinate').mockImplementation(later('address'))
  const searchCriteria = SearchCriteria.newResidential()
  const screens = {HOME: null, SEARCH_PICK_LOCATION: await loadPickLocationScreen()}
  const app = await renderInApp(screens, {store})
  act(() => navigationRef.navigate(ROUTES.SEARCH_PICK_LOCATION, {searchCriteria, startNewSearch: true}))
  return {
    ...app,
    answer: (name: string, data: object) => act(async () => answers[name](new Result(true, data, 200))),
    apply: () => act(async () => void fireEvent.click(screen.getByRole('button', {name: 'Apply'}))),
    drag: () => act(() => mockMap.props.onPanDrag!()),
  }
}

test('the point below the pin is searched once, by its address', async () => {
  const {opened, drag, apply, answer} = await openMap()
  mockMap.center = {latitude: 1.3, longitude: 103.8}
  // The drag counts as a touch, so the position that arrives next is stale and must not move the
  // camera.
  drag()
  await answer('position', {latitude: 1.4, longitude: 103.9, address: 'Here'})
  expect(mockMap.animateCamera).not.toHaveBeenCalled()
  await apply()
  await apply()
  // Without an address the coordinates become the text: 1.3 and 103.8 give "1.3,103.8".
  await answer('address', {results: []})
  // Timers that were set earlier run before this one, so a navigation put off by a timer has
  // happened by now.
  await act(() => new Promise(resolve => setTimeout(resolve)))
  // The first entry is the picker with the search it was opened for; just one more may follow,
  // although Apply was pressed twice.
  const searches = opened().flatMap(({params}) => (params as {searchCriteria: SearchCriteria}).searchCriteria)
  expect(searches.slice(1).map(search => search.autoSuggestionItem)).toEqual([
    expect.objectContaining({objectType: 'LOCATION', displayText: '1.3,103.8', latitude: 1.3, longitude: 103.8}),
  ])
})

test('nobody is led away who went back while the address was looked up', async () => {
  const {opened, goBack, apply, answer} = await openMap()
  await apply()
  goBack()
  await answer('address', {results: [{formatted_address: '5 Marina Way'}]})
  await act(() => new Promise(resolve => setTimeout(resolve)))
  // Neither the picker nor any results are open: the address came after the user had left.
  expect(opened()).toEqual([])
})
