// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

export const AutoSizeAutomaticSizePagePageSizeOutline = createIcon(
  'M12.75 10.5h-8.25a.75 .75 0 0 0-.75 .75v8.25a.75 .75 0 0 0 .75 .75h8.25a.75 .75 0 0 0 .75-.75v-8.25a.75 .75 0 0 0-.75-.75zm-.75 8.25h-6.75v-6.75h6.75zm8.25-1.5v1.5a1.5 1.5 0 0 1-1.5 1.5h-2.25a.75 .75 0 0 1 0-1.5h2.25v-1.5a.75 .75 0 0 1 1.5 0zm0-6.75v3a.75 .75 0 0 1-1.5 0v-3a.75 .75 0 0 1 1.5 0zm0-5.25v1.5a.75 .75 0 0 1-1.5 0v-1.5h-1.5a.75 .75 0 0 1 0-1.5h1.5a1.5 1.5 0 0 1 1.5 1.5zm-6-.75a.75 .75 0 0 1-.75 .75h-3a.75 .75 0 0 1 0-1.5h3a.75 .75 0 0 1 .75 .75zm-10.5 3v-2.25a1.5 1.5 0 0 1 1.5-1.5h1.5a.75 .75 0 0 1 0 1.5h-1.5v2.25a.75 .75 0 0 1-1.5 0z',
)
