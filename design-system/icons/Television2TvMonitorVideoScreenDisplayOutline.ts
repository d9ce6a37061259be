// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a screen with two antenna arms forming a V; frame and arms share one contour, and one hole
 * opens the screen.
 */
export const Television2TvMonitorVideoScreenDisplayOutline = createIcon(
  'M20.25 6h-6.44l3.22-3.22a.75 .75 0 1 0-1.06-1.06l-3.97 3.97-3.97-3.97a.75 .75 0 0 0-1.06 1.06l3.22 3.22h-6.44a1.5 1.5 0 0 0-1.5 1.5v11.25a1.5 1.5 0 0 0 1.5 1.5h16.5a1.5 1.5 0 0 0 1.5-1.5v-11.25a1.5 1.5 0 0 0-1.5-1.5zm0 12.75h-16.5v-11.25h16.5v11.25z',
)
