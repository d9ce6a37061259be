/*
 * Hands a report to the repository and emits one answer. False means that the service replied
 * without taking the report, while a failed call errors the observable.
 */
import {from, map, type Observable} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {success, type Success} from '@/core/network/Result'
import {ObservableUseCase, type Report as Tell} from '@/core/use-case/ObservableUseCase'
import {type Report, ReportListingRepository} from './ReportListingRepository'

/** Reports a listing. Tells whether the service has taken it down. */
@injectable()
export class ReportListingUseCase extends ObservableUseCase<[Report], Success<boolean>> {
  constructor(@inject(ReportListingRepository) private readonly repository: ReportListingRepository) {
    super()
  }

  execute(report: Report): Observable<Success<boolean>> {
    return from(this.repository.submitReportWithReasons(report)).pipe(map(isDone => success(isDone)))
  }

  onException(error: unknown, tell: Tell, {listingId}: Report) {
    tell(error, {listingId})
  }
}
