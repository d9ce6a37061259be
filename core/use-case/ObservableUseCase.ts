import {catchError, defer, of, type Observable} from 'rxjs'
import {HTTPError} from '@/core/network/errors'
import {reporterException} from '@/core/network/reporterException'
import {failure, type Failure} from '@/core/network/Result'
import {isExpectedError} from './isExpectedError'

export type Report = typeof reporterException

/** A stream of values for a screen. It never fails: an error becomes its last value. */
export abstract class ObservableUseCase<Args extends unknown[], Value> {
  abstract execute(...args: Args): Observable<Value>

  /** Decides whether an unexpected error is reported, and with which inputs. */
  abstract onException(error: unknown, report: Report, ...args: Args): void

  invoke(...args: Args): Observable<Value | Failure> {
    return defer(() => this.execute(...args)).pipe(
      catchError((error: unknown) => {
        if (!isExpectedError(error)) this.onException(error, reporterException, ...args)
        return of(failure(error instanceof HTTPError ? new HTTPError(error.response, error.request, error.options) : error))
      }),
    )
  }
}
