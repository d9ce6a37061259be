import {map, type Observable, race, retry, throwError, timer} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {HTTPError, NetworkError} from '@/core/network/errors'
import {reconnected} from '@/core/network/reconnected'
import {success, type Success} from '@/core/network/Result'
import type {UserEntity} from '@/core/storage/in-memory/tables/UserEntity'
import {isExpectedError} from '@/core/use-case/isExpectedError'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import {AccountRepository} from './AccountRepository'

/** A connection may be there all the while, and the service out of order. */
const PATIENCE_MS = 60_000

/** Refused is also whose login can't be renewed for the moment. */
const willPass = (error: unknown) =>
  isExpectedError(error) ||
  error instanceof NetworkError ||
  (error instanceof HTTPError && (error.response.status >= 500 || error.response.status === 401))

@injectable()
export class LoadCurrentUserUseCase extends ObservableUseCase<[], Success<UserEntity | undefined>> {
  constructor(@inject(AccountRepository) private readonly repository: AccountRepository) {
    super()
  }

  execute(): Observable<Success<UserEntity | undefined>> {
    return this.repository.observeCurrentUser().pipe(
      // Who can't be asked for now is no stranger from then on.
      retry({delay: error => (willPass(error) ? race(reconnected, timer(PATIENCE_MS)) : throwError(() => error))}),
      map(user => success(user)),
    )
  }

  onException(error: unknown, report: Report) {
    report(error)
  }
}
