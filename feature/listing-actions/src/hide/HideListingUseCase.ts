import {from, map, type Observable} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {success, type Success} from '@/core/network/Result'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import {HideListingRepository} from './HideListingRepository'

interface Toggle {
  /** What the page shows now: a hidden listing is restored. */
  shouldHide: boolean
  listingId: string
  umstId: string
}

/** Hides a listing or restores it. Tells whether the service has done so. */
@injectable()
export class HideListingUseCase extends ObservableUseCase<[Toggle], Success<boolean>> {
  constructor(@inject(HideListingRepository) private readonly repository: HideListingRepository) {
    super()
  }

  execute({shouldHide, listingId, umstId}: Toggle): Observable<Success<boolean>> {
    const call = shouldHide ? this.repository.restoreListing(listingId, umstId) : this.repository.hideListing(listingId, umstId)
    return from(call).pipe(map(isDone => success(isDone)))
  }

  onException(error: unknown, report: Report, {listingId}: Toggle) {
    report(error, {listingId})
  }
}
