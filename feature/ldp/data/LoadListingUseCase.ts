/*
 * Turns the repository's row of a listing into results: Loading on subscription, even when the row
 * is stored, then a success for each version of the row. The subscription is what makes the
 * listing count as shown; once it ends, the row may be dropped after twenty others have been left.
 */
import {map, type Observable, startWith} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {Loading, type Result, success} from '@/core/network/Result'
import type {ListingEntity} from '@/core/storage/in-memory/tables/ListingEntity'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import {ListingRepository} from './ListingRepository'

@injectable()
export class LoadListingUseCase extends ObservableUseCase<[id: string], Result<ListingEntity>> {
  constructor(@inject(ListingRepository) private readonly repository: ListingRepository) {
    super()
  }

  execute(id: string): Observable<Result<ListingEntity>> {
    return this.repository.observeListing(id).pipe(
      map(listing => success(listing)),
      startWith(Loading),
    )
  }

  onException(error: unknown, report: Report, id: string) {
    report(error, {id})
  }
}
