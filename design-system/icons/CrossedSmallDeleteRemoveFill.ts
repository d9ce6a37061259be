// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a heavy diagonal cross as one contour, so the arms merge without overlapping at the
 * centre.
 */
export const CrossedSmallDeleteRemoveFill = createIcon(
  'M19.55 17.95a1.13 1.13 0 0 1-1.6 1.6l-5.95-5.96-5.95 5.96a1.13 1.13 0 0 1-1.6-1.6l5.96-5.95-5.96-5.95a1.13 1.13 0 0 1 1.6-1.6l5.95 5.96 5.95-5.96a1.13 1.13 0 0 1 1.6 1.6l-5.96 5.95z',
)
