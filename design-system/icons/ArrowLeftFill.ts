// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

export const ArrowLeftFill = createIcon(
  'M21.38 12a1.13 1.13 0 0 1-1.13 1.13h-13.78l4.83 4.82a1.13 1.13 0 0 1-1.6 1.6l-6.75-6.75a1.13 1.13 0 0 1 0-1.6l6.75-6.75a1.13 1.13 0 0 1 1.6 1.6l-4.83 4.83h13.78a1.13 1.13 0 0 1 1.12 1.12z',
)
