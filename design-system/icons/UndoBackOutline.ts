// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws an arrow pointing left whose shaft curves around the right side and returns along the
 * bottom.
 */
export const UndoBackOutline = createIcon(
  'M21.75 13.5a6.01 6.01 0 0 1-6 6h-8.25a.75 .75 0 0 1 0-1.5h8.25a4.5 4.5 0 0 0 0-9h-10.94l3.22 3.22a.75 .75 0 0 1-1.06 1.06l-4.5-4.5a.75 .75 0 0 1 0-1.06l4.5-4.5a.75 .75 0 0 1 1.06 1.06l-3.22 3.22h10.94a6.01 6.01 0 0 1 6 6z',
)
