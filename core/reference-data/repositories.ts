/*
 * Joins the local and the remote sources into one place to ask for reference data. A fetch looks
 * at the connection first, then at what the device holds, and asks the service last; a usable
 * answer is cached before it is returned. Both kinds of fetch run inside `guard`, which turns
 * whatever is thrown into a failed result. Neither of them hydrates the local store, so the caller
 * has to do that beforehand if a saved copy is to count.
 */
import type {ErrorRecord} from '@/core/older/network/errorRecords'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import {captureException} from '@/core/report/captureException'
import {isRecord} from '@/core/storage/isRecord'
import type {Connectivity} from '@/platform/connectivity'
import type {GeoReferenceDataLocalRepository, ListingReferenceDataLocalRepository} from './localRepositories'
import type {GeoReferenceDataRemoteRepository, ListingReferenceDataRemoteRepository} from './remoteRepositories'
import type {GeoReferenceData, ListingReferenceData, NeighborhoodReferenceData} from './types'

/**
 * The local repositories fit this by their shape, without naming it.
 */
interface LocalDataSource<Data> {
  data: Data
  cacheData(data: Data): void
  hydrateStore(): Promise<void>
}

interface RemoteDataSource<Data> {
  fetchReferenceData(hasNoLocalData: boolean): Promise<Result<Data>>
}

/**
 * Of the connectivity just `fetch` is asked for, so a plain object with that one method will do.
 */
interface Sources<Local, Remote> {
  localDataSource: Local
  remoteDataSource: Remote
  netInfo: Pick<Connectivity, 'fetch'>
}

/** Chooses between the device's copy and the service. Never rejects. */
class ReferenceDataRepository<Data extends object, Local extends LocalDataSource<Data>, Remote extends RemoteDataSource<Data>> {
  protected readonly localDataSource: Local
  protected readonly remoteDataSource: Remote
  private readonly netInfo: Pick<Connectivity, 'fetch'>

  constructor({localDataSource, remoteDataSource, netInfo}: Sources<Local, Remote>) {
    this.localDataSource = localDataSource
    this.remoteDataSource = remoteDataSource
    this.netInfo = netInfo
  }

  hydrateStore() {
    return this.localDataSource.hydrateStore()
  }

  createLocalDataResponse(): Result<Data> {
    // The status is 200 even when the service said 304 or failed, so the status doesn't tell a
    // caller where the data came from.
    return new Result(true, this.localDataSource.data, 200)
  }

  /** Whatever the service says, the device's copy serves when there is nothing better, even an empty one. */
  fetchReferenceData(): Promise<Result<Data>> {
    return this.guard(async () => {
      if (await this.isOffline()) return this.createLocalDataResponse()
      // An object without keys counts as no data: {} gives a length of 0, and the remote source
      // then leaves out the stored tag to get everything.
      const hasNoLocalData = Object.keys(this.localDataSource.data ?? {}).length === 0
      const result = await this.remoteDataSource.fetchReferenceData(hasNoLocalData)
      // A proxy's page in place of the data arrives as text.
      if (result.status === 304 || !result.isSuccessful || !isRecord(result.data)) return this.createLocalDataResponse()
      // The remote source has stored the tag of this answer, so the copy has to follow, or the tag
      // would stand for data that isn't held.
      this.localDataSource.cacheData(result.data)
      return result
    })
  }

  protected async isOffline() {
    // Only an explicit false means offline. While the state is unknown, null for instance, the
    // request is tried.
    return (await this.netInfo.fetch()).isConnected === false
  }

  protected async guard<Answer>(fetch: () => Promise<Result<Answer>>): Promise<Result<Answer>> {
    try {
      // The await is needed: a promise returned as it is would reject outside this try.
      return await fetch()
    } catch (error) {
      captureException(error)
      return failedResult(error as ErrorRecord)
    }
  }
}

/**
 * Sets the types only; the behaviour is all in the base class.
 */
export class ListingReferenceDataRepository extends ReferenceDataRepository<
  ListingReferenceData,
  ListingReferenceDataLocalRepository,
  ListingReferenceDataRemoteRepository
> {}

export class GeoReferenceDataRepository extends ReferenceDataRepository<
  GeoReferenceData,
  GeoReferenceDataLocalRepository,
  GeoReferenceDataRemoteRepository
> {
  createLocalNeighborhoodDataResponse(): Result<NeighborhoodReferenceData> {
    return new Result(true, this.localDataSource.neighborhoodData, 200)
  }

  /** The list has no tag: it is fetched when the device has none, or when forced. */
  fetchNeighborhoodReferenceData(force = false): Promise<Result<NeighborhoodReferenceData>> {
    return this.guard(async () => {
      const isOffline = await this.isOffline()
      // A missing answer, missing results and an empty list all count as none.
      const hasNone = !this.localDataSource.neighborhoodData?.data?.results?.length
      // Being offline outweighs `force`: the copy is given even if it is empty. Online, a list
      // that is held and not forced is given without a request.
      if (isOffline || !(force || hasNone)) return this.createLocalNeighborhoodDataResponse()
      const result = await this.remoteDataSource.fetchNeighborhoodReferenceData()
      // A failure leaves the copy alone but is returned as it is, whereas `fetchReferenceData`
      // would fall back to the copy.
      if (result.isSuccessful && isRecord(result.data)) this.localDataSource.cacheNeighborhoodData(result.data)
      return result
    })
  }
}
