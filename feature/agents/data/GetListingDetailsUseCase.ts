/*
 * Fetches the details of one listing and gives Loading, then the answer as a success. Unlike the
 * fetches of listings and clusters this one stores nothing in the agent's row.
 */
import {defer, map, type Observable, startWith} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import type {ListingAnswer} from '@/core/listing/ListingAnswer'
import {Loading, type Result, success} from '@/core/network/Result'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import {AgentProfileRepository} from './AgentProfileRepository'

@injectable()
export class GetListingDetailsUseCase extends ObservableUseCase<[listingId: string], Result<ListingAnswer>> {
  constructor(@inject(AgentProfileRepository) private readonly repository: AgentProfileRepository) {
    super()
  }

  execute(listingId: string): Observable<Result<ListingAnswer>> {
    // startWith comes after map, so that Loading goes out as it is and isn't wrapped in a success.
    return defer(() => this.repository.fetchListingDetails(listingId)).pipe(
      map(listing => success(listing)),
      startWith(Loading),
    )
  }

  onException(error: unknown, report: Report, id: string) {
    report(error, {id})
  }
}
