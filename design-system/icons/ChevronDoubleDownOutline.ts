// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws two downward chevrons with 1.5-unit strokes, as separate closed shapes; the second sits
 * 7.5 units above the first.
 */
export const ChevronDoubleDownOutline = createIcon(
  'M20.03 12.22a.75 .75 0 0 1 0 1.06l-7.5 7.5a.75 .75 0 0 1-1.06 0l-7.5-7.5a.75 .75 0 0 1 1.06-1.06l6.97 6.97 6.97-6.97a.75 .75 0 0 1 1.06 0zm-8.56 1.06a.75 .75 0 0 0 1.06 0l7.5-7.5a.75 .75 0 0 0-1.06-1.06l-6.97 6.97-6.97-6.97a.75 .75 0 0 0-1.06 1.06z',
)
