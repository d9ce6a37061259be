// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a picnic table from the side: splayed legs run from the top through a wider bench bar, and
 * one trapezoid hole opens the space between them.
 */
export const PicnicOutline = createIcon(
  'M23.25 12h-4.41l-2.63-5.25h1.79a.75 .75 0 0 0 0-1.5h-12a.75 .75 0 0 0 0 1.5h1.79l-2.63 5.25h-4.41a.75 .75 0 0 0 0 1.5h3.66l-2.08 4.16a.75 .75 0 0 0 .33 1.01 .74 .74 0 0 0 .34 .08 .75 .75 0 0 0 .67-.41l2.42-4.84h11.82l2.42 4.84a.75 .75 0 0 0 .67 .41 .74 .74 0 0 0 .33-.08 .75 .75 0 0 0 .34-1.01l-2.08-4.16h3.66a.75 .75 0 0 0 0-1.5zm-16.41 0l2.62-5.25h5.08l2.62 5.25z',
)
