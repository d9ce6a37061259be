// Written by scripts/icons.mjs from icons.json.
import {createSvgIcon} from './createSvgIcon'

/**
 * An outlined bin with a lid, a handle and two upright bars. The inside is cut out, so only the
 * lines take the `fill`, which a caller may replace.
 */
export const TrashCanIcon = createSvgIcon(
  'M20.25 4.5h-3.75v-.75a2.25 2.25 0 0 0-2.25-2.25h-4.5a2.25 2.25 0 0 0-2.25 2.25v.75h-3.75a.75 .75 0 0 0 0 1.5h.75v13.5a1.5 1.5 0 0 0 1.5 1.5h12a1.5 1.5 0 0 0 1.5-1.5v-13.5h.75a.75 .75 0 0 0 0-1.5zm-11.25-.75a.75 .75 0 0 1 .75-.75h4.5a.75 .75 0 0 1 .75 .75v.75h-6zm9 15.75h-12v-13.5h12zm-7.5-9.75v6a.75 .75 0 0 1-1.5 0v-6a.75 .75 0 0 1 1.5 0zm4.5 0v6a.75 .75 0 0 1-1.5 0v-6a.75 .75 0 0 1 1.5 0z',
  {},
)
