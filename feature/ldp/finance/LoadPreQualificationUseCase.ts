/*
 * Sends the form and the purchase to the repository once and emits its answer as a success. A
 * request that fails, or an answer without a loan, fails the stream.
 */
import {from, map, type Observable} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {type Result, success} from '@/core/network/Result'
import type {FinancialForm} from '@/core/storage/persistent/FinancialFormDao'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import {type PreQualification, PreQualificationRepository, type Purchase} from './PreQualificationRepository'

/**
 * The listing's id takes no part in the calculation; it travels along so that onException can name
 * the home in its report.
 */
type ListedPurchase = Purchase & {listingId: string}

@injectable()
export class LoadPreQualificationUseCase extends ObservableUseCase<[FinancialForm, ListedPurchase], Result<PreQualification>> {
  constructor(@inject(PreQualificationRepository) private readonly repository: PreQualificationRepository) {
    super()
  }

  execute(form: FinancialForm, purchase: ListedPurchase): Observable<Result<PreQualification>> {
    return from(this.repository.fetchPreQualification(form, purchase)).pipe(map(answer => success(answer)))
  }

  /** Without the form: what somebody earns is nobody else's business. */
  onException(error: unknown, report: Report, _form: FinancialForm, {listingId}: ListedPurchase) {
    report(error, {listingId})
  }
}
