/*
 * Tells that it is loading, then emits the stored listing once the question for its rate is
 * through, and again with its later changes.
 */
import {map, type Observable, startWith} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {Loading, type Result, success} from '@/core/network/Result'
import type {ListingEntity} from '@/core/storage/in-memory/tables/ListingEntity'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import {FintechPackagesRepository} from './FintechPackagesRepository'

@injectable()
export class LoadFintechPackagesUseCase extends ObservableUseCase<[listingId: string], Result<ListingEntity>> {
  constructor(@inject(FintechPackagesRepository) private readonly repository: FintechPackagesRepository) {
    super()
  }

  execute(listingId: string): Observable<Result<ListingEntity>> {
    // The repository emits nothing until it has dealt with the rate, so Loading comes first;
    // without it there would be no result during the wait.
    return this.repository.observeFintechPackages(listingId).pipe(
      map(listing => success(listing)),
      startWith(Loading),
    )
  }

  onException(error: unknown, report: Report, listingId: string) {
    report(error, {listingId})
  }
}
