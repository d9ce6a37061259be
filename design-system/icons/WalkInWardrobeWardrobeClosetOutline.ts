// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a clothes hanger; the hook and sloping shoulders share one outer contour, and a single
 * triangular hole opens the middle.
 */
export const WalkInWardrobeWardrobeClosetOutline = createIcon(
  'M22.65 16.05l-9.4-7.05 2.2-1.65a.75 .75 0 0 0 .3-.6 3.75 3.75 0 1 0-7.5 0 .75 .75 0 0 0 1.5 0 2.25 2.25 0 0 1 4.47-.35l-2.66 1.99-.02 .02-10.19 7.64a1.5 1.5 0 0 0 .9 2.7h19.5a1.5 1.5 0 0 0 .9-2.7zm-.9 1.2h-19.5l9.75-7.31 9.75 7.31z',
)
