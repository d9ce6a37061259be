// Written by scripts/icons.mjs from icons.json.
import {createSvgIcon} from './createSvgIcon'

/**
 * A rounded red triangle with the bar and dot cut out, so the background shows through them. A
 * caller's `fill` replaces the red.
 */
export const AlertIcon = createSvgIcon(
  'M19.43 19.49l-16.87 0c-1.76-.01-2.93-1.91-2.06-3.46l8.44-14.66c.94-1.53 3.17-1.53 4.12 0l8.44 14.66c.88 1.56-.3 3.45-2.07 3.46zm-9.2-7.72c.03 .99 1.51 .99 1.54 0l0-3.86c-.03-.99-1.51-.99-1.54 0l0 3.86zm.83 4.63c.64-.05 1.11-.57 1.1-1.21-.05-.64-.57-1.11-1.22-1.1-.64 .05-1.11 .57-1.1 1.21 .05 .64 .57 1.11 1.22 1.1z',
  {width: 22, height: 19, fill: '#C20000'},
)
