/*
 * Joins two sources that can change, the listing and the user's list of saved places, and fetches
 * the places anew when either does. A newer value drops the fetch still under way for the older
 * one. Nothing here emits loading, so after a change the next value is the new list.
 */
import {distinctUntilChanged, map, type Observable, switchMap} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {type Result, success} from '@/core/network/Result'
import type {SavedPoi} from '@/core/places/Poi'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import {ListingRepository} from '../../data/ListingRepository'
import {listingPoint} from './listingPoint'
import {SavedPlacesRepository} from './SavedPlacesRepository'

/** The user's places with the ways to them from a listing; anew after every change. */
@injectable()
export class LoadSavedPlacesUseCase extends ObservableUseCase<[listingId: string], Result<SavedPoi[]>> {
  constructor(
    @inject(SavedPlacesRepository) private readonly places: SavedPlacesRepository,
    @inject(ListingRepository) private readonly listings: ListingRepository,
  ) {
    super()
  }

  execute(listingId: string): Observable<Result<SavedPoi[]>> {
    return this.listings.observeListing(listingId).pipe(
      distinctUntilChanged(),
      switchMap(listing => {
        // Made once per listing and handed to every fetch for it; another listing starts from
        // another point, so it gets an empty map.
        const known = new Map<string, SavedPoi>()
        return this.places.observeSavedPlacesList().pipe(
          switchMap(savedPlacesEntities => this.places.fetchSavedPlacesList({...listingPoint(listing), savedPlacesEntities, known})),
          map(places => success(places)),
        )
      }),
    )
  }

  onException(error: unknown, report: Report) {
    report(error)
  }
}
