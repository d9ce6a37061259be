import {inject, injectable} from '@/core/container/injectable'
import {map, type Observable} from 'rxjs'
import {success, type Success} from '@/core/network/Result'
import type {UserEntity} from '@/core/storage/app/tables/UserEntity'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import {AccountRepository} from './AccountRepository'

@injectable()
export class LoadCurrentUserUseCase extends ObservableUseCase<[], Success<UserEntity | undefined>> {
  constructor(@inject(AccountRepository) private readonly repository: AccountRepository) {
    super()
  }

  execute(): Observable<Success<UserEntity | undefined>> {
    return this.repository.observeCurrentUser().pipe(map(user => success(user)))
  }

  onException(error: unknown, report: Report) {
    report(error)
  }
}
