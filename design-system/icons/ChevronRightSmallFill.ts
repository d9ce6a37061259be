// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

export const ChevronRightSmallFill = createIcon(
  'M17.3 12.8l-7.5 7.5a1.13 1.13 0 0 1-1.6-1.6l6.71-6.7-6.71-6.7a1.13 1.13 0 1 1 1.6-1.6l7.5 7.5a1.13 1.13 0 0 1 0 1.6z',
)
