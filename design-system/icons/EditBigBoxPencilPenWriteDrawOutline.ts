// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a pencil over a box whose outline breaks off at the top-right corner, leaving room for the
 * pencil; two holes hollow out its shaft and end.
 */
export const EditBigBoxPencilPenWriteDrawOutline = createIcon(
  'M21.53 5.47l-3-3a.75 .75 0 0 0-1.06 0l-9 9a.75 .75 0 0 0-.22 .53v3a.75 .75 0 0 0 .75 .75h3a.75 .75 0 0 0 .53-.22l9-9a.75 .75 0 0 0 0-1.06zm-9.84 8.78h-1.94v-1.94l6-6 1.94 1.94zm7.06-7.06l-1.94-1.94 1.19-1.19 1.94 1.94zm2.25 4.81v7.5a1.5 1.5 0 0 1-1.5 1.5h-15a1.5 1.5 0 0 1-1.5-1.5v-15a1.5 1.5 0 0 1 1.5-1.5h7.5a.75 .75 0 0 1 0 1.5h-7.5v15h15v-7.5a.75 .75 0 0 1 1.5 0z',
)
