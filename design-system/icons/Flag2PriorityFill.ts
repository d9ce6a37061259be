// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a solid waving flag in one contour; curves shape the top and bottom edges, and the pole
 * continues below the cloth.
 */
export const Flag2PriorityFill = createIcon(
  'M21.75 5.25v11.25a.75 .75 0 0 1-.26 .56c-1.43 1.24-2.8 1.69-4.11 1.69-1.77 0-3.43-.82-4.97-1.58-2.49-1.23-4.65-2.3-7.16-.32v4.15a.75 .75 0 0 1-1.5 0v-15.75a.75 .75 0 0 1 .26-.56h0c3.38-2.92 6.4-1.43 9.07-.11 2.57 1.27 4.8 2.37 7.43 .11a.75 .75 0 0 1 1.24 .56z',
)
