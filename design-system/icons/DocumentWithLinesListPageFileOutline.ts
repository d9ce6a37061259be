// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a page with a folded top-right corner and two text lines; the fold and the page body are
 * separate holes, so the crease between them stays filled.
 */
export const DocumentWithLinesListPageFileOutline = createIcon(
  'M20.03 7.72l-5.25-5.25a.75 .75 0 0 0-.53-.22h-9a1.5 1.5 0 0 0-1.5 1.5v16.5a1.5 1.5 0 0 0 1.5 1.5h13.5a1.5 1.5 0 0 0 1.5-1.5v-12a.75 .75 0 0 0-.22-.53zm-5.03-2.91l2.69 2.69h-2.69zm3.75 15.44h-13.5v-16.5h8.25v4.5a.75 .75 0 0 0 .75 .75h4.5v11.25zm-3-7.5a.75 .75 0 0 1-.75 .75h-6a.75 .75 0 0 1 0-1.5h6a.75 .75 0 0 1 .75 .75zm0 3a.75 .75 0 0 1-.75 .75h-6a.75 .75 0 0 1 0-1.5h6a.75 .75 0 0 1 .75 .75z',
)
