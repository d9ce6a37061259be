/*
 * Streams a project's listings from the repository as Results, starting with Loading and wrapping
 * each list that follows in a success.
 */
import {map, type Observable, startWith} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import type {ShortListingAnswer} from '@/core/listing/readShortListing'
import {Loading, type Result, success} from '@/core/network/Result'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import {type ProjectParams, ProjectRepository} from './ProjectRepository'

@injectable()
export class LoadProjectListingsUseCase extends ObservableUseCase<[ProjectParams], Result<ShortListingAnswer[]>> {
  constructor(@inject(ProjectRepository) private readonly repository: ProjectRepository) {
    super()
  }

  execute(params: ProjectParams): Observable<Result<ShortListingAnswer[]>> {
    // startWith comes after map, so Loading goes out as it is and isn't wrapped in a success.
    return this.repository.observeProjectListings(params).pipe(
      map(listings => success(listings)),
      startWith(Loading),
    )
  }

  /**
   * The params go into the report to tell which request failed.
   */
  onException(error: unknown, report: Report, params: ProjectParams) {
    report(error, {params})
  }
}
