// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

export const ArrowLeftOutline = createIcon(
  'M21 12a.75 .75 0 0 1-.75 .75h-14.69l5.47 5.47a.75 .75 0 0 1-1.06 1.06l-6.75-6.75a.75 .75 0 0 1 0-1.06l6.75-6.75a.75 .75 0 0 1 1.06 1.06l-5.47 5.47h14.69a.75 .75 0 0 1 .75 .75z',
)
