// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a bell with a rounded clapper below; the bell body and the clapper have separate holes, so
 * the rim between them stays filled.
 */
export const NotificationBellActivityOutline = createIcon(
  'M20.79 16.49c-.52-.9-1.29-3.43-1.29-6.74a7.5 7.5 0 1 0-15 0c0 3.31-.77 5.85-1.29 6.74a1.5 1.5 0 0 0 1.29 2.26h3.83a3.75 3.75 0 0 0 7.34 0h3.83a1.5 1.5 0 0 0 1.29-2.26zm-8.79 3.76a2.25 2.25 0 0 1-2.12-1.5h4.24a2.25 2.25 0 0 1-2.12 1.5zm-7.5-3c.72-1.24 1.5-4.12 1.5-7.5a6 6 0 1 1 12 0c0 3.38 .78 6.26 1.5 7.5z',
)
