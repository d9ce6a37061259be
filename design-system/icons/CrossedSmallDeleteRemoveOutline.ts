// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a diagonal cross with 1.5-unit arms, traced as one outline with .75-radius arcs at the
 * tips.
 */
export const CrossedSmallDeleteRemoveOutline = createIcon(
  'M19.28 18.22a.75 .75 0 0 1-1.06 1.06l-6.22-6.22-6.22 6.22a.75 .75 0 0 1-1.06-1.06l6.22-6.22-6.22-6.22a.75 .75 0 0 1 1.06-1.06l6.22 6.22 6.22-6.22a.75 .75 0 0 1 1.06 1.06l-6.22 6.22z',
)
