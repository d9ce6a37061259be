import {afterInteractions} from './afterInteractions'
import type {FocusOnArrival} from './focusOnArrival.types'

/** Focuses once the screen stands: a keyboard that comes up before makes it jerk. */
export const focusOnArrival: FocusOnArrival = field => {
  let isAwaited = true
  afterInteractions(() => isAwaited && field.current?.focus())
  return () => {
    isAwaited = false
  }
}
