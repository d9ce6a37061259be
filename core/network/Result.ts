/** What every load of the modular layer reports: still running, ended with a value, or ended with an error. */
export type Result<T> = typeof Loading | Success<T> | Failure

export interface Success<T> {
  readonly status: 'success'
  readonly data: T
}
export interface Failure {
  readonly status: 'failure'
  readonly exception: unknown
}

/** One shared value, so that two loading states are the same. */
export const Loading: {readonly status: 'loading'} = {status: 'loading'}

export function success(): Success<undefined>
export function success<T>(data: T): Success<T>
export function success(data?: unknown): Success<unknown> {
  return {status: 'success', data}
}

export function failure(exception: unknown): Failure {
  return {status: 'failure', exception}
}

/** The loaded value, or the fallback while there is none. */
export function succeededOr<T, F>(result: Result<T>, fallback: F): NonNullable<T> | F {
  return result.status === 'success' ? (result.data ?? fallback) : fallback
}
