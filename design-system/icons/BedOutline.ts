// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

export const BedOutline = createIcon(
  'M20.25 6.75h-17.25v-2.25a.75 .75 0 0 0-1.5 0v15a.75 .75 0 0 0 1.5 0v-3h19.5v3a.75 .75 0 0 0 1.5 0v-9a3.75 3.75 0 0 0-3.75-3.75zm-17.25 1.5h6.75v6.75h-6.75zm8.25 6.75v-6.75h9a2.25 2.25 0 0 1 2.25 2.25v4.5z',
)
