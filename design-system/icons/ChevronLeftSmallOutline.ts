// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

export const ChevronLeftSmallOutline = createIcon(
  'M15.53 18.97a.75 .75 0 0 1-1.06 1.06l-7.5-7.5a.75 .75 0 0 1 0-1.06l7.5-7.5a.75 .75 0 0 1 1.06 1.06l-6.97 6.97z',
)
