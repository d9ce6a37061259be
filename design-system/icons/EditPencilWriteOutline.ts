// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a diagonal pencil outline; the shaft and the top end are separate holes, which leaves a
 * filled band between them.
 */
export const EditPencilWriteOutline = createIcon(
  'M21.31 6.88l-4.19-4.19a1.5 1.5 0 0 0-2.12 0l-11.56 11.56a1.49 1.49 0 0 0-.44 1.06v4.19a1.5 1.5 0 0 0 1.5 1.5h4.19a1.49 1.49 0 0 0 1.06-.44l11.56-11.56a1.5 1.5 0 0 0 0-2.12zm-12.62 12.62h-4.19v-4.19l8.25-8.25 4.19 4.19zm9.31-9.31l-4.19-4.19 2.25-2.25 4.19 4.19z',
)
