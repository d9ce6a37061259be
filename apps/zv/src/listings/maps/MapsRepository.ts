import {APPLICATION_TOKEN} from '@/core/config/clientInfo'
import {ListingIntent, SearchMarket} from '@/core/market-data/codes'
import {BaseRemoteRepository} from '@/core/older/network/BaseRemoteRepository'
import {type ErrorRecord, unknownError} from '@/core/older/network/errorRecords'
import type {RequestOptions} from '@/core/older/network/NetworkService'
import {failedResult, Result} from '@/core/older/network/OlderResult'
import {buildConfig} from '@/platform/build-config'
import type {Bounds, Coordinate} from '@/platform/map'
import {PAGE_SIZE, type SearchQuery, STATUS_CODE} from '@zv/criteria/searchParams'
import {type MapCluster, mapBounds, mapCluster, type SentBounds, type SentCluster} from './MapCluster'

interface ClusterRequest {
  searchCriteriaParam: SearchQuery
  zoom: number
  bounds: Bounds
  requestOptions?: RequestOptions
}

const GET_CLUSTERS_MINIMUM_ZOOM = 4
const GET_CLUSTERS_MAXIMUM_ZOOM = 17

/** The service of the map doesn't know them. */
const BLACK_LIST_MAP_SEARCH_PARAMS = ['agent_id', 'hdb_type']

const MOST_BEDS_FOR_RENT = 5

const pairOf = ({latitude, longitude}: Coordinate) => `${latitude},${longitude}`

/** Where on the map the homes of a search are. */
export class MapsRepository extends BaseRemoteRepository {
  /** Around all that a search finds; no bounds for one that finds nothing. */
  getMapBound(searchCriteriaParam: SearchQuery, requestOptions?: RequestOptions): Promise<Result<{bounds?: Bounds}>> {
    return this.ask<{bounds?: SentBounds}, {bounds?: Bounds}>('/v1/map/bounds', searchCriteriaParam, requestOptions, ({bounds}) => ({
      bounds: bounds && mapBounds(bounds),
    }))
  }

  getMapCluster({searchCriteriaParam, zoom, bounds, requestOptions}: ClusterRequest): Promise<Result<{clusters: MapCluster[]}>> {
    const view = {
      zoom: Math.min(Math.max(zoom, GET_CLUSTERS_MINIMUM_ZOOM), GET_CLUSTERS_MAXIMUM_ZOOM),
      ne: pairOf(bounds.northEast),
      sw: pairOf(bounds.southWest),
    }
    return this.ask<{clusters: SentCluster[]}, {clusters: MapCluster[]}>(
      '/v1/map/cluster',
      {...searchCriteriaParam, ...view},
      requestOptions,
      ({clusters}) => ({
        clusters: clusters.map(mapCluster),
      }),
    )
  }

  private async ask<Sent, Read>(path: string, query: SearchQuery, options: RequestOptions | undefined, read: (sent: Sent) => Read) {
    try {
      const {data, status} = await this.networkService.get<Sent>({
        baseApi: this.urlService.zvsfURL,
        path,
        data: {
          page: 1,
          limit: PAGE_SIZE,
          status_code: STATUS_CODE,
          ...this.regionData,
          access_token: APPLICATION_TOKEN[buildConfig.COUNTRY],
          ...processMapSearchCriteriaParams(query),
        },
        options,
      })
      // A service that is down may answer with a web page and status 200.
      if (!data || typeof data !== 'object') throw unknownError
      return new Result(true, read(data), status)
    } catch (error) {
      return failedResult(error as ErrorRecord)
    }
  }
}

/** A search as the service of the map takes it. */
export function processMapSearchCriteriaParams(query: SearchQuery): SearchQuery {
  const known = Object.fromEntries(Object.entries(query).filter(([name]) => !BLACK_LIST_MAP_SEARCH_PARAMS.includes(name)))
  const isHomeForRent = known.listing_type === ListingIntent.Rent && known.market === SearchMarket.Residential
  return isHomeForRent && typeof known.maxbed !== 'number' ? {...known, maxbed: MOST_BEDS_FOR_RENT} : known
}
