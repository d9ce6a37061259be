// Written by scripts/icons.mjs from icons.json.
import {createSvgIcon} from './createSvgIcon'

/**
 * Two buildings on a ground line, the taller left one with a sloping roof and four windows. Its
 * colour is fixed, and a larger size does not enlarge it.
 */
export const SvgHdbSearch = createSvgIcon(
  'M22.5 19.5h-1.5v-10.5a1.5 1.5 0 0 0-1.5-1.5h-6v-4.5a1.5 1.5 0 0 0-2.33-1.25l-7.5 5a1.5 1.5 0 0 0-.67 1.25v11.5h-1.5a.75 .75 0 0 0 0 1.5h21a.75 .75 0 0 0 0-1.5zm-3-10.5v10.5h-6v-10.5zm-15-1l7.5-5v16.5h-7.5zm6 2.5v1.5a.75 .75 0 0 1-1.5 0v-1.5a.75 .75 0 1 1 1.5 0zm-3 0v1.5a.75 .75 0 0 1-1.5 0v-1.5a.75 .75 0 1 1 1.5 0zm0 5.25v1.5a.75 .75 0 0 1-1.5 0v-1.5a.75 .75 0 0 1 1.5 0zm3 0v1.5a.75 .75 0 0 1-1.5 0v-1.5a.75 .75 0 0 1 1.5 0z',
  {fixed: '#0D1011'},
)
