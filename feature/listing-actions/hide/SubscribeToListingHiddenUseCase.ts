import {map, type Observable} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {success, type Success} from '@/core/network/Result'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import {HideListingRepository} from './HideListingRepository'

/** Whether a listing is hidden, now and after every change. */
@injectable()
export class SubscribeToListingHiddenUseCase extends ObservableUseCase<[string, string], Success<boolean>> {
  constructor(@inject(HideListingRepository) private readonly repository: HideListingRepository) {
    super()
  }

  execute(listingId: string, umstId: string): Observable<Success<boolean>> {
    // Without an answer the device goes by what it knows.
    this.repository.ready(umstId).catch(() => {})
    return this.repository.subscribeToListingHidden(listingId, umstId).pipe(map(count => success(count !== 0)))
  }

  onException(error: unknown, report: Report, listingId: string) {
    report(error, {listingId})
  }
}
