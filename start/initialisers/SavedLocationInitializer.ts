import {attempt} from '@/core/async/attempt'
import {concatMap, map, merge} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {
  type LegacySavedLocation,
  portDeleteSavedLocationSyncSubject,
  portSavedLocationSyncSubject,
} from '@/core/change-streams/changeStreams'
import {afterFirstScreen} from '@/core/first-screen/firstScreen'
import {isSavedPlace} from '@/core/places/isSavedPlace'
import {SavedPlacesDao} from '@/core/storage/persistent/SavedPlacesDao'
import {AppInitializer} from './AppInitializer'
import {handOverOnce} from './storedEntry'

@injectable()
export class SavedLocationInitializer extends AppInitializer {
  constructor(@inject(SavedPlacesDao) private readonly dao: SavedPlacesDao) {
    super()
  }

  async execute() {
    // An edited place arrives as the end of the old one and then the new one, so the order counts.
    merge(
      portSavedLocationSyncSubject.pipe(map(location => () => this.insert(location))),
      portDeleteSavedLocationSyncSubject.pipe(map(id => () => this.dao.delete(id))),
    )
      .pipe(concatMap(attempt))
      .subscribe()

    void afterFirstScreen().then(() =>
      attempt(() =>
        handOverOnce<{savedLocations: LegacySavedLocation[]}>('saved-location', ({savedLocations = []}) =>
          Promise.all(savedLocations.filter(isSavedPlace).map(location => attempt(() => this.insert(location)))),
        ),
      ),
    )
  }

  private insert({id, placeId, address, latitude, longitude, name}: LegacySavedLocation) {
    return this.dao.insert(placeId, draft => draft.assign({recordId: id, placeId, address, latitude, longitude, name}))
  }
}
