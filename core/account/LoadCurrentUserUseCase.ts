import {inject, injectable} from '@/core/container/injectable'
import {map, type Observable, retry, throwError} from 'rxjs'
import {reconnected} from '@/core/network/reconnected'
import {success, type Success} from '@/core/network/Result'
import type {UserEntity} from '@/core/storage/app/tables/UserEntity'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import {isExpectedError} from '@/core/use-case/isExpectedError'
import {AccountRepository} from './AccountRepository'

@injectable()
export class LoadCurrentUserUseCase extends ObservableUseCase<[], Success<UserEntity | undefined>> {
  constructor(@inject(AccountRepository) private readonly repository: AccountRepository) {
    super()
  }

  execute(): Observable<Success<UserEntity | undefined>> {
    return this.repository.observeCurrentUser().pipe(
      // Who is cut off for a moment is no stranger from then on.
      retry({delay: error => (isExpectedError(error) ? reconnected : throwError(() => error))}),
      map(user => success(user)),
    )
  }

  onException(error: unknown, report: Report) {
    report(error)
  }
}
