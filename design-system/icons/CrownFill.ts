// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a solid three-pointed crown in one contour; 1.5-radius arcs round the points, and the
 * sides narrow towards the base.
 */
export const CrownFill = createIcon(
  'M22.48 8.51c0 .01 0 .02-.01 .03l-2.13 9.74a1.5 1.5 0 0 1-1.47 1.22h-13.74a1.5 1.5 0 0 1-1.47-1.22l-2.13-9.74c0-.01 0-.02-.01-.03a1.5 1.5 0 0 1 2.6-1.25l3.16 3.4 3.36-7.53a.09 .09 0 0 0 0-.01 1.5 1.5 0 0 1 2.72 0 .09 .09 0 0 0 0 .01l3.36 7.53 3.15-3.4a1.5 1.5 0 0 1 2.6 1.25z',
)
