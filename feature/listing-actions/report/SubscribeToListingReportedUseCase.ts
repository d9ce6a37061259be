import {map, type Observable} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {success, type Success} from '@/core/network/Result'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import {ReportListingRepository} from './ReportListingRepository'

/** When the user has reported a listing, if they have: now and after every change. */
@injectable()
export class SubscribeToListingReportedUseCase extends ObservableUseCase<[string, string], Success<string | undefined>> {
  constructor(@inject(ReportListingRepository) private readonly repository: ReportListingRepository) {
    super()
  }

  execute(listingId: string, userId: string): Observable<Success<string | undefined>> {
    // Without an answer the device goes by what it knows.
    this.repository.isListingReported(listingId, userId).catch(() => {})
    return this.repository.subscribeToListingReported(listingId, userId).pipe(map(reportedOn => success(reportedOn)))
  }

  onException(error: unknown, report: Report, listingId: string) {
    report(error, {listingId})
  }
}
