/*
 * Has the repository fetch a listing again and tells Loading, then a success without data once the
 * row is stored. The new values reach a page only through the row that it follows.
 */
import {defer, map, type Observable, startWith} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {Loading, type Result, success} from '@/core/network/Result'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import {ListingRepository} from './ListingRepository'

@injectable()
export class RefreshListingUseCase extends ObservableUseCase<[id: string], Result<undefined>> {
  constructor(@inject(ListingRepository) private readonly repository: ListingRepository) {
    super()
  }

  execute(id: string): Observable<Result<undefined>> {
    // Without defer, calling execute would start the fetch even if nobody subscribed.
    return defer(() => this.repository.refreshListing(id)).pipe(
      map(() => success()),
      startWith(Loading),
    )
  }

  onException(error: unknown, report: Report, id: string) {
    report(error, {id})
  }
}
