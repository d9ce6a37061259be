// Written by scripts/icons.mjs from icons.json.
import {createSvgIcon} from './createSvgIcon'

/**
 * A solid disc with a cross cut out of it, so `fill` colours the disc and not the cross.
 */
export const CloseFilledIcon = createSvgIcon(
  'M12 2.25a9.75 9.75 0 1 0 9.75 9.75 9.76 9.76 0 0 0-9.75-9.75zm3.53 12.22a.75 .75 0 0 1-1.06 1.06l-2.47-2.47-2.47 2.47a.75 .75 0 0 1-1.06-1.06l2.47-2.47-2.47-2.47a.75 .75 0 0 1 1.06-1.06l2.47 2.47 2.47-2.47a.75 .75 0 0 1 1.06 1.06l-2.47 2.47z',
  {},
)
