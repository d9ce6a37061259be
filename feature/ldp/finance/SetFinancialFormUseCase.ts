/*
 * Stores the form through the repository and emits one success without a value when the write is
 * done.
 */
import {from, map, type Observable} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {type Result, success} from '@/core/network/Result'
import type {FinancialForm} from '@/core/storage/persistent/FinancialFormDao'
import {ObservableUseCase} from '@/core/use-case/ObservableUseCase'
import {FinanceFormRepository} from './FinanceFormRepository'

@injectable()
export class SetFinancialFormUseCase extends ObservableUseCase<[form: FinancialForm], Result<undefined>> {
  constructor(@inject(FinanceFormRepository) private readonly repository: FinanceFormRepository) {
    super()
  }

  execute(form: FinancialForm): Observable<Result<undefined>> {
    // A write that fails rejects, so the stream fails and no success is emitted; the form relies
    // on this to stay open.
    return from(this.repository.setFinancialForm(form)).pipe(map(() => success()))
  }

  /** The form reports it. What was typed stays out of every report. */
  onException() {}
}
