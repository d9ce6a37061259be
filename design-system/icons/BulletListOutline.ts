// Written by scripts/icons.mjs from icons.json.
import {createIcon} from './createIcon'

export const BulletListOutline = createIcon(
  'M7.5 6a.75 .75 0 0 1 .75-.75h12a.75 .75 0 0 1 0 1.5h-12a.75 .75 0 0 1-.75-.75zm12.75 5.25h-12a.75 .75 0 0 0 0 1.5h12a.75 .75 0 0 0 0-1.5zm0 6h-12a.75 .75 0 0 0 0 1.5h12a.75 .75 0 0 0 0-1.5zm-16.13-12.38a1.13 1.13 0 1 0 1.13 1.13 1.13 1.13 0 0 0-1.13-1.12zm0 6.01a1.13 1.13 0 1 0 1.13 1.12 1.13 1.13 0 0 0-1.13-1.12zm0 6a1.13 1.13 0 1 0 1.13 1.12 1.13 1.13 0 0 0-1.13-1.12z',
)
