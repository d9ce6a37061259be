import {CUSTOMER_CARE_EMAIL} from '@/core/enquiry/operatorContacts'
import {blockedByCloudflare, ConnectionError, HTTPError, NetworkError, TimeoutError} from '@/core/network/errors'
import {failureTexts} from './failureTexts'

/** Which of these a bad line ends in depends on what the device has noticed of it. */
const connectionProblems = [ConnectionError, NetworkError, TimeoutError]

/** What a failure view tells the user. */
export function failureReason(exception: unknown, extraErrorReason?: (exception: unknown) => string | undefined): string {
  const texts = failureTexts()
  if (connectionProblems.some(problem => exception instanceof problem)) return texts.connection
  if (CUSTOMER_CARE_EMAIL && exception instanceof HTTPError && blockedByCloudflare(exception)) return texts.blocked(CUSTOMER_CARE_EMAIL)
  return extraErrorReason?.(exception) || texts.unexpected
}
