// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a peaked house outline with an open doorway; the outer contour itself goes up and around
 * the 3-unit gap, so nothing closes its foot.
 */
export const HomeOpenHouseOutline = createIcon(
  'M20.56 10.19l-7.5-7.5a1.5 1.5 0 0 0-2.12 0l-7.5 7.5a1.49 1.49 0 0 0-.44 1.06v9a.75 .75 0 0 0 .75 .75h6a.75 .75 0 0 0 .75-.75v-5.25h3v5.25a.75 .75 0 0 0 .75 .75h6a.75 .75 0 0 0 .75-.75v-9a1.49 1.49 0 0 0-.44-1.06zm-1.06 9.31h-4.5v-5.25a.75 .75 0 0 0-.75-.75h-4.5a.75 .75 0 0 0-.75 .75v5.25h-4.5v-8.25l7.5-7.5 7.5 7.5z',
)
