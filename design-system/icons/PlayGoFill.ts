// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a solid triangle pointing right, in one contour with arcs softening its three corners.
 */
export const PlayGoFill = createIcon(
  'M22.5 12a1.48 1.48 0 0 1-.71 1.27l-13.51 8.26a1.5 1.5 0 0 1-1.52 .03 1.49 1.49 0 0 1-.76-1.3v-16.52a1.49 1.49 0 0 1 .76-1.3 1.5 1.5 0 0 1 1.52 .03l13.51 8.26a1.48 1.48 0 0 1 .71 1.27z',
)
