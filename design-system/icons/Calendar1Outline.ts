// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

export const Calendar1Outline = createIcon(
  'M19.5 3h-2.25v-.75a.75 .75 0 0 0-1.5 0v.75h-7.5v-.75a.75 .75 0 0 0-1.5 0v.75h-2.25a1.5 1.5 0 0 0-1.5 1.5v15a1.5 1.5 0 0 0 1.5 1.5h15a1.5 1.5 0 0 0 1.5-1.5v-15a1.5 1.5 0 0 0-1.5-1.5zm-12.75 1.5v.75a.75 .75 0 0 0 1.5 0v-.75h7.5v.75a.75 .75 0 0 0 1.5 0v-.75h2.25v3h-15v-3zm12.75 15h-15v-10.5h15v10.5z',
)
