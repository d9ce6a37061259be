import {makeObservable, observableRef, runInAction} from 'mobx'
import {
  portDeleteSavedLocationSyncSubject,
  portSavedLocationSyncSubject,
  type SavedPlace,
  savedPlaces,
} from '@/core/change-streams/changeStreams'
import type {RemoteRepositoryDependencies} from '@/core/older/network/BaseRemoteRepository'
import {CBD_LOCATION} from '@/core/places/savedPlaceTypes'
import {buildConfig} from '@/platform/build-config'
import {MapsRemoteRepository} from './MapsRemoteRepository'

/** What maps show, and the user's own places, which the modular layer keeps. */
export class MapsRepository extends MapsRemoteRepository {
  private own: readonly SavedPlace[] = savedPlaces.value

  constructor(dependencies: RemoteRepositoryDependencies) {
    super(dependencies)
    makeObservable<this, 'own'>(this, {own: observableRef})
    savedPlaces.subscribe(places => runInAction(() => (this.own = places)))
  }

  /** After the one that everybody in Singapore has. */
  getSavedLocations(): readonly SavedPlace[] {
    const everybodys = CBD_LOCATION[buildConfig.COUNTRY]
    return everybodys ? [everybodys, ...this.own] : this.own
  }

  /** In the place of another one or, when it is saved already, under its new name. Fails where the device can't keep it. */
  async addSavedLocation(place: SavedPlace, replacedId?: string) {
    await new Promise(settle => portSavedLocationSyncSubject.next({place, replacedId, settle}))
  }

  removeSavedLocation(recordId: string) {
    portDeleteSavedLocationSyncSubject.next(recordId)
  }
}
