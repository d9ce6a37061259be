// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a pitched-roof building on a ground line; the large hole follows the door frame, and four
 * small holes form a two-by-two grid of door panels.
 */
export const GarageOutline = createIcon(
  'M22.5 18h-.75v-8.75a1.5 1.5 0 0 0-.67-1.25l-8.25-5.5a1.5 1.5 0 0 0-1.66 0l-8.25 5.5a1.5 1.5 0 0 0-.67 1.25v8.75h-.75a.75 .75 0 0 0 0 1.5h21a.75 .75 0 0 0 0-1.5zm-18.75-8.75l8.25-5.5 8.25 5.5v8.75h-2.25v-5.25a.75 .75 0 0 0-.75-.75h-10.5a.75 .75 0 0 0-.75 .75v5.25h-2.25zm12.75 4.25v1.5h-3.75v-1.5zm-5.25 1.5h-3.75v-1.5h3.75zm-3.75 1.5h3.75v1.5h-3.75zm5.25 0h3.75v1.5h-3.75z',
)
