import type {Observable} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import type {ShortListingAnswer} from '@/core/listing/readShortListing'
import type {Fields} from '../../records/StoredRecord'
import {NonPersistentDatabase} from '../NonPersistentDatabase'
import {ProjectEntity} from '../tables/ProjectEntity'

@injectable('Singleton')
export class ProjectDao {
  constructor(@inject(NonPersistentDatabase) private readonly database: NonPersistentDatabase) {}

  private get projects() {
    return this.database.table(ProjectEntity)
  }

  /** A stored project keeps what the given one doesn't name. */
  async upsertProject(project: Fields<ProjectEntity> & {projectId: number}): Promise<void> {
    await this.projects.upsert([{id: String(project.projectId), builder: draft => draft.assign(project)}])
  }

  /** Does nothing for a project that is not stored. */
  updateProjectListings(projectId: number, projectListings: ShortListingAnswer[]): Promise<void> {
    return this.projects.updateStored(String(projectId), draft => draft.assign({projectListings}))
  }

  /** Fails when the project is not stored. */
  observeProject(projectId: number): Observable<ProjectEntity> {
    return this.projects.observeRecord(String(projectId))
  }

  observeProjectIdCount(projectId: number): Observable<number> {
    return this.projects.observeThrottledCount({projectId})
  }
}
