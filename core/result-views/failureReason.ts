import {CUSTOMER_CARE_EMAIL} from '@/core/constants/enquiry'
import {blockedByCloudflare, ConnectionError, HTTPError, TimeoutError} from '@/core/network/errors'

export const UNEXPECTED_ERROR = 'Sorry, there seems to be an unexpected error.'

/** What a failure view tells the user. */
export function failureReason(exception: unknown, extraErrorReason?: (exception: unknown) => string | undefined): string {
  if (exception instanceof ConnectionError || exception instanceof TimeoutError) return 'There seems to be a problem with your connection.'
  if (exception instanceof HTTPError && blockedByCloudflare(exception)) {
    return `Access to this app has been blocked by Cloudflare due to suspicious behavior. If you believe this block has been triggered in error, please share the Ray ID with us by emailing our customer support team at ${CUSTOMER_CARE_EMAIL}`
  }
  return extraErrorReason?.(exception) || UNEXPECTED_ERROR
}
