// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

export const ChevronDownSmallOutline = createIcon(
  'M20.03 9.53l-7.5 7.5a.75 .75 0 0 1-1.06 0l-7.5-7.5a.75 .75 0 0 1 1.06-1.06l6.97 6.97 6.97-6.97a.75 .75 0 0 1 1.06 1.06z',
)
