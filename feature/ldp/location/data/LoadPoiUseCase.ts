/*
 * Loads the places of the given types around a listing, and does so again whenever the observed
 * listing changes. The listing supplies the stations and schools it already knows, its point and
 * whether its address is masked; the repository makes the places from these.
 */
import {distinctUntilChanged, map, type Observable, of, startWith, switchMap} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {Loading, type Result, success} from '@/core/network/Result'
import type {Poi} from '@/core/places/Poi'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import {ListingRepository} from '../../data/ListingRepository'
import {listingPoint} from './listingPoint'
import {PoiRepository} from './PoiRepository'

/** The places of some types around a listing, nearest first. */
@injectable()
export class LoadPoiUseCase extends ObservableUseCase<[listingId: string, categories: readonly string[]], Result<Poi[]>> {
  constructor(
    @inject(PoiRepository) private readonly places: PoiRepository,
    @inject(ListingRepository) private readonly listings: ListingRepository,
  ) {
    super()
  }

  execute(listingId: string, categories: readonly string[]): Observable<Result<Poi[]>> {
    // Saved places come from a use case of their own, so the listing isn't even observed for them.
    if (categories.includes('saved_places')) return of(success([]))
    // Repeats of the same listing object are skipped. For a new one the search under way is
    // dropped, and loading is emitted again before its places.
    return this.listings.observeListing(listingId).pipe(
      distinctUntilChanged(),
      switchMap(listing =>
        this.places
          .observePoiByCategories({
            listingId,
            poiMrtList: listing.poiMrtList,
            poiSchools: listing.poiSchools,
            ...listingPoint(listing),
            isHidden: Boolean(listing.locationAddressMaskLocation),
            categories,
          })
          .pipe(
            map(places => success(places)),
            startWith(Loading),
          ),
      ),
    )
  }

  onException(error: unknown, report: Report, listingId: string) {
    report(error, {listingId})
  }
}
