// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a rectangular frame holding three equal text lines; the lines are round-ended bars spaced
 * 3 units apart, filled inside the hole that forms the frame.
 */
export const PostcardCardNewsOutline = createIcon(
  'M20.25 3.75h-16.5a1.5 1.5 0 0 0-1.5 1.5v13.5a1.5 1.5 0 0 0 1.5 1.5h16.5a1.5 1.5 0 0 0 1.5-1.5v-13.5a1.5 1.5 0 0 0-1.5-1.5zm0 15h-16.5v-13.5h16.5v13.5zm-3-9.75a.75 .75 0 0 1-.75 .75h-9a.75 .75 0 0 1 0-1.5h9a.75 .75 0 0 1 .75 .75zm0 3a.75 .75 0 0 1-.75 .75h-9a.75 .75 0 0 1 0-1.5h9a.75 .75 0 0 1 .75 .75zm0 3a.75 .75 0 0 1-.75 .75h-9a.75 .75 0 0 1 0-1.5h9a.75 .75 0 0 1 .75 .75z',
)
