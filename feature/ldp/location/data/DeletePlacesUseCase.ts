/*
 * Deletes one saved place by its record id and emits loading first, then the list that the
 * repository answers with, wrapped as a success. Errors are reported without further details.
 */
import {map, type Observable, startWith} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {Loading, type Result, success} from '@/core/network/Result'
import type {SavedPlacesEntity} from '@/core/storage/persistent/SavedPlacesEntity'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import {SavedPlacesRepository} from './SavedPlacesRepository'

@injectable()
export class DeletePlacesUseCase extends ObservableUseCase<[recordId: string], Result<SavedPlacesEntity[]>> {
  constructor(@inject(SavedPlacesRepository) private readonly places: SavedPlacesRepository) {
    super()
  }

  execute(recordId: string): Observable<Result<SavedPlacesEntity[]>> {
    // The repository is called as soon as this runs, while loading is emitted on subscription.
    return this.places.deleteSavedPlace(recordId).pipe(
      map(list => success(list)),
      startWith(Loading),
    )
  }

  onException(error: unknown, report: Report) {
    report(error)
  }
}
