/** What a failed call of the older HTTP service gives in place of an exception. */
export interface ErrorRecord {
  /** The service's answer body when it sent one (text or a record), else a text. */
  message: any
  code?: string
  /** Absent when no answer came. */
  status?: number
  /** The connection was lost once the request had left. */
  mayHaveArrived?: true
}

// No HTTP answer has these statuses, and below 500 a record is no server error to crash reporting.
export const NO_NETWORK_MESSAGE = 'No network connection'
export const NO_NETWORK_CODE = 'ERR_NO_NETWORK'
export const NO_NETWORK_STATUS = 1

export const TIMEOUT_REQUEST_MESSAGE = 'timeout of {{timeout}} ms exceeded'
export const TIMEOUT_REQUEST_CODE = 'ERR_TIMEOUT_REQUEST'
export const TIMEOUT_REQUEST_STATUS = 2

export const ABORTED_REQUEST_MESSAGE = 'Request aborted'
export const ABORTED_REQUEST_CODE = 'ERR_ABORTED_REQUEST'
export const ABORTED_REQUEST_STATUS = 3

export const UNKNOWN_ERROR_MESSAGE = 'Unknown error'
export const UNKNOWN_ERROR_CODE = 'ERR_UNKNOWN'
export const UNKNOWN_ERROR_STATUS = 4

export const noNetworkError: ErrorRecord = {message: NO_NETWORK_MESSAGE, code: NO_NETWORK_CODE, status: NO_NETWORK_STATUS}
export const abortedError: ErrorRecord = {message: ABORTED_REQUEST_MESSAGE, code: ABORTED_REQUEST_CODE, status: ABORTED_REQUEST_STATUS}
export const unknownError: ErrorRecord = {message: UNKNOWN_ERROR_MESSAGE, code: UNKNOWN_ERROR_CODE, status: UNKNOWN_ERROR_STATUS}

export const notLoggedInError: ErrorRecord = {message: 'ERR_NOT_LOGIN', code: '400', status: 400}

export function timeoutError(milliseconds: number): ErrorRecord {
  return {
    message: TIMEOUT_REQUEST_MESSAGE.replace('{{timeout}}', String(milliseconds)),
    code: TIMEOUT_REQUEST_CODE,
    status: TIMEOUT_REQUEST_STATUS,
  }
}
