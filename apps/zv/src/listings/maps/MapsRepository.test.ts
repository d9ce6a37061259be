/*
 * Takes a maps repository through one addition and one removal while an autorun records the names
 * it shows. The test plays the storage side itself: the repository only announces its wishes on
 * two subjects, and the shown list changes when `savedPlaces` emits.
 */
import {autorun} from 'mobx'
import {portDeleteSavedLocationSyncSubject, portSavedLocationSyncSubject, savedPlaces} from '@/core/change-streams/changeStreams'
import {listen} from '@/core/storage/testing/listen'
import {listingMembers} from '../listingMembers'

const work = {recordId: 'p1-1', placeId: 'p1', name: 'Work', address: '1 Road #05-01', latitude: 1.3, longitude: 103.8}

test('a map shows the places that the modular layer keeps, after everybody’s, and has it change them', () => {
  const {mapsRepository} = listingMembers.newStore()
  const shown: string[] = []
  const stop = autorun(() =>
    shown.push(
      mapsRepository
        .getSavedLocations()
        .map(({name}) => name)
        .join(),
    ),
  )
  const [saved, deleted] = [listen(portSavedLocationSyncSubject), listen(portDeleteSavedLocationSyncSubject)]
  // Not awaited: the promise settles only when a listener calls `settle`, and the list doesn't
  // depend on it.
  void mapsRepository.addSavedLocation(work, 'p0-1')
  savedPlaces.next([work])
  mapsRepository.removeSavedLocation(work.recordId)
  savedPlaces.next([])
  stop()
  expect(shown).toEqual(['CBD', 'CBD,Work', 'CBD'])
  expect([saved, deleted]).toMatchObject([[{place: work, replacedId: 'p0-1'}], ['p1-1']])
})
