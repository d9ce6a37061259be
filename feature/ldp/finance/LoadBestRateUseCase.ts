/*
 * Asks the repository once for the best rate and hands the answer on as a stream of a single
 * success.
 */
import {from, map, type Observable} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {success, type Success} from '@/core/network/Result'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import {FintechPackagesRepository} from './FintechPackagesRepository'
import type {Financed} from './getFintechPackagesParams'

/** The best rate for a loan other than the listing's own. */
@injectable()
export class LoadBestRateUseCase extends ObservableUseCase<[Financed], Success<number | undefined>> {
  constructor(@inject(FintechPackagesRepository) private readonly repository: FintechPackagesRepository) {
    super()
  }

  execute(financed: Financed): Observable<Success<number | undefined>> {
    // An undefined rate is a success too: no bank offers a loan, or none was looked for. A
    // rejected promise fails the stream instead.
    return from(this.repository.getBestRate(financed)).pipe(map(rate => success(rate)))
  }

  onException(error: unknown, report: Report, {propertyPrice}: Financed) {
    report(error, {propertyPrice})
  }
}
