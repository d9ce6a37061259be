// Written by scripts/icons.mjs from icons.json.
import {createSvgIcon} from './createSvgIcon'

/**
 * A magnifier with a heavier rim, about 2.25 thick; the lens itself stays open.
 */
export const SvgSearchFill = createSvgIcon(
  'M21.8 20.2l-4.46-4.45a8.64 8.64 0 1 0-1.59 1.59l4.46 4.46a1.13 1.13 0 0 0 1.59-1.59zm-17.68-9.7a6.38 6.38 0 1 1 6.38 6.38 6.38 6.38 0 0 1-6.38-6.38z',
  {fixed: '#0D1011'},
)
