import {runInAction} from 'mobx'
import {
  backportEditLegacyLocationSyncSubject,
  backPortDeleteSavedLocationSyncSubject,
  backportSavedLocationSyncSubject,
  portDeleteSavedLocationSyncSubject,
  portSavedLocationSyncSubject,
} from '@/core/change-streams/changeStreams'
import type {RemoteRepositoryDependencies} from '@/core/older/network/BaseRemoteRepository'
import {isSavedPlace} from '@/core/places/isSavedPlace'
import {CBD_LOCATION} from '@/core/places/savedPlaceTypes'
import {buildConfig} from '@/platform/build-config'
import type {MapsLocalRepository} from './MapsLocalRepository'
import {MapsRemoteRepository} from './MapsRemoteRepository'
import type {SavedLocation} from './SavedLocation'

interface Dependencies extends RemoteRepositoryDependencies {
  localRepository: Pick<MapsLocalRepository, 'savedLocations'>
}

/** What maps show, and the user's own places, which the listing page keeps as well: each side hears of the other's changes. */
export class MapsRepository extends MapsRemoteRepository {
  private readonly local: Dependencies['localRepository']

  constructor({localRepository, ...dependencies}: Dependencies) {
    super(dependencies)
    this.local = localRepository
    backportSavedLocationSyncSubject.subscribe(location => this.put(location))
    backportEditLegacyLocationSyncSubject.subscribe(({prevRecordId, ...location}) => this.put(location, [prevRecordId]))
    backPortDeleteSavedLocationSyncSubject.subscribe(id => this.drop(id))
  }

  /** With the one that everybody in Singapore has. */
  getSavedLocations(): SavedLocation[] {
    const everybodys = CBD_LOCATION[buildConfig.COUNTRY]
    return [...this.local.savedLocations.filter(isSavedPlace), ...(everybodys ? [everybodys] : [])]
  }

  /** In the place of another one or, when it is saved already, under its new name: in one step, so that no interruption leaves it twice. */
  addSavedLocation(location: SavedLocation, replacedId?: string) {
    const replaced = this.local.savedLocations.filter(({id, placeId}) => id === replacedId || placeId === location.placeId)
    const ids = replaced.map(({id}) => id)
    this.put({...location, createdTime: replaced[0]?.createdTime ?? location.createdTime}, ids)
    // The listing page would keep an older entry of the same place.
    for (const id of ids) portDeleteSavedLocationSyncSubject.next(id)
    portSavedLocationSyncSubject.next(location)
  }

  removeSavedLocation({id}: Pick<SavedLocation, 'id'>) {
    this.drop(id)
    portDeleteSavedLocationSyncSubject.next(id)
  }

  private put(location: SavedLocation, replacedIds: string[] = []) {
    runInAction(() => {
      this.local.savedLocations = [...this.local.savedLocations.filter(({id}) => !replacedIds.includes(id)), location]
    })
  }

  private drop(removed: string) {
    runInAction(() => {
      this.local.savedLocations = this.local.savedLocations.filter(({id}) => id !== removed)
    })
  }
}
