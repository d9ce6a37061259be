// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a brick wall from seven holes in a rectangle; the middle row is offset, with half bricks
 * at both ends.
 */
export const OriginalConditionOutline = createIcon(
  'M21 4.5h-18a.75 .75 0 0 0-.75 .75v13.5a.75 .75 0 0 0 .75 .75h18a.75 .75 0 0 0 .75-.75v-13.5a.75 .75 0 0 0-.75-.75zm-12.75 9v-3h7.5v3zm-4.5 0v-3h3v3zm13.5-3h3v3h-3zm3-1.5h-7.5v-3h7.5zm-9-3v3h-7.5v-3zm-7.5 9h7.5v3h-7.5zm9 3v-3h7.5v3z',
)
