/*
 * Keeps the saved places in the database and the older layer's stream of them in step. Saves and
 * deletes from the older layer are taken from the start on. After the first screen, places that
 * this layer had stored by itself are inserted, and then the stream follows the database.
 */
import {concatMap, map, merge} from 'rxjs'
import {attempt} from '@/core/async/attempt'
import {
  portDeleteSavedLocationSyncSubject,
  portSavedLocationSyncSubject,
  type SavedPlace,
  savedPlaces,
} from '@/core/change-streams/changeStreams'
import {inject, injectable} from '@/core/container/injectable'
import {afterFirstScreen} from '@/core/first-screen/firstScreen'
import {SavedPlacesDao} from '@/core/storage/persistent/SavedPlacesDao'
import {AppInitializer} from './AppInitializer'
import {follow} from './follow'
import {handOver} from './storedEntry'

/** As the older layer kept a place by itself. */
interface OlderPlace {
  id: string
  placeId: string
  name: string
  address: string
  latitude: number
  longitude: number
}

/** Devices keep places of earlier versions, too. Without a point there is no way to them, and no map could show them. */
function isPlace(kept: unknown): kept is OlderPlace {
  const {id, name, latitude, longitude} = (kept ?? {}) as Partial<OlderPlace>
  // Coordinates are tested as numbers, not for truth, because 0 is a valid latitude and longitude.
  return Boolean(id && name) && Number.isFinite(latitude) && Number.isFinite(longitude)
}

/** A stored row changes under the eyes of its readers. */
const plain = ({recordId, placeId, name, address, latitude, longitude}: SavedPlace): SavedPlace => ({
  recordId,
  placeId,
  name,
  address,
  latitude,
  longitude,
})

@injectable()
export class SavedLocationInitializer extends AppInitializer {
  constructor(@inject(SavedPlacesDao) private readonly dao: SavedPlacesDao) {
    super()
  }

  async execute() {
    // Requests arrive as functions that concatMap calls one after another, so deleting a place
    // can't overtake the save before it.
    merge(
      portSavedLocationSyncSubject.pipe(
        map(({place, replacedId, settle}) => () => {
          const saving = this.dao.save(place, replacedId)
          // The asker gets the save itself and hears of its failure, while attempt keeps that
          // failure from ending the queue.
          settle(saving)
          return saving
        }),
      ),
      portDeleteSavedLocationSyncSubject.pipe(map(recordId => () => this.dao.delete(recordId))),
    )
      .pipe(concatMap(attempt))
      .subscribe()

    void afterFirstScreen().then(async () => {
      await attempt(() =>
        handOver<{savedLocations: unknown[]}>('saved-location', ({savedLocations = []}) =>
          Promise.all(savedLocations.filter(isPlace).map(place => this.insert(place))),
        ),
      )
      follow(this.dao.observeSavedPlacesList().pipe(map(places => places.map(plain))), savedPlaces)
    })
  }

  private insert({id, placeId, address, latitude, longitude, name}: OlderPlace) {
    return this.dao.insert(placeId, draft => draft.assign({recordId: id, placeId, address, latitude, longitude, name}))
  }
}
