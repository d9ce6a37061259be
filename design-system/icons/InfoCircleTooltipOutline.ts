// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws the letter i inside a ring; the 8.25-radius circle hollows the disc, then the stem and dot
 * are filled inside that opening.
 */
export const InfoCircleTooltipOutline = createIcon(
  'M12 2.25a9.75 9.75 0 1 0 9.75 9.75 9.76 9.76 0 0 0-9.75-9.75zm0 18a8.25 8.25 0 1 1 8.25-8.25 8.26 8.26 0 0 1-8.25 8.25zm1.5-3.75a.75 .75 0 0 1-.75 .75 1.5 1.5 0 0 1-1.5-1.5v-3.75a.75 .75 0 0 1 0-1.5 1.5 1.5 0 0 1 1.5 1.5v3.75a.75 .75 0 0 1 .75 .75zm-3-8.63a1.13 1.13 0 1 1 1.13 1.13 1.13 1.13 0 0 1-1.13-1.12z',
)
