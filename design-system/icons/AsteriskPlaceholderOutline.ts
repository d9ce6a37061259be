// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

export const AsteriskPlaceholderOutline = createIcon(
  'M20.14 16.89a.75 .75 0 0 1-1.03 .25l-6.36-3.82v6.93a.75 .75 0 0 1-1.5 0v-6.93l-6.36 3.82a.75 .75 0 1 1-.78-1.28l6.43-3.86-6.43-3.86a.75 .75 0 1 1 .78-1.28l6.36 3.82v-6.93a.75 .75 0 0 1 1.5 0v6.93l6.36-3.82a.75 .75 0 1 1 .78 1.28l-6.43 3.86 6.43 3.86a.75 .75 0 0 1 .25 1.03z',
)
