// Written by scripts/icons.mjs from icons.json.
import {createSvgIcon} from './createSvgIcon'

/**
 * A rising zigzag that ends in an arrowhead at the top right, in a fixed grey instead of the
 * default colour.
 */
export const SvgTrend = createSvgIcon(
  'M22.5 5.25v6a.75 .75 0 0 1-1.5 0v-4.19l-7.72 7.72a.75 .75 0 0 1-1.06 0l-3.22-3.22-6.22 6.22a.75 .75 0 0 1-1.06-1.06l6.75-6.75a.75 .75 0 0 1 1.06 0l3.22 3.22 7.19-7.19h-4.19a.75 .75 0 0 1 0-1.5h6a.75 .75 0 0 1 .75 .75z',
  {fixed: '#3E4246'},
)
