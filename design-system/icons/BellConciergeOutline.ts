// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

export const BellConciergeOutline = createIcon(
  'M2.25 17.25h19.5a.75 .75 0 0 0 0-1.5h-.75v-1.5a9.01 9.01 0 0 0-8.25-8.97v-1.53h1.5a.75 .75 0 0 0 0-1.5h-4.5a.75 .75 0 0 0 0 1.5h1.5v1.53a9.01 9.01 0 0 0-8.25 8.97v1.5h-.75a.75 .75 0 0 0 0 1.5zm2.25-3a7.5 7.5 0 0 1 15 0v1.5h-15zm18 5.25a.75 .75 0 0 1-.75 .75h-19.5a.75 .75 0 0 1 0-1.5h19.5a.75 .75 0 0 1 .75 .75z',
)
