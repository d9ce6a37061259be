// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a nearly complete circle in one contour, left open at the right, with a corner arrowhead
 * at the top.
 */
export const RotateClockwiseRotateOutline = createIcon(
  'M22.5 5.25v4.5a.75 .75 0 0 1-.75 .75h-4.5a.75 .75 0 0 1 0-1.5h2.57l-2.49-2.28-.03-.03a7.5 7.5 0 1 0-.15 10.76 .75 .75 0 0 1 1.03 1.09 8.95 8.95 0 0 1-6.18 2.46h-.12a9 9 0 1 1 6.47-15.38l2.65 2.42v-2.79a.75 .75 0 1 1 1.5 0z',
)
