/*
 * Keeps the user's saved places in persistent storage and works out how to reach them from a given
 * point. Changes go through the dao, and saving or deleting then continues as the observed list.
 * For display, each record starts with a measured estimate, and the route table and the directions
 * service are asked in parallel to fill in its ways. The map of known ways belongs to the caller
 * and is filled here, so it has to be used with one point only.
 */
import {concat, defer, ignoreElements, map, merge, type Observable, of} from 'rxjs'
import {DirectionsApi} from '@/core/api/maps/DirectionsApi'
import {type Coordinates, RouteTableApi} from '@/core/api/mobile-bff/RouteTableApi'
import {inject, injectable} from '@/core/container/injectable'
import {reporterException} from '@/core/network/reporterException'
import {addressToKeep} from '@/core/places/add/addressToKeep'
import {mapPublicDirectionResponse} from '@/core/places/mapPublicDirectionResponse'
import {measuredFrom} from '@/core/places/measuredFrom'
import type {SavedPoi} from '@/core/places/Poi'
import {SavedPlacesDao} from '@/core/storage/persistent/SavedPlacesDao'
import type {SavedPlacesEntity} from '@/core/storage/persistent/SavedPlacesEntity'
import {isExpectedError} from '@/core/use-case/isExpectedError'
import type {PlaceChoice} from './PlaceChoice'

/** A place without one of its times is still worth showing. */
const unlessFailed = <Answer>(answer: Promise<Answer>): Promise<Answer | undefined> =>
  answer.catch((error: unknown) => {
    // Expected errors pass silently and others are reported, but both end as undefined, so one
    // failed service doesn't take the other's answer with it.
    if (!isExpectedError(error)) reporterException(error)
    return undefined
  })

interface SeenFrom extends Coordinates {
  savedPlacesEntities: readonly SavedPlacesEntity[]
  /** What has been found from this point, by record: nothing is asked for twice. */
  known: Map<string, SavedPoi>
}

/** The places that the user wants to know the way to. The older layer reads them, and has its own saved here. */
@injectable()
export class SavedPlacesRepository {
  constructor(
    @inject(RouteTableApi) private readonly routes: RouteTableApi,
    @inject(DirectionsApi) private readonly directions: DirectionsApi,
    @inject(SavedPlacesDao) private readonly dao: SavedPlacesDao,
  ) {}

  observeSavedPlacesList(): Observable<SavedPlacesEntity[]> {
    return this.dao.observeSavedPlacesList()
  }

  /** A place that is saved already takes the new name. */
  setSavedPlaces(name: string, place: PlaceChoice): Observable<SavedPlacesEntity[]> {
    return this.afterwards(() => this.save(name, place))
  }

  /**
   * Saving makes a new record id, so later changes should take the id from the entity that this
   * emits.
   */
  updateSavedPlace(prevRecordId: string, name: string, place: PlaceChoice): Observable<SavedPlacesEntity> {
    return defer(() => this.save(name, place, prevRecordId))
  }

  deleteSavedPlace(recordId: string): Observable<SavedPlacesEntity[]> {
    return this.afterwards(() => this.dao.delete(recordId))
  }

  /** The places as seen from a point, the one that was saved last first: at once, and again with every way that has been found. */
  fetchSavedPlacesList({savedPlacesEntities, known, ...source}: SeenFrom): Observable<SavedPoi[]> {
    const missing = savedPlacesEntities.filter(({recordId}) => !known.has(recordId))
    // Each task stores its result in the map and emits nothing of use; the emission is just the
    // signal to build the list again.
    const found = missing.map(place => defer(async () => void known.set(place.recordId, await this.withWays(source, place))))
    // The first signal comes at once, before any service has answered. With two missing records
    // the list is emitted three times, with none missing once.
    return merge(of(undefined), ...found).pipe(
      map(() =>
        savedPlacesEntities.map(place => known.get(place.recordId) ?? {...seenFrom(source, place), areWaysLoading: true}).reverse(),
      ),
    )
  }

  private save(name: string, place: PlaceChoice, replacedId?: string) {
    const {placeId, latitude, longitude} = place
    // The time keeps ids of the same place apart between saves, and the replaced id tells the dao
    // which record has to give way.
    const recordId = `${placeId}-${Date.now()}`
    return this.dao.save({recordId, placeId, name, address: addressToKeep(place), latitude, longitude}, replacedId)
  }

  private afterwards(change: () => Promise<unknown>) {
    // The list is subscribed to once the change has completed, so its first value already contains
    // it. The result of the change itself is dropped, and a failed change ends the stream with its
    // error.
    return concat(defer(change).pipe(ignoreElements()), this.observeSavedPlacesList())
  }

  private async withWays(source: Coordinates, saved: SavedPlacesEntity): Promise<SavedPoi> {
    const {latitude, longitude} = saved
    const [routes, directions] = await Promise.all([
      unlessFailed(this.routes.getRouteDistance({source, destinations: [{latitude, longitude}]})),
      unlessFailed(
        this.directions.getDirections({
          origin: `${source.latitude},${source.longitude}`,
          destination: `${latitude},${longitude}`,
        }),
      ),
    ])
    const place = seenFrom(source, saved)
    const wayOf = (mode: 'foot' | 'car') => ({
      travelTime: routes?.[0]?.[mode]?.durationInSeconds ?? place.walkingTime * 60,
      travelDistance: routes?.[0]?.[mode]?.distanceInMeters ?? place.walkingDistance,
    })
    const train = directions && mapPublicDirectionResponse(directions)
    // A failed route request leaves out foot and car together, whereas an answer that lacks one of
    // them gets the estimate for it.
    return {...place, transit: {...(routes && {foot: wayOf('foot'), car: wayOf('car')}), ...(train && {train})}}
  }
}

/**
 * This is the record as it looks before its ways are known: transit is empty, and the record id
 * serves as the id, so two records stay distinct.
 */
const seenFrom = (source: Coordinates, {recordId, placeId, name, address, latitude, longitude}: SavedPlacesEntity) => ({
  ...measuredFrom(source)({latitude, longitude}),
  id: recordId,
  placeId,
  name,
  address,
  category: 'saved_places',
  poiTypes: ['saved_places'],
  transit: {},
})
