// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a desk with two legs and two drawers; the drawers are holes, and a short filled bar inside
 * each one forms its handle.
 */
export const ReceptionServicesOutline = createIcon(
  'M23.25 6h-22.5a.75 .75 0 0 0 0 1.5h.75v10.5a.75 .75 0 0 0 1.5 0v-4.5h18v4.5a.75 .75 0 0 0 1.5 0v-10.5h.75a.75 .75 0 0 0 0-1.5zm-20.25 1.5h8.25v4.5h-8.25zm18 4.5h-8.25v-4.5h8.25zm-12-2.25a.75 .75 0 0 1-.75 .75h-2.25a.75 .75 0 0 1 0-1.5h2.25a.75 .75 0 0 1 .75 .75zm6 0a.75 .75 0 0 1 .75-.75h2.25a.75 .75 0 0 1 0 1.5h-2.25a.75 .75 0 0 1-.75-.75z',
)
