import type {TextKey} from '@/core/i18n/older/TextKey'
import {failureKindOf} from '@/core/loading/failureKindOf'
import type {FailedResult} from '@/core/older/network/OlderResult'

/** What keeps somebody from signing in, and how they read it. */
const AUTH_ERRORS = {
  incorrect_otp: 'otp_error_invalid_code',
  max_attempt_reached: 'otp_error_request_limit',
  no_network_error: 'no_network_description',
  internal_error: 'otp_error_server',
} as const satisfies Record<string, TextKey>
export type AuthError = keyof typeof AUTH_ERRORS

export const textOfAuthError = (error: AuthError): TextKey => AUTH_ERRORS[error]

/** Only a refusal says something of the code. */
export function processOTPError(answer: FailedResult): AuthError {
  if (answer.status === 429) return 'max_attempt_reached'
  if ([400, 401].includes(answer.status)) return 'incorrect_otp'
  return failureKindOf(answer) === 'offline' ? 'no_network_error' : 'internal_error'
}
