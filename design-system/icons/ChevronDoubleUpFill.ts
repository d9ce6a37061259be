// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws two heavy upward chevrons, lower one first; 1.13-radius arcs round off the stroke ends and
 * the peaks.
 */
export const ChevronDoubleUpFill = createIcon(
  'M20.3 17.95a1.13 1.13 0 0 1-1.6 1.6l-6.7-6.71-6.7 6.71a1.13 1.13 0 0 1-1.6-1.6l7.5-7.5a1.13 1.13 0 0 1 1.6 0zm-15-5.9l6.7-6.71 6.7 6.71a1.13 1.13 0 0 0 1.6-1.59l-7.5-7.5a1.13 1.13 0 0 0-1.6 0l-7.5 7.5a1.13 1.13 0 0 0 1.6 1.59z',
)
