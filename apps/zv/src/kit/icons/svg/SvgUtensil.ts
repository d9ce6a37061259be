// Written by scripts/icons.mjs from icons.json.
import {createSvgIcon} from './createSvgIcon'

/**
 * A fork on the left and a knife on the right, in one path, so a single `fill` colours both. The
 * pair grows with the width and height given.
 */
export const SvgUtensil = createSvgIcon(
  'M20.25 3.75v17.25a.75 .75 0 0 1-1.5 0v-4.5h-4.5a.75 .75 0 0 1-.75-.75 25.2 25.2 0 0 1 .68-5.33c.92-3.8 2.66-6.34 5.02-7.36a.75 .75 0 0 1 1.05 .69zm-9.01-.12a.75 .75 0 1 0-1.48 .24l.73 4.38h-2.24v-4.5a.75 .75 0 0 0-1.5 0v4.5h-2.24l.73-4.38a.75 .75 0 1 0-1.48-.24l-.75 4.5a.77 .77 0 0 0-.01 .12 4.51 4.51 0 0 0 3.75 4.44v8.31a.75 .75 0 0 0 1.5 0v-8.31a4.51 4.51 0 0 0 3.75-4.44 .77 .77 0 0 0-.01-.12z',
  {scales: true},
)
