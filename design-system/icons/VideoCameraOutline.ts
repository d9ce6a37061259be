// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

/**
 * Draws a camera body with a flared lens on the right; separate holes for body and lens keep the
 * wall between them filled.
 */
export const VideoCameraOutline = createIcon(
  'M23.6 6.84a.75 .75 0 0 0-.77 .04l-3.33 2.22v-2.35a1.5 1.5 0 0 0-1.5-1.5h-15a1.5 1.5 0 0 0-1.5 1.5v10.5a1.5 1.5 0 0 0 1.5 1.5h15a1.5 1.5 0 0 0 1.5-1.5v-2.34l3.33 2.22a.75 .75 0 0 0 .42 .12 .75 .75 0 0 0 .75-.75v-9a.75 .75 0 0 0-.4-.66zm-5.6 10.41h-15v-10.5h15v10.5zm4.5-2.15l-3-2v-2.2l3-1.99z',
)
