// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a hollow microphone capsule above a curved cradle; the cradle and its stem are one
 * contour, separate from the capsule.
 */
export const MicrophoneMicSoundOnPodcastOutline = createIcon(
  'M12 16.5a4.5 4.5 0 0 0 4.5-4.5v-6a4.5 4.5 0 0 0-9 0v6a4.5 4.5 0 0 0 4.5 4.5zm-3-10.5a3 3 0 0 1 6 0v6a3 3 0 0 1-6 0zm3.75 13.46v3.04a.75 .75 0 0 1-1.5 0v-3.04a7.51 7.51 0 0 1-6.75-7.46 .75 .75 0 0 1 1.5 0 6 6 0 0 0 12 0 .75 .75 0 0 1 1.5 0 7.51 7.51 0 0 1-6.75 7.46z',
)
