/*
 * Presents the stored transactions for a query as results that a view can follow: loading first,
 * then a success for each value the repository emits.
 */
import {map, type Observable, startWith} from 'rxjs'
import type {PastTransactionsQuery} from '@/core/api/mobile-bff/PastTransactionsApi'
import {inject, injectable} from '@/core/container/injectable'
import {Loading, type Result, success} from '@/core/network/Result'
import type {PastTransactionsEntity} from '@/core/storage/in-memory/tables/PastTransactionsEntity'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import {PastTransactionsRepository} from './PastTransactionsRepository'

@injectable()
export class LoadPastTransactionsUseCase extends ObservableUseCase<[params: PastTransactionsQuery], Result<PastTransactionsEntity>> {
  constructor(@inject(PastTransactionsRepository) private readonly repository: PastTransactionsRepository) {
    super()
  }

  execute(params: PastTransactionsQuery): Observable<Result<PastTransactionsEntity>> {
    // Loading is added after the mapping, so it isn't wrapped in a success. It goes out on
    // subscription, before the repository has answered.
    return this.repository.observePastTransactions(params).pipe(
      map(found => success(found)),
      startWith(Loading),
    )
  }

  /**
   * The query goes with the error, to tell which request failed.
   */
  onException(error: unknown, report: Report, params: PastTransactionsQuery) {
    report(error, {params})
  }
}
