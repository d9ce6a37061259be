// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a closed padlock with a solid keyhole dot; the shackle and body have separate holes,
 * keeping the body's top edge filled.
 */
export const PasswordLockProtectionOutline = createIcon(
  'M19.5 7.5h-3v-2.25a4.5 4.5 0 0 0-9 0v2.25h-3a1.5 1.5 0 0 0-1.5 1.5v10.5a1.5 1.5 0 0 0 1.5 1.5h15a1.5 1.5 0 0 0 1.5-1.5v-10.5a1.5 1.5 0 0 0-1.5-1.5zm-10.5-2.25a3 3 0 0 1 6 0v2.25h-6zm10.5 14.25h-15v-10.5h15v10.5zm-6.38-5.25a1.13 1.13 0 1 1-1.12-1.13 1.13 1.13 0 0 1 1.13 1.13z',
)
