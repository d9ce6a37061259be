import {crashReporter} from './index'

/** To be called once, as the first thing of a start. */
export function reportUncaughtErrors() {
  window.addEventListener('error', ({error, message}) => crashReporter.capture(error ?? message, {tags: {uncaught: true}}))
  window.addEventListener('unhandledrejection', ({reason}) => crashReporter.capture(reason, {tags: {uncaught: true}}))
}
