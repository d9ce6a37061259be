// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws an arrow leaving a box through a gap at the top right; the head is two open strokes,
 * unlike a solid triangle.
 */
export const OpenLinkExternalOutline = createIcon(
  'M21 9.75a.75 .75 0 0 1-1.5 0v-4.19l-6.22 6.22a.75 .75 0 0 1-1.06-1.06l6.22-6.22h-4.19a.75 .75 0 0 1 0-1.5h6a.75 .75 0 0 1 .75 .75zm-3.75 2.25a.75 .75 0 0 0-.75 .75v6.75h-12v-12h6.75a.75 .75 0 0 0 0-1.5h-6.75a1.5 1.5 0 0 0-1.5 1.5v12a1.5 1.5 0 0 0 1.5 1.5h12a1.5 1.5 0 0 0 1.5-1.5v-6.75a.75 .75 0 0 0-.75-.75z',
)
