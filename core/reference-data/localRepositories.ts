/*
 * Two MobX stores keep reference data in memory and hand their fields to `persist`, each store
 * under its own key. Reading gives whatever is held at that moment, an empty object at first, and
 * caching replaces it as a whole. Neither store asks the service or hydrates itself: both are up
 * to the caller.
 */
import {action, makeObservable, observableRef} from 'mobx'
import {persist, type Persisted} from '@/core/older/persist'
import type {GeoReferenceData, ListingReferenceData, NeighborhoodReferenceData} from './types'

/** The copy of the listing reference data that the device keeps. */
export class ListingReferenceDataLocalRepository {
  data: ListingReferenceData = {}
  /**
   * Fields are set in order, so `data` has its empty default by the time `persist` gets this
   * instance.
   */
  private readonly persisted: Persisted = persist(this, 'listing-reference-data', ['data'])

  constructor() {
    // Observed by reference: replacing `data` is noticed, a change inside it is not.
    makeObservable(this, {data: observableRef, cacheData: action})
  }

  fetchData() {
    return this.data
  }
  cacheData(data: ListingReferenceData) {
    this.data = data
  }
  hydrateStore() {
    return this.persisted.hydrateStore()
  }
}

/** The copy of the geo hierarchy and of Singapore's neighbourhoods. */
export class GeoReferenceDataLocalRepository {
  data: GeoReferenceData = {}
  neighborhoodData: NeighborhoodReferenceData = {}
  /**
   * Both fields share one key, and their names here have to match the properties.
   */
  private readonly persisted: Persisted = persist(this, 'geo-reference-data', ['data', 'neighborhoodData'])

  constructor() {
    makeObservable(this, {data: observableRef, neighborhoodData: observableRef, cacheData: action, cacheNeighborhoodData: action})
  }

  fetchData() {
    return this.data
  }
  cacheData(data: GeoReferenceData) {
    this.data = data
  }
  fetchNeighborhoodData() {
    return this.neighborhoodData
  }
  cacheNeighborhoodData(data: NeighborhoodReferenceData) {
    this.neighborhoodData = data
  }
  hydrateStore() {
    return this.persisted.hydrateStore()
  }
}
