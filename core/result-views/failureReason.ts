import {CUSTOMER_CARE_EMAIL} from '@/core/constants/enquiry'
import {blockedByCloudflare, ConnectionError, HTTPError, NetworkError, TimeoutError} from '@/core/network/errors'

/** Which of these a bad line ends in depends on what the device has noticed of it. */
const connectionProblems = [ConnectionError, NetworkError, TimeoutError]

export const UNEXPECTED_ERROR = 'Sorry, there seems to be an unexpected error.'

/** What a failure view tells the user. */
export function failureReason(exception: unknown, extraErrorReason?: (exception: unknown) => string | undefined): string {
  if (connectionProblems.some(problem => exception instanceof problem)) return 'There seems to be a problem with your connection.'
  if (exception instanceof HTTPError && blockedByCloudflare(exception)) {
    return `Access to this app has been blocked by Cloudflare due to suspicious behavior. If you believe this block has been triggered in error, please share the Ray ID with us by emailing our customer support team at ${CUSTOMER_CARE_EMAIL}`
  }
  return extraErrorReason?.(exception) || UNEXPECTED_ERROR
}
