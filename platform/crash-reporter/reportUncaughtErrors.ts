import {crashReporter} from './index'

interface ErrorUtils {
  getGlobalHandler(): (error: unknown, isFatal?: boolean) => void
  setGlobalHandler(handler: (error: unknown, isFatal?: boolean) => void): void
}

/** To be called once, as the first thing of a start. */
export function reportUncaughtErrors() {
  const {ErrorUtils} = globalThis as unknown as {ErrorUtils: ErrorUtils}
  const handle = ErrorUtils.getGlobalHandler()
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    crashReporter.capture(error, {tags: {uncaught: true}})
    handle(error, isFatal)
  })
}
