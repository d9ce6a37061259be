// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a speaker cabinet with a small solid dot above a larger ring; the ring is a 3.75-radius
 * disc with a 2.25-radius hole.
 */
export const SpeakerMusicSoundOutline = createIcon(
  'M18 2.25h-12a1.5 1.5 0 0 0-1.5 1.5v16.5a1.5 1.5 0 0 0 1.5 1.5h12a1.5 1.5 0 0 0 1.5-1.5v-16.5a1.5 1.5 0 0 0-1.5-1.5zm0 18h-12v-16.5h12zm-7.13-13.13a1.13 1.13 0 1 1 1.13 1.13 1.13 1.13 0 0 1-1.13-1.12zm1.13 10.88a3.75 3.75 0 1 0-3.75-3.75 3.75 3.75 0 0 0 3.75 3.75zm0-6a2.25 2.25 0 1 1-2.25 2.25 2.25 2.25 0 0 1 2.25-2.25z',
)
