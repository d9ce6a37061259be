// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws two heavy arrows pointing towards each other, from the top right and bottom left, with
 * their heads near the centre.
 */
export const ReduceArrowShrinkFill = createIcon(
  'M20.3 5.29l-3.71 3.71h1.78a1.13 1.13 0 0 1 0 2.25h-4.5a1.13 1.13 0 0 1-1.12-1.13v-4.5a1.13 1.13 0 0 1 2.25 0v1.79l3.7-3.71a1.13 1.13 0 0 1 1.6 1.59zm-10.18 7.46h-4.5a1.13 1.13 0 0 0 0 2.25h1.79l-3.71 3.7a1.13 1.13 0 0 0 1.6 1.6l3.7-3.71v1.79a1.13 1.13 0 0 0 2.25 0v-4.5a1.13 1.13 0 0 0-1.13-1.13z',
)
