// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

export const BookmarkBannerFlagTagOutline = createIcon(
  'M17.25 3h-10.5a1.5 1.5 0 0 0-1.5 1.5v16.5a.75 .75 0 0 0 1.15 .64l5.6-3.51 5.6 3.51a.75 .75 0 0 0 1.15-.64v-16.5a1.5 1.5 0 0 0-1.5-1.5zm0 16.65l-4.85-3.04a.75 .75 0 0 0-.8 0l-4.85 3.04v-15.15h10.5z',
)
