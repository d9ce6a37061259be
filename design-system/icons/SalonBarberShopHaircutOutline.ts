// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws open scissors with two finger rings on the left; the end of one blade is a separate
 * contour, which leaves a gap where it passes the other blade.
 */
export const SalonBarberShopHaircutOutline = createIcon(
  'M14.79 10.61a.75 .75 0 0 1 .19-1.05l6.35-4.34a.75 .75 0 0 1 .84 1.24l-6.34 4.34a.74 .74 0 0 1-.43 .13 .75 .75 0 0 1-.61-.32zm7.58 7.97a.75 .75 0 0 1-1.04 .2l-8.58-5.87-3.99 2.73a3.38 3.38 0 1 1-.84-1.24l3.5-2.4-3.5-2.4a3.36 3.36 0 1 1 .84-1.24l13.41 9.18a.75 .75 0 0 1 .2 1.04zm-14.87-1.7a1.88 1.88 0 1 0-.55 1.32 1.86 1.86 0 0 0 .55-1.32zm-.55-8.43a1.88 1.88 0 1 0-2.65 0 1.86 1.86 0 0 0 2.65 0z',
)
