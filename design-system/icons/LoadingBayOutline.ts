// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a building with a roof sloping down to the left; two stacked slots, 9 by 1.5 units, are
 * cut into its door.
 */
export const LoadingBayOutline = createIcon(
  'M22.5 17.25h-.75v-11.82l.91-.2a.75 .75 0 1 0-.32-1.46l-21 4.5a.75 .75 0 0 0 .16 1.48 .77 .77 0 0 0 .16-.02l.59-.12v7.64h-.75a.75 .75 0 0 0 0 1.5h21a.75 .75 0 0 0 0-1.5zm-18.75-7.97l16.5-3.53v11.5h-2.25v-5.25a.75 .75 0 0 0-.75-.75h-10.5a.75 .75 0 0 0-.75 .75v5.25h-2.25zm12.75 4.97h-9v-1.5h9zm-9 1.5h9v1.5h-9z',
)
