// Written by scripts/icons.mjs from icons.json.
import {createColourIcon} from './createColourIcon'

/**
 * Passes createColourIcon one colour and path pair: a rounded square with a 4.5-radius hole, a
 * solid 3-radius disc inside it, and a corner dot cut out.
 */
export const InstagramColour = createColourIcon([
  [
    '#E4405F',
    'M16.5 2.25h-9a5.26 5.26 0 0 0-5.25 5.25v9a5.26 5.26 0 0 0 5.25 5.25h9a5.26 5.26 0 0 0 5.25-5.25v-9a5.26 5.26 0 0 0-5.25-5.25zm-4.5 14.25a4.5 4.5 0 1 1 4.5-4.5 4.5 4.5 0 0 1-4.5 4.5zm5.63-9a1.13 1.13 0 1 1 1.12-1.13 1.13 1.13 0 0 1-1.13 1.13zm-2.63 4.5a3 3 0 1 1-3-3 3 3 0 0 1 3 3z',
  ],
])
