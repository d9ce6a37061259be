// Written by scripts/icons.mjs from icons.json.
import {createColourIcon} from './createColourIcon'

/**
 * Passes createColourIcon a list holding one colour and path pair. The disc's edge turns inward
 * around the letter f, so the letter is a gap, not a second shape.
 */
export const FacebookColour = createColourIcon([
  [
    '#1877F2',
    'M21.75 12a9.77 9.77 0 0 1-8.58 9.68 .38 .38 0 0 1-.42-.37v-7.06h2.25a.75 .75 0 0 0 .75-.8 .77 .77 0 0 0-.77-.7h-2.23v-2.25a1.5 1.5 0 0 1 1.5-1.5h1.5a.75 .75 0 0 0 .75-.8 .77 .77 0 0 0-.78-.7h-1.47a3 3 0 0 0-3 3v2.25h-2.25a.75 .75 0 0 0-.75 .8 .77 .77 0 0 0 .78 .7h2.22v7.06a.38 .38 0 0 1-.42 .37 9.76 9.76 0 0 1-8.57-10.05c.19-5.06 4.29-9.18 9.35-9.37a9.76 9.76 0 0 1 10.14 9.74z',
  ],
])
