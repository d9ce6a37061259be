/*
 * Replaces one saved record with a new name and place, and emits the entity that was stored,
 * wrapped as a success.
 */
import {map, type Observable} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {type Success, success} from '@/core/network/Result'
import type {SavedPlacesEntity} from '@/core/storage/persistent/SavedPlacesEntity'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import type {PlaceChoice} from './PlaceChoice'
import {SavedPlacesRepository} from './SavedPlacesRepository'

/**
 * The order matches the parameters of updateSavedPlace, because execute spreads the tuple straight
 * into that call.
 */
type Args = [recordId: string, name: string, place: PlaceChoice]

@injectable()
export class UpdatePlacesUseCase extends ObservableUseCase<Args, Success<SavedPlacesEntity>> {
  constructor(@inject(SavedPlacesRepository) private readonly places: SavedPlacesRepository) {
    super()
  }

  execute(...args: Args): Observable<Success<SavedPlacesEntity>> {
    return this.places.updateSavedPlace(...args).pipe(map(place => success(place)))
  }

  /**
   * A failed update is reported without becoming a result.
   */
  onException(error: unknown, report: Report) {
    report(error)
  }
}
