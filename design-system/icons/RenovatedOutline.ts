// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a paint roller whose arm leaves the right side, bends back beneath and ends in a grip; one
 * hole hollows the roller itself.
 */
export const RenovatedOutline = createIcon(
  'M21.75 8.25h-1.5v-2.25a1.5 1.5 0 0 0-1.5-1.5h-14.25a1.5 1.5 0 0 0-1.5 1.5v2.25h-1.5a.75 .75 0 0 0 0 1.5h1.5v2.25a1.5 1.5 0 0 0 1.5 1.5h14.25a1.5 1.5 0 0 0 1.5-1.5v-2.25h1.5v4.69l-9.41 2.68a1.51 1.51 0 0 0-1.09 1.44v3.19a.75 .75 0 0 0 1.5 0v-3.19l9.41-2.69a1.51 1.51 0 0 0 1.09-1.43v-4.69a1.5 1.5 0 0 0-1.5-1.5zm-3 3.75h-14.25v-6h14.25v6z',
)
