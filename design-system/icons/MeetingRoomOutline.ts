// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a board hanging from a wider top rail, with a small ring below on a short stem; rail,
 * board and ring have separate holes.
 */
export const MeetingRoomOutline = createIcon(
  'M21.75 6v-1.5a1.5 1.5 0 0 0-1.5-1.5h-16.5a1.5 1.5 0 0 0-1.5 1.5v1.5a1.5 1.5 0 0 0 1.5 1.5v9h-.75a.75 .75 0 0 0 0 1.5h8.25v1.63a2.25 2.25 0 1 0 1.5 0v-1.63h8.25a.75 .75 0 0 0 0-1.5h-.75v-9a1.5 1.5 0 0 0 1.5-1.5zm-9.75 16.5a.75 .75 0 1 1 .75-.75 .75 .75 0 0 1-.75 .75zm-8.25-18h16.5v1.5h-16.5zm15 12h-13.5v-9h13.5z',
)
