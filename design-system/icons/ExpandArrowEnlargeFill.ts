// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws two heavy arrows pointing away from each other, to the top right and bottom left, with a
 * gap at the centre.
 */
export const ExpandArrowEnlargeFill = createIcon(
  'M20.63 4.5v4.5a1.13 1.13 0 0 1-2.25 0v-1.78l-3.71 3.7a1.13 1.13 0 0 1-1.59-1.59l3.7-3.71h-1.78a1.13 1.13 0 0 1 0-2.25h4.5a1.13 1.13 0 0 1 1.13 1.13zm-11.3 8.58l-3.7 3.7v-1.78a1.13 1.13 0 0 0-2.25 0v4.5a1.13 1.13 0 0 0 1.12 1.13h4.5a1.13 1.13 0 0 0 0-2.25h-1.78l3.7-3.71a1.13 1.13 0 0 0-1.59-1.59z',
)
