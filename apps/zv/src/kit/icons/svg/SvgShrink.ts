// Written by scripts/icons.mjs from icons.json.
import {createSvgIcon} from './createSvgIcon'

/**
 * Two arrows whose heads meet near the centre, the reverse of `SvgExpand`. A caller's `fill` sets
 * the colour of both.
 */
export const SvgShrink = createSvgIcon(
  'M20.03 5.03l-4.72 4.72h2.69a.75 .75 0 0 1 0 1.5h-4.5a.75 .75 0 0 1-.75-.75v-4.5a.75 .75 0 0 1 1.5 0v2.69l4.72-4.72a.75 .75 0 0 1 1.06 1.06zm-9.53 7.72h-4.5a.75 .75 0 0 0 0 1.5h2.69l-4.72 4.72a.75 .75 0 0 0 1.06 1.06l4.72-4.72v2.69a.75 .75 0 0 0 1.5 0v-4.5a.75 .75 0 0 0-.75-.75z',
  {},
)
