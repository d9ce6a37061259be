/*
 * Tests the location section as a user meets it: the whole section is rendered for a made-up
 * listing, chips and buttons are clicked, and the texts on the page are checked. The two use cases
 * that load places are replaced in the container, so what a search answers is decided in each
 * test. The last test renders only the atom that tells whether the section is there at all.
 */
import {act, fireEvent, screen} from '@testing-library/react'
import {useAtomValue} from 'jotai'
import {of} from 'rxjs'
import {ConnectionError} from '@/core/network/errors'
import {failure, success} from '@/core/network/Result'
import type {Poi, SavedPoi} from '@/core/places/Poi'
import {linking} from '@/platform/linking'
import {readTexts} from '../sections/testing/listingOf'
import {renderSection} from '../sections/testing/renderSection'
import {LoadPoiUseCase} from './data/LoadPoiUseCase'
import {LoadSavedPlacesUseCase} from './data/LoadSavedPlacesUseCase'
import {hasLocationAtom} from './hasLocationAtom'
import {Location} from './Location'

beforeAll(() => readTexts())

/**
 * Every school is 1250 metres away, which the rows show as "1.3 km"; the first test counts rows by
 * that text.
 */
const school = (id: number): Poi => ({
  id: `s${id}`,
  placeId: `s${id}`,
  name: `School ${id}`,
  latitude: 1.3,
  longitude: 103.8,
  category: 'school',
  walkingDistance: 1250,
  walkingTime: 15,
})
/**
 * The walking time of 15 comes along from the school, but the row is expected to show the transit
 * entry: 5400 seconds are 90 minutes, "1 h 30 min".
 */
const work: SavedPoi = {
  ...school(9),
  name: 'Work',
  category: 'saved_places',
  address: '1 Road #05-01',
  transit: {foot: {travelTime: 5400, travelDistance: 30000}},
}

const point = {lat: 1.3, lon: 103.8}
/**
 * Shared by the tests, so what one sets as the answer stays until another replaces it.
 */
const load = jest.fn()

const draw = (saved: SavedPoi[], isHidden = false) =>
  renderSection(Location, {
    answer: {location: {point, address: {maskLocation: isHidden}}} as never,
    services: container => {
      container.bind(LoadPoiUseCase).toConstantValue({invoke: load} as unknown as LoadPoiUseCase)
      container.bind(LoadSavedPlacesUseCase).toConstantValue({invoke: () => of(success(saved))} as unknown as LoadSavedPlacesUseCase)
    },
  })

test('a failed search never reads as "no schools nearby", and is tried again', async () => {
  load.mockReturnValue(of(success([])))
  await draw([])
  // Holds for one call only, so it has to be set after drawing and right before the click that
  // searches.
  load.mockReturnValueOnce(of(failure(new ConnectionError())))
  await act(async () => fireEvent.click(screen.getByText('Schools')))
  expect(screen.queryByText('No schools nearby')).toBeNull()
  load.mockReturnValueOnce(of(success([1, 2, 3, 4, 5, 6].map(school))))
  await act(async () => fireEvent.click(screen.getByText('Retry')))
  // Six schools are found but the preview stops at five, which is also why the button for more is
  // there.
  expect(screen.getAllByText('1.3 km')).toHaveLength(5)
  expect(screen.getByTestId('school-seeMoreButton')).toBeTruthy()
})

test('opens on the first kind of place that has something, and stays with the one that is chosen', async () => {
  load.mockImplementation((_id, types: string[]) => of(success(types.includes('school') ? [school(1)] : [])))
  await draw([])
  expect(screen.getByText('School 1')).toBeTruthy()
  await act(async () => fireEvent.click(screen.getByText('Parks')))
  expect(screen.queryByText('School 1')).toBeNull()
  // The empty answer for parks must not move the section on: the last search is still the one for
  // parks.
  expect(load.mock.lastCall![1]).toEqual(['park'])
})

test.each([
  [true, 'origin=1.302202,103.801848'],
  [false, 'origin=1.3,103.8'],
])('ways from a home begin where it may be shown (hidden: %s)', async (isHidden, origin) => {
  load.mockReturnValue(of(success([])))
  const open = jest.spyOn(linking, 'openURL').mockResolvedValue()
  await draw([work], isHidden)
  expect(screen.getByText('1 h 30 min')).toBeTruthy()
  fireEvent.click(screen.getByText('Get directions'))
  // The address is encoded, with "+" for a space and "%23" for "#"; a bare "#" would end the
  // query.
  expect(open.mock.lastCall![0]).toContain(`${origin}&destination=1+Road+%2305-01&travelmode=transit`)
})

test('a home without a place has no section', async () => {
  const Visibility = () => String(useAtomValue(hasLocationAtom).visibility)
  await renderSection(Visibility, {answer: {location: {point: {lat: 0, lon: 0}}} as never})
  expect(document.body.textContent).toBe('false')
})
