// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

export const CheckSmallCheckmarkOutline = createIcon(
  'M21.53 7.28l-12 12a.75 .75 0 0 1-1.06 0l-5.25-5.25a.75 .75 0 0 1 1.06-1.06l4.72 4.72 11.47-11.47a.75 .75 0 0 1 1.06 1.06z',
)
