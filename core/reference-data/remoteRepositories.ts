/*
 * Fetches reference data from the service and wraps every outcome in a Result, so that callers
 * look at `isSuccessful` instead of catching. The tagged requests send the entity tag that was
 * stored with an earlier answer and store the new one when data comes. The neighbourhood list has
 * no tag and is judged by its own success flag.
 */
import {ASYNC_STORAGE_GEO_HIERARCHY_REFERENCEDATA_ETAG_KEY, ASYNC_STORAGE_LISTING_REFERENCEDATA_ETAG_KEY} from '@/core/config/clientInfo'
import {BaseRemoteRepository} from '@/core/older/network/BaseRemoteRepository'
import {type ErrorRecord, unknownError} from '@/core/older/network/errorRecords'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import {captureException} from '@/core/report/captureException'
import {asyncStorage} from '@/platform/async-storage'
import type {GeoReferenceData, ListingReferenceData, NeighborhoodReferenceData} from './types'

/** Reference data that travels only when the entity tag of the device's copy is out of date. */
abstract class TaggedRemoteRepository<Data extends object> extends BaseRemoteRepository {
  protected abstract readonly path: string
  protected abstract readonly etagKey: string
  /**
   * A getter, so that each request reads the region and locale anew.
   */
  protected abstract get query(): object

  createHeaders(etag: string) {
    // The tag is spread in last and so wins over a default header of the same name.
    return {...this.createDefaultHeaders(), 'If-None-Match': etag}
  }

  async fetchReferenceData(hasNoLocalData: boolean): Promise<Result<Data>> {
    try {
      // Read inside the try, so that a failing storage also ends in a failed result.
      const storedTag = await asyncStorage.getItem(this.etagKey)
      // A stored tag is sent only when there is a copy to go with it. With the tag 'v1' but no
      // local data the header is empty; otherwise the service could answer that nothing has
      // changed and the device would be left with nothing.
      const {data, headers, status} = await this.networkService.get<Data>({
        path: this.path,
        baseApi: this.urlService.zvsfURL,
        data: this.query,
        options: {...this.authenticationData, headers: this.createHeaders((!hasNoLocalData && storedTag) || '')},
      })
      const etag = headers.get('etag')
      // The tag must describe data that really came. A page of text may carry a tag too, and
      // keeping that one would vouch for a copy the device never got.
      if (status === 200 && etag && typeof data !== 'string') void asyncStorage.setItem(this.etagKey, etag)
      // An answer of 304 also passes as successful here, without usable data, so the caller has to
      // look at the status.
      return new Result(true, data, status)
    } catch (error) {
      captureException(error, {extras: {hasNoLocalData}})
      return failedResult(error as ErrorRecord)
    }
  }
}

export class ListingReferenceDataRemoteRepository extends TaggedRemoteRepository<ListingReferenceData> {
  protected readonly path = '/v1/reference/listing'
  protected readonly etagKey = ASYNC_STORAGE_LISTING_REFERENCEDATA_ETAG_KEY

  protected get query() {
    return this.regionData
  }
}

export class GeoReferenceDataRemoteRepository extends TaggedRemoteRepository<GeoReferenceData> {
  protected readonly path = '/v1/reference/geo/hierarchy'
  protected readonly etagKey = ASYNC_STORAGE_GEO_HIERARCHY_REFERENCEDATA_ETAG_KEY

  protected get query() {
    const {region, locale} = this.regionData
    // This endpoint gets the locale under the name `language`.
    return {region, language: locale}
  }

  constructUnknownResponseError(): ErrorRecord {
    return unknownError
  }

  async fetchNeighborhoodReferenceData(): Promise<Result<NeighborhoodReferenceData>> {
    try {
      const {data, status} = await this.networkService.get<NeighborhoodReferenceData>({
        path: '/bff/v1/geo/neighborhood/list',
        baseApi: this.urlService.marketplaceBffUrl,
        data: {locale: this.regionData.locale},
        options: {headers: this.createDefaultHeaders(), timeout: 2000},
      })
      // A status of 200 isn't enough: unless `isSuccess` is exactly true the answer counts as
      // failed. It is returned, not thrown, so nothing is reported here.
      if (status !== 200 || data.isSuccess !== true) return failedResult(this.constructUnknownResponseError())
      return new Result(true, data, 200)
    } catch (error) {
      captureException(error)
      return failedResult(error as ErrorRecord)
    }
  }
}
