/*
 * Answers which places of given types lie around a listing, and keeps the answer as rows in the
 * in-memory store. A subscription starts the work: where a region's listings bring their own
 * stations, a train type is answered from the listing, while other types are looked up in
 * parallel, first in the rows, then in the listing's schools or the nearby search with the route
 * table. The joined result loses its duplicates, is sorted by walking distance and written back,
 * so that a later request for the same listing and type can skip the services.
 */
import {defer, firstValueFrom, type Observable} from 'rxjs'
import {PlacesNearbyApi} from '@/core/api/maps/PlacesNearbyApi'
import {RouteTableApi} from '@/core/api/mobile-bff/RouteTableApi'
import {BuildProfile, buildProfileId} from '@/core/config/BuildProfile'
import {inject, injectable} from '@/core/container/injectable'
import type {Station} from '@/core/listing/ListingFacts'
import {measuredFrom} from '@/core/places/measuredFrom'
import type {Poi} from '@/core/places/Poi'
import {PoiDao} from '@/core/storage/in-memory/daos/PoiDao'
import type {NearbyPoi} from '@/core/storage/in-memory/tables/ListingEntity'
import type {PoiEntity} from '@/core/storage/in-memory/tables/PoiEntity'
import {pageParts} from '../../state/pageParts'
import {regionTrainType} from './poiCategoryGroup'
import {byDistance, mapMrtList, mapV5SchoolsToPoiEntity, mapWithRouteProfile} from './poiMappers'

interface Surroundings {
  listingId: string
  poiMrtList?: readonly Station[] | null
  poiSchools?: readonly NearbyPoi[] | null
  latitude: number
  longitude: number
  /**
   * When set, distances and times that came with the listing are replaced by ones measured from
   * the latitude and longitude given here.
   */
  isHidden?: boolean
  /** Place types. */
  categories: readonly string[]
}

/** Places around a listing. What was found once is kept as long as the listing is. */
@injectable()
export class PoiRepository {
  constructor(
    @inject(RouteTableApi) private readonly routes: RouteTableApi,
    @inject(PlacesNearbyApi) private readonly places: PlacesNearbyApi,
    @inject(PoiDao) private readonly dao: PoiDao,
    @inject(buildProfileId) private readonly buildProfile: BuildProfile,
  ) {}

  /**
   * The search starts anew on each subscription, so the same observable can be subscribed to again
   * after a failure.
   */
  observePoiByCategories(around: Surroundings): Observable<Poi[]> {
    return defer(() => this.find(around))
  }

  private async find(around: Surroundings): Promise<Poi[]> {
    const {listingId, poiMrtList: listingMrt, categories} = around
    const {buildProfile} = this
    const hasOwnStations = buildProfile === BuildProfile.Singapore || buildProfile === BuildProfile.Thailand
    // One train type among the categories is enough to answer the whole request with stations;
    // other types asked for along with it are not looked up.
    if (hasOwnStations && categories.some(type => regionTrainType(buildProfile).includes(type)))
      return this.store(listingId, asTold(mapMrtList({listingMrt, buildProfile, placeTypes: categories}), around))

    const found = (await Promise.all(categories.map(type => this.ofType(type, around)))).flat()
    const known = new Set<string>()
    // Set.add returns the set, which is truthy, so a place passes the first time its placeId is
    // seen. The order of the categories decides under which type a place found twice is kept.
    const once = found.filter(({placeId}) => !known.has(placeId) && known.add(placeId))
    return this.store(listingId, once.sort(byDistance))
  }

  private async ofType(type: string, around: Surroundings): Promise<Poi[]> {
    const {listingId, latitude, longitude, poiSchools} = around
    const stored = await firstValueFrom(this.dao.observePoiListByCategory(listingId, type))
    // An empty list can't be told from a type that was never looked up, so a type without places
    // is asked for again next time.
    if (stored.length > 0) return stored.map(row => poiOf(listingId, row))
    if (type === 'school' && pageParts[this.buildProfile].bringsSchools) return asTold(mapV5SchoolsToPoiEntity(poiSchools ?? []), around)

    const placesNearbyResponse = await this.places.getPlacesNearby({location: `${latitude},${longitude}`, type})
    if (placesNearbyResponse.results.length === 0) return []
    // The order of the results must stay as it is, because the routes are matched to the places by
    // index.
    const destinations = placesNearbyResponse.results.map(({geometry: {location}}) => ({latitude: location.lat, longitude: location.lng}))
    const routeDistanceResponse = await this.routes.getRouteDistance({source: {latitude, longitude}, destinations})
    return mapWithRouteProfile({placesNearbyResponse, placeType: type, routeDistanceResponse})
  }

  /**
   * Rows read from the store come through here again, so poiOf has to undo exactly what the key
   * adds; otherwise the prefix would grow with each round.
   */
  private async store(listingId: string, places: readonly Poi[]): Promise<Poi[]> {
    const rows = places.map(({id, ...fields}) => ({
      poiId: keyOf(listingId, fields.category) + id,
      builder: (row: {assign(values: object): void}) => row.assign({...fields, listingId}),
    }))
    return (await this.dao.upsert(rows)).map(row => poiOf(listingId, row))
  }
}

/** What comes with a listing is measured from its door: three such distances would lead anybody to a hidden one. */
const asTold = (places: Poi[], around: Surroundings) => (around.isHidden ? places.map(measuredFrom(around)).sort(byDistance) : places)

/** Two open homes of one project have the same places around them: each keeps rows of its own, and a station and a school may share a number. */
const keyOf = (listingId: string, category: string) => `${listingId}/${category}/`

function poiOf(listingId: string, row: PoiEntity): Poi {
  const {placeId, name, latitude, longitude, walkingDistance, walkingTime, category, poiTypes, badges} = row
  // For listing 7, "7/shopping_mall/shopping_mall-both" becomes "shopping_mall-both" again.
  const id = row.id.slice(keyOf(listingId, category).length)
  return {id, placeId, name, latitude, longitude, walkingDistance, walkingTime, category, poiTypes, badges}
}
