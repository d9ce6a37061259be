// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a solid five-pointed star in one contour; arcs round the tips, while the inner corners
 * stay sharp.
 */
export const StarFavoriteAwardFill = createIcon(
  'M21.96 10.77l-4.21 3.64 1.28 5.44a1.54 1.54 0 0 1-2.3 1.67l-4.73-2.91-4.74 2.91a1.54 1.54 0 0 1-2.29-1.67l1.29-5.44-4.22-3.64a1.54 1.54 0 0 1 .87-2.71l5.53-.44 2.14-5.17a1.53 1.53 0 0 1 2.84 0l2.13 5.17 5.53 .44a1.54 1.54 0 0 1 .88 2.71z',
)
