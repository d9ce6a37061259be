/*
 * Follows the current user's id, and for each new one empties the table of marks before filling it
 * from the server. Without a user it stays empty, and success is emitted all the same.
 */
import {defer, distinctUntilChanged, from, map, type Observable, retry, switchMap} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {afterFirstScreen} from '@/core/first-screen/firstScreen'
import {askAgain} from '@/core/network/askAgain'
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
    const turn = afterFirstScreen()
    return this.currentUserId.observe().pipe(
      distinctUntilChanged(),
      switchMap(userId =>
        from(this.repository.deleteAllBeforeSync()).pipe(
          // What is cut off begins anew: without its marks every heart would be empty until the next start.
          switchMap(() =>
            defer(async () => {
              await turn
              if (userId) await this.repository.sync()
            }).pipe(retry({delay: (_, tries) => askAgain(tries)})),
          ),
        ),
      ),
      map(() => success()),
    )
  }

  onException() {}
}
