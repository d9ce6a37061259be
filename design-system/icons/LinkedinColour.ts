// Written by scripts/icons.mjs from icons.json.
import {createColourIcon} from './createColourIcon'

/**
 * Passes createColourIcon one colour and path pair. The letters i and n are cut out of a rounded
 * square, running opposite to its edge, so the background shows through.
 */
export const LinkedinColour = createColourIcon([
  [
    '#0A66C2',
    'M20.25 2.25h-16.5a1.5 1.5 0 0 0-1.5 1.5v16.5a1.5 1.5 0 0 0 1.5 1.5h16.5a1.5 1.5 0 0 0 1.5-1.5v-16.5a1.5 1.5 0 0 0-1.5-1.5zm-11.25 14.25a.75 .75 0 0 1-1.5 0v-6a.75 .75 0 0 1 1.5 0zm-.75-7.5a1.13 1.13 0 1 1 1.13-1.13 1.13 1.13 0 0 1-1.13 1.13zm9 7.5a.75 .75 0 0 1-1.5 0v-3.38a1.88 1.88 0 0 0-3.75 0v3.38a.75 .75 0 0 1-1.5 0v-6a.75 .75 0 0 1 1.48-.17 3.38 3.38 0 0 1 5.27 2.79z',
  ],
])
