/*
 * Turns the repository's search for a text into a stream: loading first, then the places found. No
 * places is still a success, with an empty list.
 */
import {from, map, type Observable, startWith} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {Loading, type Result, success} from '@/core/network/Result'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import type {PlaceChoice} from './PlaceChoice'
import {PlacesAutoCompleteRepository} from './PlacesAutoCompleteRepository'

@injectable()
export class LoadPlacesAutoCompleteUseCase extends ObservableUseCase<[text: string], Result<PlaceChoice[]>> {
  constructor(@inject(PlacesAutoCompleteRepository) private readonly places: PlacesAutoCompleteRepository) {
    super()
  }

  execute(text: string): Observable<Result<PlaceChoice[]>> {
    // The promise is already running here; unsubscribing drops its answer but doesn't stop the
    // request.
    return from(this.places.fetchPlaces(text)).pipe(
      map(places => success(places)),
      startWith(Loading),
    )
  }

  onException(error: unknown, report: Report) {
    report(error)
  }
}
