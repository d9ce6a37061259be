// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a tick inside a ring; the 9.75 and 8.25 radius circles run in opposite directions, leaving
 * a 1.5-unit band.
 */
export const CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline = createIcon(
  'M16.28 9.22a.75 .75 0 0 1 0 1.06l-5.25 5.25a.75 .75 0 0 1-1.06 0l-2.25-2.25a.75 .75 0 0 1 1.06-1.06l1.72 1.72 4.72-4.72a.75 .75 0 0 1 1.06 0zm5.47 2.78a9.75 9.75 0 1 1-9.75-9.75 9.76 9.76 0 0 1 9.75 9.75zm-1.5 0a8.25 8.25 0 1 0-8.25 8.25 8.26 8.26 0 0 0 8.25-8.25z',
)
