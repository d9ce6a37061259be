// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws an arrow leaving a box through its open top-right corner; the arrowhead is a solid
 * triangle, while the box is a line.
 */
export const OpenLinkExternalFill = createIcon(
  'M18 12.75v6.75a1.5 1.5 0 0 1-1.5 1.5h-12a1.5 1.5 0 0 1-1.5-1.5v-12a1.5 1.5 0 0 1 1.5-1.5h6.75a.75 .75 0 0 1 0 1.5h-6.75v12h12v-6.75a.75 .75 0 0 1 1.5 0zm3-9a.75 .75 0 0 0-.75-.75h-6a.75 .75 0 0 0-.53 1.28l2.47 2.47-3.97 3.97a.75 .75 0 0 0 1.06 1.06l3.97-3.97 2.47 2.47a.75 .75 0 0 0 1.28-.53z',
)
