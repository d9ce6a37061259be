// Written by scripts/icons.mjs from icons.json.
import {createSvgIcon} from './createSvgIcon'

/**
 * A clock face drawn around (8, 8), which is why the canvas is 16 and not the default 24.
 */
export const SvgRecentSearch = createSvgIcon(
  'M8 1.5a6.5 6.5 0 1 0 6.5 6.5 6.51 6.51 0 0 0-6.5-6.5zm0 12a5.5 5.5 0 1 1 5.5-5.5 5.51 5.51 0 0 1-5.5 5.5zm4-5.5a.5 .5 0 0 1-.5 .5h-3.5a.5 .5 0 0 1-.5-.5v-3.5a.5 .5 0 0 1 1 0v3h3a.5 .5 0 0 1 .5 .5z',
  {width: 16, height: 16, fixed: '#0D1011'},
)
