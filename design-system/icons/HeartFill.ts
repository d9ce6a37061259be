// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a solid heart in one contour, with the lobes meeting at x 12 above a slightly rounded tip.
 */
export const HeartFill = createIcon(
  'M22.5 9.56c0 6.56-9.73 11.87-10.14 12.1a.75 .75 0 0 1-.72 0c-.41-.22-10.14-5.53-10.14-12.1a5.82 5.82 0 0 1 5.81-5.81c1.94 0 3.63 .83 4.69 2.24 1.06-1.41 2.75-2.24 4.69-2.24a5.82 5.82 0 0 1 5.81 5.81z',
)
