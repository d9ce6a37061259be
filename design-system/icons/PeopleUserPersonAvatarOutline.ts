// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a head above curved shoulders in one outer contour; a 5.25-radius hole hollows the head,
 * and the shoulders stay open below.
 */
export const PeopleUserPersonAvatarOutline = createIcon(
  'M21.65 19.88c-1.43-2.47-3.63-4.24-6.2-5.08a6.75 6.75 0 1 0-6.9 0c-2.57 .84-4.77 2.61-6.2 5.08a.75 .75 0 1 0 1.3 .75c1.77-3.05 4.89-4.88 8.35-4.88s6.58 1.82 8.35 4.88a.75 .75 0 1 0 1.3-.75zm-14.9-10.88a5.25 5.25 0 1 1 5.25 5.25 5.26 5.26 0 0 1-5.25-5.25z',
)
