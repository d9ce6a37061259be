import {act, fireEvent, screen} from '@testing-library/react'
import {portDeleteSavedLocationSyncSubject, portSavedLocationSyncSubject, savedPlaces} from '@/core/change-streams/changeStreams'
import {Result} from '@/core/older/network/OlderResult'
import {linking} from '@/platform/linking'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {renderInApp} from '@zv/navigation/testing/renderInApp'
import {loadAddSavedLocationScreen} from './add/AddSavedLocationScreen'
import {nearbyMembers} from './nearbyMembers'
import {loadNearbyPoiScreen} from './NearbyPoiScreen'

const listing = {id: 1, latitude: 1.3, longitude: 103.8, isMaskedLocation: true} as ListingRecord
const tower = {id: 'p1', placeId: 'p1', name: 'Tower', shortName: 'Tower', address: '1 Road #05-01', latitude: 1.4, longitude: 103.9}
const failed = new Result(false, {message: 'down'}, 500)

const press = async (name: string | RegExp) => {
  const buttons = await screen.findAllByRole('button', {name})
  await act(async () => void fireEvent.click(buttons.at(-1)!))
}

/** As the modular layer does. */
function keepPlaces() {
  const others = (gone?: string) => savedPlaces.value.filter(({recordId}) => recordId !== gone)
  portSavedLocationSyncSubject.subscribe(({place, replacedId, settle}) => {
    savedPlaces.next([...others(replacedId), place])
    settle(Promise.resolve())
  })
  portDeleteSavedLocationSyncSubject.subscribe(recordId => savedPlaces.next(others(recordId)))
}

test('a place is added from the stations, tells no hidden address, is renamed, deleted, and events say so', async () => {
  keepPlaces()
  const store = nearbyMembers.newStore()
  const getRouteTableProfile = jest.fn(async (): Promise<Result> => failed)
  Object.assign(store.mapsRepository, {
    getRouteTableProfile,
    fetchDirections: async () => failed,
    getAutoCompletePlacesWithDetails: async () => new Result(true, [tower], 200),
  })
  const open = jest.spyOn(linking, 'openURL').mockResolvedValue()
  const onClose = jest.fn()
  const screens = {NEARBY_POI_SCREEN: await loadNearbyPoiScreen(), ADD_SAVED_LOCATION_SCREEN: await loadAddSavedLocationScreen()}
  const {events, unmount} = await renderInApp(screens, {store, params: {listing, handlers: {onClose}}})

  await press('Trains')
  await press('Trains')
  await screen.findByText('No stations within walking distance')
  await press(/^Add a place/)
  fireEvent.change(await screen.findByPlaceholderText('Search Location'), {target: {value: 'tow'}})
  await press(/Tower/)
  await press('Work')
  await press('Save')

  const ways = [{car: {durationInSeconds: 7180, distanceInMeters: 30000}}]
  getRouteTableProfile.mockResolvedValue(new Result(true, ways, 200))
  expect(await screen.findAllByText('We couldn’t work out the way to this place.')).toHaveLength(2)
  await press('Retry')
  expect(screen.getByText('2 h')).toBeTruthy()
  fireEvent.click(screen.getByRole('link', {name: 'Get directions to Work'}))
  expect(open.mock.lastCall![0]).toContain('origin=1.302202,103.801848&destination=1+Road+%2305-01&travelmode=transit')

  await press('Change Work')
  await press('Edit')
  await press('School')
  await press('Save')
  await press('Change School')
  await press('Delete')
  await press('Delete')
  expect(screen.queryByLabelText('Change School')).toBeNull()
  unmount()
  expect(onClose).toHaveBeenCalledTimes(1)
  expect(events.map(([, {label, poiCategory}]: [string, any]) => [label, poiCategory].join(' ').trim())).toEqual([
    'ClickTrain',
    'ClickTrain',
    'AddDestination2Start Mrt',
    'AddDestination2Complete Mrt',
    'ClickEdit',
    'EditLocationSave',
    'ClickDelete',
    'DeleteLocation',
  ])
})
