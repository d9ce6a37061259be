// Written by scripts/icons.mjs from icons.json.
import {createSvgIcon} from './createSvgIcon'

/**
 * Two arrows pointing away from each other, to the top right and bottom left; `SvgShrink` turns
 * them inwards.
 */
export const SvgExpand = createSvgIcon(
  'M20.25 4.5v4.5a.75 .75 0 0 1-1.5 0v-2.69l-4.72 4.72a.75 .75 0 0 1-1.06-1.06l4.72-4.72h-2.69a.75 .75 0 0 1 0-1.5h4.5a.75 .75 0 0 1 .75 .75zm-10.28 8.47l-4.72 4.72v-2.69a.75 .75 0 0 0-1.5 0v4.5a.75 .75 0 0 0 .75 .75h4.5a.75 .75 0 0 0 0-1.5h-2.69l4.72-4.72a.75 .75 0 0 0-1.06-1.06z',
  {},
)
