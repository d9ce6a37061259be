// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a sofa on two short legs; two holes form the back cushions, with a 1.5-unit divider
 * between them, and a third hole follows the arms and the seat.
 */
export const LoungeOutline = createIcon(
  'M22.5 9.95v-3.2a1.5 1.5 0 0 0-1.5-1.5h-18a1.5 1.5 0 0 0-1.5 1.5v3.2a1.5 1.5 0 0 0-.75 1.3v4.5a1.5 1.5 0 0 0 1.5 1.5h.75v1.5a.75 .75 0 0 0 1.5 0v-1.5h15v1.5a.75 .75 0 0 0 1.5 0v-1.5h.75a1.5 1.5 0 0 0 1.5-1.5v-4.5a1.5 1.5 0 0 0-.75-1.3zm-1.5-.2h-.75a1.5 1.5 0 0 0-1.5 1.5v1.5h-6v-6h8.25zm-9.75-3v6h-6v-1.5a1.5 1.5 0 0 0-1.5-1.5h-.75v-3zm10.5 9h-19.5v-4.5h1.5v2.25a.75 .75 0 0 0 .75 .75h15a.75 .75 0 0 0 .75-.75v-2.25h1.5z',
)
