/*
 * Saves a place under a name and passes on the list of saved places, wrapped as a success, for as
 * long as the repository emits it.
 */
import {map, type Observable} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {type Success, success} from '@/core/network/Result'
import type {SavedPlacesEntity} from '@/core/storage/persistent/SavedPlacesEntity'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import type {PlaceChoice} from './PlaceChoice'
import {SavedPlacesRepository} from './SavedPlacesRepository'

@injectable()
export class SetPlacesUseCase extends ObservableUseCase<[name: string, place: PlaceChoice], Success<SavedPlacesEntity[]>> {
  constructor(@inject(SavedPlacesRepository) private readonly places: SavedPlacesRepository) {
    super()
  }

  execute(name: string, place: PlaceChoice): Observable<Success<SavedPlacesEntity[]>> {
    return this.places.setSavedPlaces(name, place).pipe(map(list => success(list)))
  }

  /**
   * A failure is reported and gets no failure result here, as the result type holds successes
   * alone.
   */
  onException(error: unknown, report: Report) {
    report(error)
  }
}
