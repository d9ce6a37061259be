import {blockedByCloudflare, ConnectionError, HTTPError, isWebPage, NetworkError} from '@/core/network/errors'
import {NO_NETWORK_CODE} from '@/core/older/network/errorRecords'

/** What went wrong, as far as it makes a difference to people: no connection, no login, not for this user, no longer there, or anything else. */
export type FailureKind = 'offline' | 'refused' | 'forbidden' | 'gone' | 'failed'

/** The kind of an exception, of a failure record of the older layer or of the result around one. */
export function failureKindOf(failure: unknown): FailureKind {
  if (failure instanceof ConnectionError || failure instanceof NetworkError) return 'offline'
  const {status, code, data, message} = (failure instanceof HTTPError ? failure.response : (failure ?? {})) as Record<string, any>
  if ((data?.code ?? code) === NO_NETWORK_CODE) return 'offline'
  // Whoever guards a service has answered in its place.
  if (failure instanceof HTTPError ? blockedByCloudflare(failure) : isWebPage(data?.message ?? message)) return 'failed'
  if (status === 401) return 'refused'
  if (status === 403) return 'forbidden'
  return status === 404 || status === 410 ? 'gone' : 'failed'
}
