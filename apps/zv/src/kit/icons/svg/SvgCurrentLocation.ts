// Written by scripts/icons.mjs from icons.json.
import {createSvgIcon} from './createSvgIcon'

/**
 * The outline of a pointer whose tip is at the top left. A caller's `fill` does not change its
 * colour.
 */
export const SvgCurrentLocation = createSvgIcon(
  'M22.25 9.96l-16.49-6.12-.02 0a1.5 1.5 0 0 0-1.91 1.9 .09 .09 0 0 0 .01 .02l6.12 16.49a1.48 1.48 0 0 0 1.41 1h.03a1.48 1.48 0 0 0 1.4-1.06l.01-.02 2.05-7.31 7.31-2.05 .02 0a1.5 1.5 0 0 0 .06-2.85zm-8.2 3.57a.75 .75 0 0 0-.52 .52l-2.16 7.7 0-.02-6.12-16.48 16.48 6.11 .02 .01z',
  {fixed: '#0D1011'},
)
