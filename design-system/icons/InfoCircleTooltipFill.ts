// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a solid disc with the letter i cut out; dot and stem run opposite to the disc, making
 * holes.
 */
export const InfoCircleTooltipFill = createIcon(
  'M12 2.25a9.75 9.75 0 1 0 9.75 9.75 9.76 9.76 0 0 0-9.75-9.75zm-.38 4.5a1.13 1.13 0 1 1-1.12 1.13 1.13 1.13 0 0 1 1.13-1.13zm1.13 10.5a1.5 1.5 0 0 1-1.5-1.5v-3.75a.75 .75 0 0 1 0-1.5 1.5 1.5 0 0 1 1.5 1.5v3.75a.75 .75 0 0 1 0 1.5z',
)
