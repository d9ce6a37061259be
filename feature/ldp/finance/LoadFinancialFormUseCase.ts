/*
 * Follows the stored form and wraps each emission as a success, so that a later save reaches the
 * readers without a new call.
 */
import {map, type Observable} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {type Result, success} from '@/core/network/Result'
import type {FinancialForm} from '@/core/storage/persistent/FinancialFormDao'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import {FinanceFormRepository} from './FinanceFormRepository'

@injectable()
export class LoadFinancialFormUseCase extends ObservableUseCase<[], Result<FinancialForm | undefined>> {
  constructor(@inject(FinanceFormRepository) private readonly repository: FinanceFormRepository) {
    super()
  }

  execute(): Observable<Result<FinancialForm | undefined>> {
    // A form that is not told yet comes as a success holding undefined, which readers must keep
    // apart from a failure.
    return this.repository.observeForm().pipe(map(form => success(form)))
  }

  onException(error: unknown, report: Report) {
    report(error)
  }
}
