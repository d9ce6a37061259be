import {inject, injectable} from '@/core/container/injectable'
import {defer, distinctUntilChanged, map, type Observable, retry, switchMap} from 'rxjs'
import {reconnected} from '@/core/network/reconnected'
import {success, type Success} from '@/core/network/Result'
import {CurrentUserIdRecord} from '@/core/storage/key-value/CurrentUserIdRecord'
import {ObservableUseCase} from '@/core/use-case/ObservableUseCase'
import {ShortlistsRepository} from './ShortlistsRepository'

/** Shows each user their own shortlist. */
@injectable()
export class SyncShortlistUseCase extends ObservableUseCase<[], Success<undefined>> {
  constructor(
    @inject(CurrentUserIdRecord) private readonly currentUserId: CurrentUserIdRecord,
    @inject(ShortlistsRepository) private readonly repository: ShortlistsRepository,
  ) {
    super()
  }

  execute(): Observable<Success<undefined>> {
    return this.currentUserId.observe().pipe(
      distinctUntilChanged(),
      // What is cut off begins anew: without its marks every heart would be empty until the next start.
      switchMap(userId => defer(() => this.showMarksOf(userId)).pipe(retry({delay: () => reconnected}))),
      map(() => success()),
    )
  }

  onException() {}

  private async showMarksOf(userId?: string) {
    await this.repository.deleteAllBeforeSync()
    if (userId) await this.repository.sync()
  }
}
