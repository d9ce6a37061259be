import {ConnectionError, HTTPError, isWebPage} from '@/core/network/errors'
import {NO_NETWORK_CODE} from '@/core/older/network/errorRecords'
import {Result} from '@/core/older/network/OlderResult'

/**
 * What became of something that a service was told and didn't say yes to: it was surely not taken, and may be another time; it was refused;
 * or it may have been done all the same, and would be done twice if it were told again.
 */
export type Outcome = 'untaken' | 'refused' | 'unknown'

/** The login, too many requests, a busy service, a network that wants to know first who is there. */
const UNTAKEN_STATUSES: readonly (number | undefined)[] = [401, 429, 503, 511]
const TIMEOUT_STATUS = 408

/** Of an exception, of a failure record of the older layer or of the result around one. */
export function outcomeOf(failure: unknown): Outcome {
  const told = failure instanceof Result ? failure.data : failure instanceof HTTPError ? failure.response : failure
  const {
    status = 0,
    code,
    message,
    mayHaveArrived,
  } = (told ?? {}) as {status?: number; code?: string; message?: unknown; mayHaveArrived?: boolean}
  if (told instanceof ConnectionError || code === NO_NETWORK_CODE) return mayHaveArrived ? 'unknown' : 'untaken'
  if (UNTAKEN_STATUSES.includes(status)) return 'untaken'
  if (status < 400 || status >= 500 || status === TIMEOUT_STATUS) return 'unknown'
  // Whoever guards the service has answered in its place.
  return isWebPage(failure instanceof HTTPError ? failure.data : message) ? 'untaken' : 'refused'
}
