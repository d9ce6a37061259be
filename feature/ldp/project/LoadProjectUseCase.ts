/*
 * Streams one project from the repository as Results: Loading first, then a success for each
 * version of the project the repository emits.
 */
import {map, type Observable, startWith} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {Loading, type Result, success} from '@/core/network/Result'
import type {ProjectEntity} from '@/core/storage/in-memory/tables/ProjectEntity'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import {type ProjectParams, ProjectRepository} from './ProjectRepository'

@injectable()
export class LoadProjectUseCase extends ObservableUseCase<[ProjectParams], Result<ProjectEntity>> {
  constructor(@inject(ProjectRepository) private readonly repository: ProjectRepository) {
    super()
  }

  execute(params: ProjectParams): Observable<Result<ProjectEntity>> {
    // The stream stays open as long as the repository's does, so a later change arrives as another
    // success without a second Loading.
    return this.repository.observeProject(params).pipe(
      map(project => success(project)),
      startWith(Loading),
    )
  }

  onException(error: unknown, report: Report, params: ProjectParams) {
    report(error, {params})
  }
}
