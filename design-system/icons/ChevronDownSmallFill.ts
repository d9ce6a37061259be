// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

export const ChevronDownSmallFill = createIcon(
  'M20.3 9.8l-7.5 7.5a1.13 1.13 0 0 1-1.6 0l-7.5-7.5a1.13 1.13 0 0 1 1.6-1.6l6.7 6.71 6.7-6.71a1.13 1.13 0 0 1 1.6 1.59z',
)
