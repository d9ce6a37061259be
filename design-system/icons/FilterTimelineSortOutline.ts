// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws two vertical arrows side by side, the left pointing down and the right pointing up, as one
 * closed contour per arrow.
 */
export const FilterTimelineSortOutline = createIcon(
  'M11.03 15.97a.75 .75 0 0 1 0 1.06l-3 3a.75 .75 0 0 1-1.06 0l-3-3a.75 .75 0 0 1 1.06-1.06l1.72 1.72v-13.19a.75 .75 0 0 1 1.5 0v13.19l1.72-1.72a.75 .75 0 0 1 1.06 0zm9-9l-3-3a.75 .75 0 0 0-1.06 0l-3 3a.75 .75 0 0 0 1.06 1.06l1.72-1.72v13.19a.75 .75 0 0 0 1.5 0v-13.19l1.72 1.72a.75 .75 0 0 0 1.06-1.06z',
)
