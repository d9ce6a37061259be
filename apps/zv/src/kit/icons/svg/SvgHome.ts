// Written by scripts/icons.mjs from icons.json.
import {createSvgIcon} from './createSvgIcon'

/**
 * A solid house whose doorway is a notch in the outline, open at the bottom. It scales and takes
 * the caller's `fill`.
 */
export const SvgHome = createSvgIcon(
  'M21 11.25v9a.75 .75 0 0 1-.75 .75h-5.25a.75 .75 0 0 1-.75-.75v-4.88a.38 .38 0 0 0-.38-.37h-3.75a.38 .38 0 0 0-.37 .37v4.88a.75 .75 0 0 1-.75 .75h-5.25a.75 .75 0 0 1-.75-.75v-9a1.5 1.5 0 0 1 .44-1.06l7.5-7.5a1.5 1.5 0 0 1 2.12 0l7.5 7.5a1.5 1.5 0 0 1 .44 1.06z',
  {scales: true},
)
