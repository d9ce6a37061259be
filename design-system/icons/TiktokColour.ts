// Written by scripts/icons.mjs from icons.json.
import {createColourIcon} from './createColourIcon'

/**
 * Passes createColourIcon one colour and path pair; the note shape is a single filled contour,
 * with no surrounding badge to cut it from.
 */
export const TiktokColour = createColourIcon([
  [
    '#0D1011',
    'M21.75 7.5v3.75a.75 .75 0 0 1-.75 .75 9.68 9.68 0 0 1-4.5-1.1v3.73a7.13 7.13 0 0 1-14.25 0c0-3.46 2.52-6.52 5.87-7.12a.75 .75 0 0 1 .88 .74v4a.75 .75 0 0 1-.43 .68 1.88 1.88 0 1 0 2.68 1.7v-12.38a.75 .75 0 0 1 .75-.75h3.75a.75 .75 0 0 1 .75 .75 4.5 4.5 0 0 0 4.5 4.5 .75 .75 0 0 1 .75 .75z',
  ],
])
