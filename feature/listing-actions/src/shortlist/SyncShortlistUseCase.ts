import {inject, injectable} from '@/core/container/injectable'
import {defer, distinctUntilChanged, from, map, type Observable, race, retry, switchMap, timer} from 'rxjs'
import {reconnected} from '@/core/network/reconnected'
import {success, type Success} from '@/core/network/Result'
import {CurrentUserIdRecord} from '@/core/storage/key-value/CurrentUserIdRecord'
import {ObservableUseCase} from '@/core/use-case/ObservableUseCase'
import {ShortlistsRepository} from './ShortlistsRepository'

const LONGEST_PAUSE = 60_000
/** A service that is down doesn't tell when it is back, and is asked less and less. */
const again = (_: unknown, tries: number) => race(reconnected, timer(Math.min(1000 * 2 ** (tries - 1), LONGEST_PAUSE)))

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
      switchMap(userId =>
        from(this.repository.deleteAllBeforeSync()).pipe(
          // What is cut off begins anew: without its marks every heart would be empty until the next start.
          switchMap(() => defer(async () => userId && this.repository.sync()).pipe(retry({delay: again}))),
        ),
      ),
      map(() => success()),
    )
  }

  onException() {}
}
