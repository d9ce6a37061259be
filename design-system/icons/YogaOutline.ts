// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

export const YogaOutline = createIcon(
  'M12 7.5a3 3 0 1 0-3-3 3 3 0 0 0 3 3zm0-4.5a1.5 1.5 0 1 1-1.5 1.5 1.5 1.5 0 0 1 1.5-1.5zm9 6.75a.75 .75 0 0 1-.75 .75h-7.5v2.5l4.8 2.06a.75 .75 0 0 1 .45 .69v4.5a.75 .75 0 0 1-1.5 0v-4.01l-4.35-1.86-7.15 6.43a.75 .75 0 1 1-1-1.11l7.25-6.53v-2.67h-7.5a.75 .75 0 0 1 0-1.5h16.5a.75 .75 0 0 1 .75 .75z',
)
