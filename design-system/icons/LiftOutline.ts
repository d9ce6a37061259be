// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a square frame around a pair of door panels with a short bar above; the frame's hole runs
 * around the door surround, keeping it filled.
 */
export const LiftOutline = createIcon(
  'M19.5 3h-15a1.5 1.5 0 0 0-1.5 1.5v15a1.5 1.5 0 0 0 1.5 1.5h15a1.5 1.5 0 0 0 1.5-1.5v-15a1.5 1.5 0 0 0-1.5-1.5zm-3 7.5v9h-3.75v-9zm-5.25 9h-3.75v-9h3.75zm8.25 0h-1.5v-9.75a.75 .75 0 0 0-.75-.75h-10.5a.75 .75 0 0 0-.75 .75v9.75h-1.5v-15h15v15zm-5.25-12.75a.75 .75 0 0 1-.75 .75h-3a.75 .75 0 0 1 0-1.5h3a.75 .75 0 0 1 .75 .75z',
)
