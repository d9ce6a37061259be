/*
 * Extends the core members with the reference data service and its local repositories, for both
 * geographic and listing data. The service joins local and remote sources with the connectivity
 * check.
 */
import {GeoReferenceDataLocalRepository, ListingReferenceDataLocalRepository} from '@/core/reference-data/localRepositories'
import {ReferenceDataService} from '@/core/reference-data/ReferenceDataService'
import {GeoReferenceDataRemoteRepository, ListingReferenceDataRemoteRepository} from '@/core/reference-data/remoteRepositories'
import {GeoReferenceDataRepository, ListingReferenceDataRepository} from '@/core/reference-data/repositories'
import {connectivity} from '@/platform/connectivity'
import {coreMembers} from './AppStore'

/**
 * `coreMembers` is the base because the service needs `appState` and the remote repositories are
 * handed the whole store.
 */
export const referenceDataMembers = coreMembers
  .with({
    geoReferenceDataLocalRepository: () => new GeoReferenceDataLocalRepository(),
    listingReferenceDataLocalRepository: () => new ListingReferenceDataLocalRepository(),
  })
  .with({
    // Sits in a second layer because it reads the two local repositories, which the first layer
    // adds. The remote and combining repositories are created here and are not members.
    referenceDataService: store =>
      new ReferenceDataService({
        appState: store.appState,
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
      }),
  })
