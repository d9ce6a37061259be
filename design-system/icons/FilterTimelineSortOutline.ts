// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

export const FilterTimelineSortOutline = createIcon(
  'M18.75 12.75a.75 .75 0 0 1-.75 .75h-12a.75 .75 0 0 1 0-1.5h12a.75 .75 0 0 1 .75 .75zm3-5.25h-19.5a.75 .75 0 0 0 0 1.5h19.5a.75 .75 0 0 0 0-1.5zm-7.5 9h-4.5a.75 .75 0 0 0 0 1.5h4.5a.75 .75 0 0 0 0-1.5z',
)
