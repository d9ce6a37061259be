import {filter, firstValueFrom, type Observable} from 'rxjs'
import type {Failure, Result, Success} from '@/core/network/Result'

/** How a change that somebody asked for has ended. */
export const settled = <Value>(results: Observable<Result<Value>>): Promise<Success<Value> | Failure> =>
  firstValueFrom(results.pipe(filter(result => result.status !== 'loading')))
