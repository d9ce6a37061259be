// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a house whose roof overhangs the walls; the door is a separate hole, closed at the bottom
 * by the ground line.
 */
export const HomeRoofHouseOutline = createIcon(
  'M22.5 19.5h-1.5v-6.75l.22 .22a.75 .75 0 0 0 1.06-1.06l-9.22-9.22a1.5 1.5 0 0 0-2.12 0l-9.22 9.22a.75 .75 0 0 0 1.06 1.06l.22-.22v6.75h-1.5a.75 .75 0 0 0 0 1.5h21a.75 .75 0 0 0 0-1.5zm-18-8.25l7.5-7.5 7.5 7.5v8.25h-4.5v-5.25a.75 .75 0 0 0-.75-.75h-4.5a.75 .75 0 0 0-.75 .75v5.25h-4.5zm9 8.25h-3v-4.5h3z',
)
