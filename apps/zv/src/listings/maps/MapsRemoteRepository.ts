/*
 * Asks the map services for clusters, bounds, places, routes and addresses, and turns answers and
 * failures alike into a Result. Searches go through ask, which adds the defaults, and place
 * lookups through proxy or publicMaps; all of these meet in read, which throws on a body that
 * can't be used. Only the route table bypasses read. Nearby places and reverse geocoding have a
 * second source, tried by insteadOf after the proxy has failed. The extras handed on with a
 * failure leave out coordinates and the search keyword.
 */
import {
  checked,
  type DirectionsAnswer,
  type PlaceAnswer,
  type PlacesAutoCompleteAnswer,
  type PlacesNearbyAnswer,
} from '@/core/api/maps/placeAnswers'
import {refererOf} from '@/core/api/maps/refererOf'
import {APPLICATION_TOKEN} from '@/core/config/clientInfo'
import {operatorSettings} from '@/core/config/operatorSettings'
import {ListingIntent, SearchMarket} from '@/core/market-data/codes'
import {attempt, reported} from '@/core/older/network/attempt'
import {BaseRemoteRepository} from '@/core/older/network/BaseRemoteRepository'
import {type ErrorRecord, unknownError} from '@/core/older/network/errorRecords'
import type {RequestOptions, ServiceRequest} from '@/core/older/network/NetworkService'
import {type FailedResult, failedResult, Result} from '@/core/older/network/OlderResult'
import {mapPublicDirectionResponse} from '@/core/places/mapPublicDirectionResponse'
import type {Poi, Transit} from '@/core/places/Poi'
import type {TravelMode} from '@/core/places/TravelMode'
import {captureException} from '@/core/report/captureException'
import {buildConfig} from '@/platform/build-config'
import {mapsKey} from '@/platform/build-config/mapsKey'
import {geolocation} from '@/platform/location'
import type {Bounds, Coordinate} from '@/platform/map'
import {PAGE_SIZE, type SearchQuery, STATUS_CODE} from '@zv/criteria/searchParams'
import {type MapCluster, mapBounds, mapCluster, type SentBounds, type SentCluster} from './MapCluster'
import {type RouteTableRow, toNearbyPlaces} from './NearbyPlace'
import type {PlaceSuggestion} from './PlaceSuggestion'

interface ClusterRequest {
  searchCriteriaParam: SearchQuery
  zoom: number
  bounds: Bounds
  requestOptions?: RequestOptions
}

/**
 * Ends of the range of zooms sent for clusters; both can be sent themselves.
 */
const GET_CLUSTERS_MINIMUM_ZOOM = 4
const GET_CLUSTERS_MAXIMUM_ZOOM = 17

/**
 * Sent as maxbed for rented homes when the search gives no number itself.
 */
const MOST_BEDS_FOR_RENT = 5

/**
 * Latitude comes first, without a space, as in "1.3,103.8".
 */
const pairOf = ({latitude, longitude}: Coordinate) => `${latitude},${longitude}`

export interface CurrentLocation extends Coordinate {
  address: string
  /** No homes of ours are there. */
  isOutside?: boolean
}

interface GeocodingAnswer {
  results?: {formatted_address?: string; address_components?: {short_name: string; types: string[]}[]}[]
}

interface NearbyRequest extends Coordinate {
  /** One kind of place. */
  type: string
  /** In metres. */
  radius?: number
}

/** Homes, places, ways and addresses as maps need them. Reports tell which call has failed, and never where the user is. */
export class MapsRemoteRepository extends BaseRemoteRepository {
  /** Around all that a search finds; no bounds for one that finds nothing. */
  getMapBound(searchCriteriaParam: SearchQuery, requestOptions?: RequestOptions): Promise<Result<{bounds?: Bounds}>> {
    // Absent bounds are passed on as undefined and the result still succeeds, so callers have to
    // tell that from a failure.
    return this.ask<{bounds?: SentBounds}, {bounds?: Bounds}>('/v1/map/bounds', searchCriteriaParam, requestOptions, ({bounds}) => ({
      bounds: bounds && mapBounds(bounds),
    }))
  }

  getMapCluster({searchCriteriaParam, zoom, bounds, requestOptions}: ClusterRequest): Promise<Result<{clusters: MapCluster[]}>> {
    // A zoom of 3 is sent as 4 and one of 20 as 17; 12.3 goes as it is.
    const view = {
      zoom: Math.min(Math.max(zoom, GET_CLUSTERS_MINIMUM_ZOOM), GET_CLUSTERS_MAXIMUM_ZOOM),
      ne: pairOf(bounds.northEast),
      sw: pairOf(bounds.southWest),
    }
    // The view is spread after the search, so its zoom and corners replace any of the same name
    // there.
    return this.ask<{clusters: SentCluster[]}, {clusters: MapCluster[]}>(
      '/v1/map/cluster',
      {...searchCriteriaParam, ...view},
      requestOptions,
      ({clusters}) => ({
        clusters: clusters.map(mapCluster),
      }),
    )
  }

  /** Places of a type with the walk to each. */
  async getNearbyPlaces({type, radius = 1000, ...from}: NearbyRequest): Promise<Result<{results: Poi[]}>> {
    const query = {location: pairOf(from), type, radius}
    try {
      const {data, status} = await this.proxy<PlacesNearbyAnswer>('/placesNearby', {...this.inLanguage, ...query})
      const destinations = data.results.map(({geometry: {location}}) => ({latitude: location.lat, longitude: location.lng}))
      // With no places there is nothing to route to, so the second request is saved.
      const routes = destinations.length > 0 ? await this.getRouteTableProfile(from, destinations) : undefined
      // Failed routes don't fail the places: with no rows, toNearbyPlaces estimates each walk.
      return new Result(true, {...data, results: toNearbyPlaces(data, type, from, routes?.isSuccessful ? routes.data : [])}, status)
    } catch (error) {
      return this.insteadOf(error, {type, radius}, async () => {
        // No routes are asked for on this path, so the walks are estimates throughout.
        const {data, status} = await this.publicMaps<PlacesNearbyAnswer>('/maps/api/place/nearbysearch/json', query)
        return {data: {...data, results: toNearbyPlaces(data, type, from)}, status}
      })
    }
  }

  async geocodeCoordinate(point: Coordinate): Promise<Result<GeocodingAnswer>> {
    const query = {latlng: pairOf(point), ...this.inLanguage}
    try {
      const {data, status} = await this.proxy<GeocodingAnswer>('/reverseGeocode', query)
      return new Result(true, data, status)
    } catch (error) {
      return this.insteadOf(error, {path: '/reverseGeocode'}, () =>
        this.publicMaps<GeocodingAnswer>('/maps/api/geocode/json', {...query, sensor: true}),
      )
    }
  }

  /** Where the device is, in words that people know the place by. */
  async getCurrentLocation(withAddress = true): Promise<Result<CurrentLocation>> {
    try {
      const {latitude, longitude} = await geolocation.currentPosition()
      // The coordinates serve as the address until a better one is found, so a failed lookup still
      // gives a successful result, though without isOutside.
      const here = {latitude, longitude, address: `${latitude}, ${longitude}`}
      const known = withAddress ? await this.geocodeCoordinate(here) : undefined
      if (!known?.isSuccessful || !known.data.results) return new Result(true, here, 200)
      // Where nothing has an address there are no homes of ours either.
      const [place] = known.data.results
      // Only the first result is read for the country. "SG" is lowered to compare with COUNTRY;
      // where no country is given, the place counts as inside.
      const country = place?.address_components?.find(({types}) => types.includes('country'))?.short_name
      const isOutside = !place || (country !== undefined && country.toLowerCase() !== buildConfig.COUNTRY)
      // A missing or empty formatted_address spreads nothing, so the coordinates stay.
      return new Result(true, {...here, isOutside, ...(place?.formatted_address && {address: place.formatted_address})}, 200)
    } catch (error) {
      captureException(error)
      return new Result(false, {message: (error as Error).message, code: '400'}, 400)
    }
  }

  /** Places of the market whose name or address holds the keyword. */
  async getAutoCompletePlacesWithDetails(keyword: string): Promise<Result<PlaceSuggestion[]>> {
    try {
      const query = {input: keyword, components: `country:${buildConfig.COUNTRY.toUpperCase()}`}
      const {data, status} = await this.proxy<PlacesAutoCompleteAnswer>('/v2/placesAutoComplete', query)
      // A failed lookup comes back as a result rather than a rejection, so one bad place doesn't
      // sink Promise.all. Details keep the order of the predictions, which lets the index below
      // join the two.
      const details = await Promise.all(data.predictions.map(({place_id}) => this.fetchPlaceDetails(place_id)))
      const suggestions = data.predictions.flatMap(({description, structured_formatting}, index): PlaceSuggestion[] => {
        const found = details[index]
        if (!found.isSuccessful) return []
        const {place_id: id, name, formatted_address: address, geometry} = found.data.result
        const longName = description || name
        const {lat: latitude, lng: longitude} = geometry.location
        return [
          {id, placeId: id, name: longName, longName, shortName: structured_formatting?.main_text ?? '', address, latitude, longitude},
        ]
      })
      // Nothing found is an answer; nothing but failures isn't.
      const failed = details.find(({isSuccessful}) => !isSuccessful)
      // Of two predictions, one failure gives one suggestion; two failures give the first failure.
      // No predictions at all leave failed undefined and give an empty list.
      return failed && suggestions.length === 0 ? (failed as FailedResult) : new Result(true, suggestions, status)
    } catch (error) {
      return reported(error, {path: '/v2/placesAutoComplete'})
    }
  }

  fetchPlaceDetails(id: string): Promise<Result<PlaceAnswer>> {
    return attempt({id}, () => this.proxy<PlaceAnswer>('/place', {placeid: id}))
  }

  /** The ways from a point to some others, in their order. */
  getRouteTableProfile(source: Coordinate, destinations: Coordinate[], modes: TravelMode[] = ['foot']): Promise<Result<RouteTableRow[]>> {
    // Only the modes are put in the report, as the source may be the user's position.
    return attempt({profile: modes}, () =>
      this.networkService.post<RouteTableRow[]>({
        baseApi: this.urlService.bffUrl,
        path: '/v1/route/table',
        data: {source, destinations, modes},
        options: {param: {region: this.regionData.region}},
      }),
    )
  }

  /** The way by public transport; none where people would walk. */
  fetchDirections(origin: Coordinate, destination: Coordinate): Promise<Result<Pick<Transit, 'train'>>> {
    return attempt({path: '/directions'}, async () => {
      const query = {origin: pairOf(origin), destination: pairOf(destination), mode: 'transit'}
      const {data, status} = await this.proxy<DirectionsAnswer>('/directions', query)
      // An empty list of routes counts as a failure, unlike a route without a train, which gives
      // an empty object.
      if (data.routes.length === 0) throw unknownError
      const train = mapPublicDirectionResponse(data)
      return {data: train ? {train} : {}, status}
    })
  }

  private get inLanguage() {
    return {language: this.regionData.locale}
  }

  private proxy<Sent>(path: string, data: object) {
    const options = {ignoreAuth: true, headers: refererOf(this.platform.OS)}
    return this.read<Sent>({baseApi: this.urlService.googleMapsProxyReferrerUrl, path, data, options})
  }

  /**
   * The key is added here and so stays out of the query that callers build and also hand to the
   * proxy.
   */
  private publicMaps<Sent>(path: string, data: object) {
    return this.read<Sent>({baseApi: operatorSettings.mapsApi, path, data: {...data, key: mapsKey}, options: {ignoreAuth: true}})
  }

  /** A service that is down may answer with a web page and status 200. */
  private async read<Sent>(request: ServiceRequest) {
    const answer = await this.networkService.get<Sent>(request)
    // A web page arrives as a string, and typeof null is "object", hence both tests. A refusal
    // that comes as a proper object passes them and is left to checked, which throws on it.
    if (!answer.data || typeof answer.data !== 'object') throw unknownError
    checked(answer.data)
    return answer
  }

  /** The public service steps in where the build has a key for it. */
  private async insteadOf<Value>(
    error: unknown,
    extras: Record<string, unknown>,
    ask: () => Promise<{data: Value; status: number}>,
  ): Promise<Result<Value>> {
    // The first failure is reported even if the public service then answers. Without a key that
    // failure is the result.
    const failed = reported(error, extras)
    return mapsKey ? attempt(extras, ask) : failed
  }

  private async ask<Sent, Read>(path: string, query: SearchQuery, options: RequestOptions | undefined, read: (sent: Sent) => Read) {
    try {
      // The search is spread last, so a page, limit or status_code of its own replaces the
      // default.
      const {data, status} = await this.read<Sent>({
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
      // The mapping runs inside the try, so an answer that can't be mapped becomes a failed result
      // too.
      return new Result(true, read(data), status)
    } catch (error) {
      return failedResult(error as ErrorRecord)
    }
  }
}

/** A search as the service of the map takes it, which knows neither agents nor types of flats. */
export function processMapSearchCriteriaParams({agent_id: _agent, hdb_type: _flats, ...query}: SearchQuery): SearchQuery {
  // Both conditions are needed: shops for rent and homes for sale go without a maxbed unless the
  // search has one.
  const isHomeForRent = query.listing_type === ListingIntent.Rent && query.market === SearchMarket.Residential
  // A maxbed of 2 stays, as does 0; a missing one or one that isn't a number becomes 5.
  return isHomeForRent && typeof query.maxbed !== 'number' ? {...query, maxbed: MOST_BEDS_FOR_RENT} : query
}
