/*
 * Takes the reasons and the free text for a listing to the repository, which stores them on the
 * device only once the service has accepted them. The promise becomes an observable with a single
 * value.
 */
import {from, map, type Observable} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {success, type Success} from '@/core/network/Result'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import type {Reason} from '../feedback/reasons'
import {HideListingRepository} from './HideListingRepository'

interface HideReasons {
  listingId: string
  umstId: string
  reasons: Reason[]
  feedback: string
}

/** Says why a listing was hidden. Tells whether the service has taken it down. */
@injectable()
export class SubmitHideListingReasonUseCase extends ObservableUseCase<[HideReasons], Success<boolean>> {
  constructor(@inject(HideListingRepository) private readonly repository: HideListingRepository) {
    super()
  }

  execute({listingId, umstId, reasons, feedback}: HideReasons): Observable<Success<boolean>> {
    // A refusal arrives as a success that carries false, so callers must look at the value. A
    // rejected call errors the observable instead.
    return from(this.repository.updateReasons(listingId, umstId, reasons, feedback)).pipe(map(isDone => success(isDone)))
  }

  onException(error: unknown, report: Report, {listingId}: HideReasons) {
    report(error, {listingId})
  }
}
