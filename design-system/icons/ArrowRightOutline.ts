// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

export const ArrowRightOutline = createIcon(
  'M20.78 12.53l-6.75 6.75a.75 .75 0 0 1-1.06-1.06l5.47-5.47h-14.69a.75 .75 0 0 1 0-1.5h14.69l-5.47-5.47a.75 .75 0 0 1 1.06-1.06l6.75 6.75a.75 .75 0 0 1 0 1.06z',
)
