/*
 * Puts together the listings repository from a local source, the viewed listings, and a remote one
 * that asks the services. The three mappers for lists and map pins are made here, while the mapper
 * for details comes from the caller, because it needs services of its own.
 */
import {ListingsRemoteRepository, type ListingsRemoteDependencies} from './ListingsRemoteRepository'
import {ListingsRepository} from './ListingsRepository'
import type {ListingDetailsMapper} from './mappers/ListingDetailsMapper'
import {PaginatedListingsMapper} from './mappers/PaginatedListingsMapper'
import {PaginatedMapPinListingsMapper} from './mappers/PaginatedMapPinListingsMapper'
import {V5PaginatedListingsMapper} from './mappers/V5PaginatedListingsMapper'
import type {ViewedListingsRepository} from './ViewedListingsRepository'

/**
 * Omitting the three mappers keeps callers from passing ones that would be replaced below.
 */
type Dependencies = Omit<ListingsRemoteDependencies, 'mapper' | 'v5Mapper' | 'mapPinListingsMapper'> & {
  listingDetailsMapper: ListingDetailsMapper
  viewedListingsRepository: ViewedListingsRepository
}

export function createListingsRepository({viewedListingsRepository, ...dependencies}: Dependencies) {
  return new ListingsRepository({
    localDataSource: viewedListingsRepository,
    remoteDataSource: new ListingsRemoteRepository({
      ...dependencies,
      mapper: new PaginatedListingsMapper(),
      v5Mapper: new V5PaginatedListingsMapper(),
      mapPinListingsMapper: new PaginatedMapPinListingsMapper(),
    }),
  })
}
