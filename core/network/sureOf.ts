import {ConnectionError, HTTPError, UnsureError} from './errors'

/** A service that answers with these hasn't taken what it was sent. */
const surelyRefuses = (status: number) => status < 500 || status === 503

/** Whether a change that has failed may have been made all the same: only its answer got lost. */
export function mayHaveArrived(error: unknown): boolean {
  if (error instanceof ConnectionError) return error.mayHaveArrived
  const {status} = (error instanceof HTTPError ? error.response : error) as {status?: number}
  return status === undefined || !surelyRefuses(status)
}

/** For what mustn't be sent twice: fails with an `UnsureError` when it may have arrived. */
export async function sureOf<Answer>(change: Promise<Answer>): Promise<Answer> {
  try {
    return await change
  } catch (error) {
    throw mayHaveArrived(error) ? new UnsureError(error) : error
  }
}
