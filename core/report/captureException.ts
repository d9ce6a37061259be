import {NetworkError} from '@/core/network/errors'
import {ABORTED_REQUEST_MESSAGE, NO_NETWORK_MESSAGE} from '@/core/older/network/errorRecords'
import {Result} from '@/core/older/network/OlderResult'
import {isExpectedError} from '@/core/use-case/isExpectedError'
import {crashReporter, type Breadcrumb, type CrashUser} from '@/platform/crash-reporter'
import {scrub} from '@/platform/crash-reporter/scrub'

/** Phrases of errors that are part of everyday use and no report is worth. */
const EXPECTED = [
  'User did not share',
  'No metrics available for a given propertyId',
  'No project was found for a given propertyId',
  'Listing not found',
  'Nothing to insert',
  'No location provider available.',
  'more than 50 hidden listings',
  NO_NETWORK_MESSAGE,
  ABORTED_REQUEST_MESSAGE,
  'User-Agent must contain LEGACY keyword',
  'Invalid credentials',
  'Cloudflare Access',
  'timeout of',
  'Unable to retrieve location due to a network failure',
]

export interface ReportOptions {
  fingerprint?: string[]
  metadata?: {name: string; data: unknown}[]
  breadcrumb?: Breadcrumb
  extras?: Record<string, unknown>
  tags?: Record<string, string>
}

/** Reports an error, a text, a failure record of the older network service or the failed result around one, unless it is expected. Never throws. */
export function captureException(error: unknown, options: ReportOptions = {}) {
  if (error === null || error === undefined || isExpectedError(error) || isBrokenLine(error)) return
  if (error instanceof Result) return captureException(error.data, options)
  const reported = typeof error === 'string' || error instanceof Error ? error : errorOfRecord(error as object)
  if (!reported || (reported instanceof Error && isExpected(reported))) return
  const {metadata, ...scope} = options
  crashReporter.capture(reported, {...scope, contexts: metadata && Object.fromEntries(metadata.map(({name, data}) => [name, data]))})
}

export function setUser(user: CrashUser | null | undefined) {
  if (user) crashReporter.setUser(null)
  crashReporter.setUser(user ?? null)
}

export function addBreadcrumb(breadcrumb: Breadcrumb) {
  crashReporter.addBreadcrumb(breadcrumb)
}

/** It counts as a missing connection here. What asks past our transport tells of it in a phone's own words. */
const isBrokenLine = (error: unknown) =>
  error instanceof NetworkError || (error instanceof Error && error.message.startsWith('fetch failed'))

/** Server errors are the server's to report. */
function errorOfRecord(record: object): Error | null {
  const {message, status, code} = record as {message?: unknown; status?: number; code?: string}
  if (status && status >= 500) return null
  // Services repeat what was sent to them.
  const error = new Error(JSON.stringify(scrub(message)))
  error.name = `${code ?? 'unknown'}-${status ?? 'unknown'}`
  return error
}

function isExpected(error: Error) {
  const message = JSON.stringify(error.message)
  return EXPECTED.some(phrase => message.includes(phrase))
}
