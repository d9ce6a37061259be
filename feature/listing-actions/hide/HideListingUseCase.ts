import {from, map, type Observable} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {success, type Success} from '@/core/network/Result'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import {HideListingRepository, type HideOutcome} from './HideListingRepository'

interface Toggle {
  /** What the page shows now: a hidden listing is restored. */
  shouldHide: boolean
  listingId: string
  umstId: string
}

/** Hides a listing or restores it. Tells whether the service has done so, or why not. */
@injectable()
export class HideListingUseCase extends ObservableUseCase<[Toggle], Success<HideOutcome>> {
  constructor(@inject(HideListingRepository) private readonly repository: HideListingRepository) {
    super()
  }

  execute({shouldHide, listingId, umstId}: Toggle): Observable<Success<HideOutcome>> {
    const call = shouldHide ? this.repository.restoreListing(listingId, umstId) : this.repository.hideListing(listingId, umstId)
    return from(call).pipe(map(outcome => success(outcome)))
  }

  onException(error: unknown, report: Report, {listingId}: Toggle) {
    report(error, {listingId})
  }
}
