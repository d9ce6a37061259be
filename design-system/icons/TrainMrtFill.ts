// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws the front of a train on two splayed legs; two windows and two round lights are holes cut
 * into the solid body.
 */
export const TrainMrtFill = createIcon(
  'M17.25 2.25h-10.5a3 3 0 0 0-3 3v12a3 3 0 0 0 3 3h.75l-1.35 1.8a.75 .75 0 1 0 1.2 .9l2.03-2.7h5.25l2.02 2.7a.75 .75 0 1 0 1.2-.9l-1.35-1.8h.75a3 3 0 0 0 3-3v-12a3 3 0 0 0-3-3zm-9.38 15a1.13 1.13 0 1 1 1.13-1.13 1.13 1.13 0 0 1-1.12 1.13zm3.38-6h-6v-3.75h6zm4.88 6a1.13 1.13 0 1 1 1.12-1.13 1.13 1.13 0 0 1-1.12 1.13zm2.62-6h-6v-3.75h6z',
)
