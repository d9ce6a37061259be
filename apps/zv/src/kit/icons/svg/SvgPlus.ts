// Written by scripts/icons.mjs from icons.json.
import {createSvgIcon} from './createSvgIcon'

/**
 * Two crossing bars, 1.5 thick, that run from 3 to 21 around the centre.
 */
export const SvgPlus = createSvgIcon(
  'M21 12a.75 .75 0 0 1-.75 .75h-7.5v7.5a.75 .75 0 0 1-1.5 0v-7.5h-7.5a.75 .75 0 0 1 0-1.5h7.5v-7.5a.75 .75 0 0 1 1.5 0v7.5h7.5a.75 .75 0 0 1 .75 .75z',
  {},
)
