// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a heavy zigzag line rising to the right; line and corner arrowhead form one contour, so
 * nothing overlaps.
 */
export const Trending1TrendsFill = createIcon(
  'M22.88 5.25v6a1.13 1.13 0 0 1-2.25 0v-3.28l-7.08 7.08a1.13 1.13 0 0 1-1.6 0l-2.95-2.96-5.95 5.96a1.13 1.13 0 0 1-1.6-1.6l6.75-6.75a1.13 1.13 0 0 1 1.6 0l2.95 2.96 6.28-6.28h-3.28a1.13 1.13 0 0 1 0-2.25h6a1.13 1.13 0 0 1 1.12 1.12z',
)
