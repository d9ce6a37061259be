// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

export const MinusLargeOutline = createIcon('M21 12a.75 .75 0 0 1-.75 .75h-16.5a.75 .75 0 0 1 0-1.5h16.5a.75 .75 0 0 1 .75 .75z')
