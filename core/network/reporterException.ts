import {crashReporter} from '@/platform/crash-reporter'

/** Reports an error of a use case with the inputs that led to it: ids and names, never personal values. */
export function reporterException(error: unknown, extras?: Record<string, unknown>): void {
  crashReporter.capture(error, {extras})
}
