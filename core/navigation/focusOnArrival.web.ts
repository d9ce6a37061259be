import {whenUncovered} from '@/platform/modal/windows'
import type {FocusOnArrival} from './focusOnArrival.types'

/** Focuses at once: browsers bring up the keyboard only while they handle the press that leads here. */
export const focusOnArrival: FocusOnArrival = field => whenUncovered(() => field.current?.focus())
