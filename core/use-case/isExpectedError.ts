import {ConnectionError, HTTPError, SignedOutError, TimeoutError, blockedByCloudflare} from '@/core/network/errors'

/**
 * A missing connection, a block by bot protection and a sign-out are known to the user; no report is worth them. Use cases report a
 * `NetworkError`: the internet is there, and a service can't be reached.
 */
export function isExpectedError(error: unknown): boolean {
  if (error instanceof HTTPError) return blockedByCloudflare(error)
  return [ConnectionError, SignedOutError, TimeoutError].some(expected => error instanceof expected)
}
