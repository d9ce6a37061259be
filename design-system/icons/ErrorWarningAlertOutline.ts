// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws an exclamation mark inside a rounded triangle; the inner triangle cuts a hole in the outer
 * one, and the bar and dot are then filled within that hole.
 */
export const ErrorWarningAlertOutline = createIcon(
  'M22.2 17.63l-8.2-14.23h0a2.32 2.32 0 0 0-4 0l-8.2 14.23a2.2 2.2 0 0 0 0 2.23 2.28 2.28 0 0 0 2 1.14h16.4a2.28 2.28 0 0 0 2-1.14 2.2 2.2 0 0 0 0-2.23zm-1.3 1.48a.8 .8 0 0 1-.7 .39h-16.4a.8 .8 0 0 1-.7-.39 .71 .71 0 0 1 0-.73l8.2-14.24a.82 .82 0 0 1 1.4 0l8.2 14.24a.71 .71 0 0 1 0 .73zm-9.65-5.61v-3.75a.75 .75 0 0 1 1.5 0v3.75a.75 .75 0 0 1-1.5 0zm1.88 3.38a1.13 1.13 0 1 1-1.13-1.13 1.13 1.13 0 0 1 1.13 1.13z',
)
