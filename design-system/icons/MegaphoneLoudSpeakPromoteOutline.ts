// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a megaphone with its horn widening to the left; separate holes hollow the horn, the handle
 * below and the rounded right end, so the walls between them stay filled.
 */
export const MegaphoneLoudSpeakPromoteOutline = createIcon(
  'M23.25 11.25a4.5 4.5 0 0 0-4.5-4.5h-3.73c-.27-.02-5.03-.35-9.56-4.15a1.5 1.5 0 0 0-2.46 1.15v15a1.5 1.5 0 0 0 2.46 1.15c3.54-2.97 7.22-3.82 8.79-4.06v2.97a1.5 1.5 0 0 0 .67 1.25l1.03 .69a1.5 1.5 0 0 0 2.28-.88l1.11-4.15a4.51 4.51 0 0 0 3.91-4.47zm-18.75 7.49v-14.99h0c4.01 3.37 8.12 4.22 9.75 4.43v6.14c-1.63 .21-5.73 1.06-9.75 4.42zm12.28 .75l0 .01-1.03-.68v-3.07h2.03zm1.97-5.24h-3v-6h3a3 3 0 1 1 0 6z',
)
