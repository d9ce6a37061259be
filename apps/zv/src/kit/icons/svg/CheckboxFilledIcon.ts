// Written by scripts/icons.mjs from icons.json.
import {createSvgIcon} from './createSvgIcon'

/**
 * A solid disc with the tick cut out; the tick shows whatever lies behind the icon.
 */
export const CheckboxFilledIcon = createSvgIcon(
  'M12 2.25a9.75 9.75 0 1 0 9.75 9.75 9.76 9.76 0 0 0-9.75-9.75zm4.28 8.03l-5.25 5.25a.75 .75 0 0 1-1.06 0l-2.25-2.25a.75 .75 0 0 1 1.06-1.06l1.72 1.72 4.72-4.72a.75 .75 0 0 1 1.06 1.06z',
  {},
)
