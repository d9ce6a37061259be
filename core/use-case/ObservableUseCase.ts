import {catchError, defer, of, type Observable} from 'rxjs'
import {ConnectionError, HTTPError, TimeoutError, blockedByCloudflare} from '@/core/network/errors'
import {reporterException} from '@/core/network/reporterException'
import {failure, type Failure} from '@/core/network/Result'

export type Report = typeof reporterException

const expected = (error: unknown) =>
  error instanceof ConnectionError || error instanceof TimeoutError || (error instanceof HTTPError && blockedByCloudflare(error))

/** A stream of values for a screen. It never fails: an error becomes its last value. */
export abstract class ObservableUseCase<Args extends unknown[], Value> {
  abstract execute(...args: Args): Observable<Value>

  /** Decides whether an unexpected error is reported, and with which inputs. */
  abstract onException(error: unknown, report: Report, ...args: Args): void

  invoke(...args: Args): Observable<Value | Failure> {
    return defer(() => this.execute(...args)).pipe(
      catchError((error: unknown) => {
        if (!expected(error)) this.onException(error, reporterException, ...args)
        return of(failure(error instanceof HTTPError ? new HTTPError(error.response, error.request, error.options) : error))
      }),
    )
  }
}
