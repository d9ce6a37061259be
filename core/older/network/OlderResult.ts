import type {ErrorRecord} from './errorRecords'

/** What every repository of the older layer answers. */
export type Result<T = any> = SuccessfulResult<T> | FailedResult

export interface SuccessfulResult<T> {
  readonly isSuccessful: true
  readonly data: T
  readonly status: number
}
export interface FailedResult {
  readonly isSuccessful: false
  readonly data: ErrorRecord
  readonly status: number
}

interface ResultConstructor {
  new <T>(isSuccessful: true, data: T, status: number): SuccessfulResult<T>
  new (isSuccessful: false, data: ErrorRecord, status: number): FailedResult
}

export const Result = class Result {
  constructor(
    readonly isSuccessful: boolean,
    readonly data: unknown,
    readonly status: number,
  ) {}
} as ResultConstructor

/** What a repository answers when its call failed. Its status is 400 also where no service has answered: the record’s own tells. */
export function failedResult(error: ErrorRecord): FailedResult {
  return new Result(false, error, error.status || 400)
}
