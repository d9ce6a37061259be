// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

export const MinusSmallFill = createIcon('M21.38 12a1.13 1.13 0 0 1-1.13 1.13h-16.5a1.13 1.13 0 0 1 0-2.25h16.5a1.13 1.13 0 0 1 1.13 1.12z')
