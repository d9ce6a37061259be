/*
 * Registers the reference data service and the two local repositories it reads from. For both
 * geographic and listing data, a combining repository gets a local source, a remote source and the
 * connectivity check, and the service is built on the pair.
 */
import {GeoReferenceDataLocalRepository, ListingReferenceDataLocalRepository} from '@/core/reference-data/localRepositories'
import {ReferenceDataService} from '@/core/reference-data/ReferenceDataService'
import {GeoReferenceDataRemoteRepository, ListingReferenceDataRemoteRepository} from '@/core/reference-data/remoteRepositories'
import {GeoReferenceDataRepository, ListingReferenceDataRepository} from '@/core/reference-data/repositories'
import {connectivity} from '@/platform/connectivity'
import {provide} from './AppStore'

/**
 * Merges the three members into the store's type, so that `store.referenceDataService` is typed
 * wherever the store is used.
 */
declare module './AppStore' {
  interface StoreMembers {
    geoReferenceDataLocalRepository: GeoReferenceDataLocalRepository
    listingReferenceDataLocalRepository: ListingReferenceDataLocalRepository
    referenceDataService: ReferenceDataService
  }
}

// The local repositories are members of their own, so other code can reach the same ones through
// the store; the remote ones are made inside the service's maker and stay out of it.
provide('geoReferenceDataLocalRepository', () => new GeoReferenceDataLocalRepository())
provide('listingReferenceDataLocalRepository', () => new ListingReferenceDataLocalRepository())

provide('referenceDataService', store => {
  const {appState} = store
  return new ReferenceDataService({
    appState,
    geoReferenceDataRepository: new GeoReferenceDataRepository({
      localDataSource: store.geoReferenceDataLocalRepository,
      remoteDataSource: new GeoReferenceDataRemoteRepository(store),
      netInfo: connectivity,
    }),
    listingReferenceDataRepository: new ListingReferenceDataRepository({
      localDataSource: store.listingReferenceDataLocalRepository,
      remoteDataSource: new ListingReferenceDataRemoteRepository(store),
      netInfo: connectivity,
    }),
  })
})
