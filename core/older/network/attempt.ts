import {NOT_FOUND_STATUS} from '@/core/network/statuses'
import {captureException} from '@/core/report/captureException'
import {type ErrorRecord, unknownError} from './errorRecords'
import {failedResult, Result} from './OlderResult'

/** Makes a call that may fail. Its failure is reported with the `extras`. */
export async function attempt<T>(
  extras: Record<string, unknown>,
  call: () => Promise<{data: T; status: number}>,
  {mayBeMissing = false}: {mayBeMissing?: boolean} = {},
): Promise<Result<T>> {
  try {
    const {data, status} = await call()
    return new Result(true, data, status)
  } catch (error) {
    const isMissing = mayBeMissing && (error as ErrorRecord).status === NOT_FOUND_STATUS
    return isMissing ? failedResult(error as ErrorRecord) : reported(error, extras)
  }
}

export function reported(error: unknown, extras: Record<string, unknown>) {
  captureException(error, {extras})
  return failedResult(error as ErrorRecord)
}

/** A service that is down may answer with a web page and status 200. */
export function record<T>(data: T): T {
  if (!data || typeof data !== 'object') throw unknownError
  return data
}
