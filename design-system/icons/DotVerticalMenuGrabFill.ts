// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws three separate dots of radius 1.5 in a column at x 12, evenly spaced around the centre.
 */
export const DotVerticalMenuGrabFill = createIcon(
  'M10.5 5.63a1.5 1.5 0 1 1 1.5 1.5 1.5 1.5 0 0 1-1.5-1.5zm1.5 4.87a1.5 1.5 0 1 0 1.5 1.5 1.5 1.5 0 0 0-1.5-1.5zm0 6.38a1.5 1.5 0 1 0 1.5 1.5 1.5 1.5 0 0 0-1.5-1.5z',
)
