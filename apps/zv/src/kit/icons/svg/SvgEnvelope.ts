// Written by scripts/icons.mjs from icons.json.
import {createSvgIcon} from './createSvgIcon'

/**
 * An outlined envelope. Drawn with width and height 48, it is twice its default size.
 */
export const SvgEnvelope = createSvgIcon(
  'M21 4.5h-18a.75 .75 0 0 0-.75 .75v12.75a1.5 1.5 0 0 0 1.5 1.5h16.5a1.5 1.5 0 0 0 1.5-1.5v-12.75a.75 .75 0 0 0-.75-.75zm-.75 13.5h-16.5v-11.04l7.74 7.09a.75 .75 0 0 0 1.02 0l7.74-7.09v11.04z',
  {scales: true},
)
