// Written by scripts/icons.mjs from icons.json.
import {createSvgIcon} from './createSvgIcon'

/**
 * Two horizontal lines, each with a ring on it like a slider. The colour is fixed on the path, so
 * a caller's `fill` changes nothing.
 */
export const DevSettingsIcon = createSvgIcon(
  'M3.75 8.25h3.09a3 3 0 0 0 5.82 0h7.59a.75 .75 0 0 0 0-1.5h-7.59a3 3 0 0 0-5.82 0h-3.09a.75 .75 0 0 0 0 1.5zm6-2.25a1.5 1.5 0 1 1-1.5 1.5 1.5 1.5 0 0 1 1.5-1.5zm10.5 9.75h-1.59a3 3 0 0 0-5.82 0h-9.09a.75 .75 0 0 0 0 1.5h9.09a3 3 0 0 0 5.82 0h1.59a.75 .75 0 0 0 0-1.5zm-4.5 2.25a1.5 1.5 0 1 1 1.5-1.5 1.5 1.5 0 0 1-1.5 1.5z',
  {fixed: '#0D1011'},
)
