/*
 * Keeps a persisted list that MobX observes by reference: assigning a new array is noticed,
 * pushing into the old one isn't.
 */
import {makeObservable, observableRef} from 'mobx'
import {persist} from '@/core/older/persist'
import type {SavedLocation} from './SavedLocation'

/** The places that the user has saved. */
export class MapsLocalRepository {
  savedLocations: SavedLocation[] = []
  private readonly persisted = persist<MapsLocalRepository>(this, 'saved-location', ['savedLocations'])

  constructor() {
    makeObservable(this, {savedLocations: observableRef})
  }

  hydrateStore() {
    return this.persisted.hydrateStore()
  }
}
