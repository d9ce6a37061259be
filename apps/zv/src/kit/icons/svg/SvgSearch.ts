// Written by scripts/icons.mjs from icons.json.
import {createSvgIcon} from './createSvgIcon'

/**
 * A magnifier with a rim about 1.5 thick; unlike `SvgSearchFill`, it scales and can be recoloured.
 */
export const SvgSearch = createSvgIcon(
  'M21.53 20.47l-4.69-4.69a8.26 8.26 0 1 0-1.06 1.06l4.69 4.69a.75 .75 0 0 0 1.06-1.06zm-17.78-9.97a6.75 6.75 0 1 1 6.75 6.75 6.76 6.76 0 0 1-6.75-6.75z',
  {scales: true},
)
