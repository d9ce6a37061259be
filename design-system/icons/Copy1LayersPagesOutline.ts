// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a hollow square in front, with an L-shaped strip along its top and right suggesting a
 * second sheet.
 */
export const Copy1LayersPagesOutline = createIcon(
  'M17.25 6h-13.5a.75 .75 0 0 0-.75 .75v13.5a.75 .75 0 0 0 .75 .75h13.5a.75 .75 0 0 0 .75-.75v-13.5a.75 .75 0 0 0-.75-.75zm-.75 13.5h-12v-12h12zm4.5-15.75v13.5a.75 .75 0 0 1-1.5 0v-12.75h-12.75a.75 .75 0 0 1 0-1.5h13.5a.75 .75 0 0 1 .75 .75z',
)
