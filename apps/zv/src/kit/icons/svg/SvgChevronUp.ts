// Written by scripts/icons.mjs from icons.json.
import {createSvgIcon} from './createSvgIcon'

/**
 * One bent line, 1.5 thick with round ends, its point at the top.
 */
export const SvgChevronUp = createSvgIcon(
  'M20.03 15.53a.75 .75 0 0 1-1.06 0l-6.97-6.97-6.97 6.97a.75 .75 0 0 1-1.06-1.06l7.5-7.5a.75 .75 0 0 1 1.06 0l7.5 7.5a.75 .75 0 0 1 0 1.06z',
  {},
)
