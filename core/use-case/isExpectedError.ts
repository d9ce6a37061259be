import {ConnectionError, HTTPError, TimeoutError, blockedByCloudflare} from '@/core/network/errors'

/** A bad connection and a block by bot protection are for the user to know; no report is worth them. */
export function isExpectedError(error: unknown): boolean {
  if (error instanceof HTTPError) return blockedByCloudflare(error)
  return error instanceof ConnectionError || error instanceof TimeoutError
}
