// Written by scripts/icons.mjs from icons.json.
import {createSvgIcon} from './createSvgIcon'

/**
 * The outline of a head and shoulders inside a ring. The colour is fixed, so `fill` from a caller
 * is ignored.
 */
export const SvgMyProfile = createSvgIcon(
  'M12 2.25a9.75 9.75 0 1 0 9.75 9.75 9.76 9.76 0 0 0-9.75-9.75zm-5.05 16.27a6 6 0 0 1 10.11 0 8.23 8.23 0 0 1-10.11 0zm2.05-7.27a3 3 0 1 1 3 3 3 3 0 0 1-3-3zm9.17 6.23a7.47 7.47 0 0 0-3.39-2.7 4.5 4.5 0 1 0-5.56 0 7.47 7.47 0 0 0-3.38 2.7 8.25 8.25 0 1 1 12.33 0z',
  {fixed: '#0D1011'},
)
