import {crashReporter} from './index'

interface PhoneEngine {
  ErrorUtils: {
    getGlobalHandler(): (error: unknown, isFatal?: boolean) => void
    setGlobalHandler(handler: (error: unknown, isFatal?: boolean) => void): void
  }
  HermesInternal: {
    enablePromiseRejectionTracker(options: {allRejections: boolean; onUnhandled(id: number, reason: unknown): void}): void
  }
}

/** To be called once, as the first thing of a start. */
export function reportUncaughtErrors() {
  const {ErrorUtils, HermesInternal} = globalThis as unknown as PhoneEngine
  const report = (error: unknown) => crashReporter.capture(error, {tags: {uncaught: true}})
  const handle = ErrorUtils.getGlobalHandler()
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    report(error)
    handle(error, isFatal)
  })
  // While developing, a listener of React Native's own shows them; there is room for one.
  if (!__DEV__) HermesInternal.enablePromiseRejectionTracker({allRejections: true, onUnhandled: (_id, reason) => report(reason)})
}
