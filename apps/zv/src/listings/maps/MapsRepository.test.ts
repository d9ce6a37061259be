import {merge, map} from 'rxjs'
import * as streams from '@/core/change-streams/changeStreams'
import {listen} from '@/core/storage/testing/listen'
import {asyncStorage} from '@/platform/async-storage'
import {listingMembers} from '../listingMembers'
import type {SavedLocation} from './SavedLocation'

const work: SavedLocation = {
  id: 'p1-1',
  placeId: 'p1',
  name: 'Work',
  address: '1 Road #05-01',
  latitude: 1.3,
  longitude: 103.8,
  createdTime: new Date(1000),
}

/** A device, and what the listing page hears from it. */
function device() {
  const {mapsRepository} = listingMembers.newStore()
  const told = listen(
    merge(
      streams.portDeleteSavedLocationSyncSubject.pipe(map(id => `-${id}`)),
      streams.portSavedLocationSyncSubject.pipe(map(({id, name}) => `+${id} ${name}`)),
    ),
  )
  return {repository: mapsRepository, told, own: () => mapsRepository.getSavedLocations().map(({id, name}) => `${id} ${name}`)}
}

afterEach(() => asyncStorage.removeItem('saved-location'))

test('a saved place takes the place of the one it replaces, or its new name, and the listing page hears of it in order', () => {
  const {repository, told, own} = device()
  repository.addSavedLocation(work)
  repository.addSavedLocation({...work, id: 'p1-2', name: 'Office', createdTime: new Date(2000)})
  expect(own()).toEqual(['p1-2 Office', 'CBD CBD'])
  repository.addSavedLocation({...work, id: 'p2-3', placeId: 'p2', name: 'Gym'}, 'p1-2')
  expect(repository.getSavedLocations()[0]).toMatchObject({id: 'p2-3', createdTime: new Date(1000)})
  repository.removeSavedLocation({id: 'p2-3'})
  expect(told).toEqual(['+p1-1 Work', '-p1-1', '+p1-2 Office', '-p1-2', '+p2-3 Gym', '-p2-3'])
  expect(own()).toEqual(['CBD CBD'])
})

test('what the listing page changes is changed here, without an echo, and outlives a restart', () => {
  const {told, own} = device()
  const record = {...work, createdTime: new Date(), shortName: 'Tower'}
  streams.backportSavedLocationSyncSubject.next(record)
  streams.backportSavedLocationSyncSubject.next({...record, id: 'p2-1', placeId: 'p2', name: 'Gym'})
  streams.backportEditLegacyLocationSyncSubject.next({...record, id: 'p1-5', name: 'Office', prevRecordId: 'p1-1'})
  streams.backPortDeleteSavedLocationSyncSubject.next('p2-1')
  expect([own(), told]).toEqual([['p1-5 Office', 'CBD CBD'], []])
  expect(device().own()).toEqual(['p1-5 Office', 'CBD CBD'])
})

test('what an earlier version kept and no map can show is left out', async () => {
  await asyncStorage.setItem('saved-location', JSON.stringify({savedLocations: [null, {id: 'x', name: 'Nowhere'}, work]}))
  expect(device().own()).toEqual(['p1-1 Work', 'CBD CBD'])
})
