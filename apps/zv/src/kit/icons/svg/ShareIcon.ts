// Written by scripts/icons.mjs from icons.json.
import {createSvgIcon} from './createSvgIcon'

/**
 * An arrow rising out of a box that is open at the top. With no look given it is 24 by 24 and
 * takes the caller's `fill`.
 */
export const ShareIcon = createSvgIcon(
  'M20.25 10.5v9a1.5 1.5 0 0 1-1.5 1.5h-13.5a1.5 1.5 0 0 1-1.5-1.5v-9a1.5 1.5 0 0 1 1.5-1.5h2.25a.75 .75 0 0 1 0 1.5h-2.25v9h13.5v-9h-2.25a.75 .75 0 0 1 0-1.5h2.25a1.5 1.5 0 0 1 1.5 1.5zm-11.47-3.97l2.47-2.47v8.69a.75 .75 0 0 0 1.5 0v-8.69l2.47 2.47a.75 .75 0 0 0 1.06-1.06l-3.75-3.75a.75 .75 0 0 0-1.06 0l-3.75 3.75a.75 .75 0 0 0 1.06 1.06z',
  {},
)
