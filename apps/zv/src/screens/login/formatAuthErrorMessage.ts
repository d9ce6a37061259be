import type {Translation} from '@zv/base/providers/TranslationProvider'

const texts = {
  invalid_email: 'error_invalid_email_login',
  account_inactive: 'login_inactive_account_error',
  incorrect_password: 'login_with_password_wrong_password_error',
  incorrect_otp: 'otp_error_invalid_code',
  spent_otp: 'otp_error_spent_code',
  max_attempt_reached: 'otp_error_request_limit',
} as const

/** What is wrong with an address, a password or a code. */
export const formatAuthErrorMessage = (code: keyof typeof texts, t: Translation['t']) => t(texts[code])
