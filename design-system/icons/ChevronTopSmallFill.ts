// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws one heavy upward chevron as a single closed contour with rounded ends.
 */
export const ChevronTopSmallFill = createIcon(
  'M20.3 15.8a1.13 1.13 0 0 1-1.6 0l-6.7-6.71-6.7 6.71a1.13 1.13 0 0 1-1.6-1.6l7.5-7.5a1.13 1.13 0 0 1 1.6 0l7.5 7.5a1.13 1.13 0 0 1 0 1.6z',
)
