// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a door on a ground line; a wide hole and a narrow one leave the door's edge filled between
 * them.
 */
export const RoomRoomForRentRoomOnlyOutline = createIcon(
  'M21.75 20.25h-2.25v-16.5a1.5 1.5 0 0 0-1.5-1.5h-12a1.5 1.5 0 0 0-1.5 1.5v16.5h-2.25a.75 .75 0 0 0 0 1.5h19.5a.75 .75 0 0 0 0-1.5zm-3.75 0h-1.5v-16.5h1.5zm-12-16.5h9v16.5h-9zm7.5 8.63a1.13 1.13 0 1 1-1.13-1.13 1.13 1.13 0 0 1 1.13 1.12z',
)
