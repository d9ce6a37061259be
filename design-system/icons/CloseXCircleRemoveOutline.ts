// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a diagonal cross inside a ring; the cross is one closed contour, and the ring is the gap
 * between two circles.
 */
export const CloseXCircleRemoveOutline = createIcon(
  'M15.53 9.53l-2.47 2.47 2.47 2.47a.75 .75 0 0 1-1.06 1.06l-2.47-2.47-2.47 2.47a.75 .75 0 0 1-1.06-1.06l2.47-2.47-2.47-2.47a.75 .75 0 0 1 1.06-1.06l2.47 2.47 2.47-2.47a.75 .75 0 0 1 1.06 1.06zm6.22 2.47a9.75 9.75 0 1 1-9.75-9.75 9.76 9.76 0 0 1 9.75 9.75zm-1.5 0a8.25 8.25 0 1 0-8.25 8.25 8.26 8.26 0 0 0 8.25-8.25z',
)
