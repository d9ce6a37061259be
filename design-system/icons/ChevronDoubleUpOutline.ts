// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws two stacked upward chevrons as separate shapes, with .75-radius arcs giving the 1.5-unit
 * strokes their round ends.
 */
export const ChevronDoubleUpOutline = createIcon(
  'M20.03 18.22a.75 .75 0 0 1-1.06 1.06l-6.97-6.97-6.97 6.97a.75 .75 0 0 1-1.06-1.06l7.5-7.5a.75 .75 0 0 1 1.06 0zm-15-6.44l6.97-6.97 6.97 6.97a.75 .75 0 0 0 1.06-1.06l-7.5-7.5a.75 .75 0 0 0-1.06 0l-7.5 7.5a.75 .75 0 0 0 1.06 1.06z',
)
