import {map, type Observable} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {success, type Success} from '@/core/network/Result'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import {ReportListingRepository} from './ReportListingRepository'

/** Whether the user has reported a listing, now and after every change. */
@injectable()
export class SubscribeToListingReportedUseCase extends ObservableUseCase<[string, string], Success<boolean>> {
  constructor(@inject(ReportListingRepository) private readonly repository: ReportListingRepository) {
    super()
  }

  execute(listingId: string, userId: string): Observable<Success<boolean>> {
    // Without an answer the device goes by what it knows.
    this.repository.isListingReported(listingId, userId).catch(() => {})
    return this.repository.subscribeToListingReported(listingId, userId).pipe(map(count => success(count !== 0)))
  }

  onException(error: unknown, report: Report, listingId: string) {
    report(error, {listingId})
  }
}
