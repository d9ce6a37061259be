// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a frame divided by three holes: a full-width strip above a narrow left pane and a wider
 * right one.
 */
export const LargeFloorPlatesOutline = createIcon(
  'M20.25 3.75h-16.5a1.5 1.5 0 0 0-1.5 1.5v13.5a1.5 1.5 0 0 0 1.5 1.5h16.5a1.5 1.5 0 0 0 1.5-1.5v-13.5a1.5 1.5 0 0 0-1.5-1.5zm0 1.5v3.75h-16.5v-3.75zm-16.5 5.25h5.25v8.25h-5.25zm16.5 8.25h-9.75v-8.25h9.75v8.25z',
)
