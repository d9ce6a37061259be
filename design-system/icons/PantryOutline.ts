// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a rounded jar under a narrower lid; three 1.5-unit square holes give the lid its ridges,
 * and one large hole hollows out the body.
 */
export const PantryOutline = createIcon(
  'M17.25 4.58v-1.58a1.5 1.5 0 0 0-1.5-1.5h-7.5a1.5 1.5 0 0 0-1.5 1.5v1.58a3.75 3.75 0 0 0-3 3.67v10.5a3.75 3.75 0 0 0 3.75 3.75h9a3.75 3.75 0 0 0 3.75-3.75v-10.5a3.75 3.75 0 0 0-3-3.67zm-1.5-.08h-1.5v-1.5h1.5zm-4.5 0v-1.5h1.5v1.5zm-1.5-1.5v1.5h-1.5v-1.5zm9 15.75a2.25 2.25 0 0 1-2.25 2.25h-9a2.25 2.25 0 0 1-2.25-2.25v-10.5a2.25 2.25 0 0 1 2.25-2.25h9a2.25 2.25 0 0 1 2.25 2.25z',
)
