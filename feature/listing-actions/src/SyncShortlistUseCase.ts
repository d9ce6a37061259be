import {inject, injectable} from '@/core/container/injectable'
import {distinctUntilChanged, from, map, type Observable, switchMap} from 'rxjs'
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
      switchMap(userId => from(this.showMarksOf(userId))),
      map(() => success()),
    )
  }

  onException() {}

  private async showMarksOf(userId?: string) {
    await this.repository.deleteAllBeforeSync()
    if (userId) await this.repository.sync()
  }
}
