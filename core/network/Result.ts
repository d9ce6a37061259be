/** What every load of the modular layer reports: still running, ended with a value, or ended with an error. */
export type Result<T> = LoadingResult | SuccessResult<T> | FailureResult

export interface LoadingResult {
  readonly status: 'loading'
}
export interface SuccessResult<T> {
  readonly status: 'success'
  readonly data: T
}
export interface FailureResult {
  readonly status: 'failure'
  readonly exception: unknown
}

export const Loading: LoadingResult = Object.freeze({status: 'loading'})

export function success(): SuccessResult<undefined>
export function success<T>(data: T): SuccessResult<T>
export function success(data?: unknown): SuccessResult<unknown> {
  return {status: 'success', data}
}

export function failure(exception: unknown): FailureResult {
  return {status: 'failure', exception}
}

/** The loaded value, or the fallback while there is none. */
export function succeededOr<T, F>(result: Result<T>, fallback: F): NonNullable<T> | F {
  return result.status === 'success' ? (result.data ?? fallback) : fallback
}
