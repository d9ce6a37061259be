// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws the letter P inside a ring; the bowl of the letter needs its own hole, cut after the
 * letter.
 */
export const ParkingOutline = createIcon(
  'M12 2.25a9.75 9.75 0 1 0 9.75 9.75 9.76 9.76 0 0 0-9.75-9.75zm0 18a8.25 8.25 0 1 1 8.25-8.25 8.26 8.26 0 0 1-8.25 8.25zm.75-12.75h-3a.75 .75 0 0 0-.75 .75v7.5a.75 .75 0 0 0 1.5 0v-1.5h2.25a3.38 3.38 0 0 0 0-6.75zm0 5.25h-2.25v-3.75h2.25a1.88 1.88 0 0 1 0 3.75z',
)
