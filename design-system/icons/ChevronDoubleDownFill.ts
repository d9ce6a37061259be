// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws two stacked downward chevrons with heavy rounded strokes, the lower one first and its twin
 * 7.5 units higher.
 */
export const ChevronDoubleDownFill = createIcon(
  'M20.3 11.95a1.13 1.13 0 0 1 0 1.6l-7.5 7.5a1.13 1.13 0 0 1-1.6 0l-7.5-7.5a1.13 1.13 0 1 1 1.6-1.6l6.7 6.71 6.7-6.71a1.13 1.13 0 0 1 1.6 0zm-9.1 1.6a1.13 1.13 0 0 0 1.6 0l7.5-7.5a1.13 1.13 0 0 0-1.6-1.6l-6.7 6.71-6.7-6.71a1.13 1.13 0 0 0-1.6 1.6z',
)
